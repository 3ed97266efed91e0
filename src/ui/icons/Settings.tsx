/*
 * Gives `Parameters` a second name and hands on all props.
 */
import type { IconProps } from './IconSvg';
import { Parameters } from './Parameters';

export function Settings(props: IconProps) {
  return <Parameters {...props} />;
}
