/*
 * Draws a bank front with a roof, four pillars and a base, and the shared `Mark` with its plus
 * sign in the corner. The mark comes last because later shapes cover earlier ones.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { Mark } from './Mark';

/** A bank with a new account. */
export function AccountCreated(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Path d="M8 26L34 9l26 17v5H8z" fill={THEME.primary[100]} {...LINE} />
      <Path d="M15 32v19M27 32v19M41 32v19M53 32v19" {...LINE} />
      <Path d="M7 52h54v7H7z" fill={THEME.white} {...LINE} />
      <Circle cx="34" cy="21" r="3" fill={THEME.primary.default} />
      <Mark kind="added" />
    </IconSvg>
  );
}
