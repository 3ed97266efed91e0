/*
 * Draws a calendar sheet with three rising bars, and a clock that overlaps its lower right corner.
 * It hands its props on to `LandingPicture`, whose 300 by 300 square the coordinates refer to.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LandingPicture, type LandingPictureProps, LINE } from './LandingPicture';

/** Accounts that are up to date, and a clock that has time. */
export function BookkeepingPicture(props: LandingPictureProps) {
  // The three bars share one base line: 182 + 46, 158 + 70 and 134 + 94 all give 228. The coloured
  // quarter of the clock has the circle's centre and its radius of 52, so they have to change
  // together.
  return (
    <LandingPicture {...props}>
      <Rect x="44" y="66" width="176" height="188" rx="18" fill={THEME.white} {...LINE} />
      <Path d="M44 108V84a18 18 0 0 1 18-18h140a18 18 0 0 1 18 18v24Z" fill={THEME.primary[200]} {...LINE} />
      <Path d="M88 52v28M176 52v28" {...LINE} strokeWidth="7" />
      <Rect x="70" y="182" width="26" height="46" rx="5" fill={THEME.primary[300]} />
      <Rect x="106" y="158" width="26" height="70" rx="5" fill={THEME.primary.default} />
      <Rect x="142" y="134" width="26" height="94" rx="5" fill={THEME.success.default} />
      <Circle cx="212" cy="200" r="52" fill={THEME.white} {...LINE} />
      <Path d="M212 200v-52a52 52 0 0 1 52 52Z" fill={THEME.appCarousel[2]} {...LINE} />
      <Circle cx="212" cy="200" r="5" fill={THEME.info[800]} />
      <Path d="M242 84l14-14M252 108h20" {...LINE} stroke={THEME.primary.default} />
    </LandingPicture>
  );
}
