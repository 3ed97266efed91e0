/*
 * Draws a phone with a closed padlock and alarm strokes on both sides, all but the phone and the
 * keyhole in the danger colour.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { PhoneOutline } from './PhoneOutline';

/** Too many wrong codes: nothing can be approved for a while. */
export function AccountBlocked(props: IconProps) {
  // Later shapes cover earlier ones: the lock's body starts at y 54 and hides the shackle's ends
  // at 55.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <PhoneOutline />
      <Path d="M68 55V45a11 11 0 0 1 22 0v10" stroke={THEME.danger.default} {...LINE} />
      <Rect x="61" y="54" width="36" height="30" rx="7" fill={THEME.danger.default} />
      <Circle cx="79" cy="69" r="4.5" fill={THEME.white} />
      <Path d="M28 40l-12-7M24 62H10M130 40l12-7M134 62h14" stroke={THEME.danger.default} {...LINE} />
    </IconSvg>
  );
}
