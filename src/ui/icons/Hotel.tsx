/*
 * Shows the Corporate drawing and hands on all props unchanged.
 */
import { Corporate } from './Corporate';
import type { IconProps } from './IconSvg';

export function Hotel(props: IconProps) {
  return <Corporate {...props} />;
}
