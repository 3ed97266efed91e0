/*
 * Draws a briefcase with a ticked shield over its lower right corner.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A briefcase under a shield. */
export function ProfessionalLiability(props: IconProps) {
  // Order matters: the shield's fill has to cover the case, and the tick the shield. The handle
  // starts and ends at 34, the top edge of the case.
  return (
    <RoundPicture {...props}>
      <Path d="M42 34v-6a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v6" />
      <Rect x="22" y="34" width="60" height="40" rx="6" fill={THEME.primary.default} />
      <Path d="M22 50h60" stroke={THEME.white} />
      <Path d="M66 50l16 6v12c0 10-7 16-16 20-9-4-16-10-16-20V56z" fill={THEME.white} />
      <Path d="M59 69l5 5 9-10" stroke={THEME.success.default} />
    </RoundPicture>
  );
}
