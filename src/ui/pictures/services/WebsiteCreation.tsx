/*
 * Draws a browser window with a picture and lines of text.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A page in a browser. */
export function WebsiteCreation(props: IconProps) {
  // The two dots lie at 33, midway between the window's top at 26 and the bar's line at 40. The
  // frame comes first because its white fill would cover the rest.
  return (
    <RoundPicture {...props}>
      <Rect x="18" y="26" width="68" height="52" rx="7" fill={THEME.white} />
      <Path d="M18 40h68" />
      <Path d="M27 33v.1M35 33v.1" stroke={THEME.primary.default} />
      <Rect x="27" y="49" width="20" height="18" rx="3" fill={THEME.warning[100]} />
      <Path d="M57 51h19M57 59h19M57 67h10" stroke={THEME.primary.default} />
    </RoundPicture>
  );
}
