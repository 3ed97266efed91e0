/*
 * Shows the CrossRounded drawing and hands on all props unchanged.
 */
import { CrossRounded } from './CrossRounded';
import type { IconProps } from './IconSvg';

export function Erase(props: IconProps) {
  return <CrossRounded {...props} />;
}
