/*
 * Draws a phone with a tick on its screen and, across its lower half, a tilted payment card. The
 * shapes use the 300 by 300 coordinates of `LandingPicture`, which scales them to the height in
 * the props.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LandingPicture, type LandingPictureProps, LINE } from './LandingPicture';

/** A payment card that comes out of a phone. */
export function AccountPicture(props: LandingPictureProps) {
  // What comes later covers what came before, so the card has to follow the phone. `rotate(-10 160
  // 172)` tilts it 10 degrees anticlockwise about a point near its middle.
  return (
    <LandingPicture {...props}>
      <Rect x="82" y="22" width="128" height="256" rx="24" fill={THEME.white} {...LINE} />
      <Path d="M134 42h24" {...LINE} />
      <Circle cx="146" cy="88" r="20" fill={THEME.success.default} />
      <Path d="M137 88l7 7 12-13" {...LINE} stroke={THEME.white} />
      <Path d="M112 240h68M126 256h40" {...LINE} stroke={THEME.info[200]} />
      <G transform="rotate(-10 160 172)">
        <Rect x="84" y="122" width="158" height="98" rx="14" fill={THEME.primary.default} {...LINE} />
        <Rect x="104" y="144" width="28" height="21" rx="5" fill={THEME.appCarousel[2]} />
        <Path d="M104 196h44M162 196h18" {...LINE} stroke={THEME.white} />
        <Circle cx="208" cy="192" r="11" fill={THEME.white} opacity={0.9} />
        <Circle cx="220" cy="192" r="11" fill={THEME.white} opacity={0.5} />
      </G>
      <Path d="M50 92v20M40 102h20M246 62v16M238 70h16" {...LINE} stroke={THEME.primary.default} />
    </LandingPicture>
  );
}
