/*
 * Shows the Prelevement drawing and hands on all props unchanged.
 */
import type { IconProps } from './IconSvg';
import { Prelevement } from './Prelevement';

export function DirectDebit(props: IconProps) {
  return <Prelevement {...props} />;
}
