/*
 * Gives `VAT` a second name and hands on all props.
 */
import type { IconProps } from './IconSvg';
import { VAT } from './VAT';

export function VatPercent(props: IconProps) {
  return <VAT {...props} />;
}
