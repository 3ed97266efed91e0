/*
 * Draws a person with a headset, and a speech bubble with two lines of text at the upper right.
 * `LandingPicture` supplies the square, the pale disc behind it and the scaling to the given
 * height.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LandingPicture, type LandingPictureProps, LINE } from './LandingPicture';

/** Somebody with a headset who answers. */
export function SupportPicture(props: LandingPictureProps) {
  // Built up from back to front: shoulders, head, hair, headband, ear pieces. The head spans 78 to
  // 166 (122 minus and plus 44), and the ear pieces touch it at just these two edges, so moving
  // the head means moving them as well.
  return (
    <LandingPicture {...props}>
      <Path d="M52 270a70 70 0 0 1 140 0Z" fill={THEME.primary.default} {...LINE} />
      <Circle cx="122" cy="150" r="44" fill={THEME.white} {...LINE} />
      <Path
        d="M78 146a44 44 0 0 1 88-4c-30 4-52-6-62-22-4 14-12 22-26 26Z"
        fill={THEME.info[800]}
        {...LINE}
      />
      <Path d="M70 150a52 52 0 0 1 104 0" {...LINE} strokeWidth="7" />
      <Path
        d="M66 146h12v28H66a14 14 0 0 1 0-28ZM178 146h-12v28h12a14 14 0 0 0 0-28Z"
        fill={THEME.success.default}
        {...LINE}
      />
      <Path d="M176 174c0 16-12 24-30 24" {...LINE} />
      <Path d="M110 172c7 7 17 7 24 0" {...LINE} />
      <Path
        d="M176 34h74a18 18 0 0 1 18 18v36a18 18 0 0 1-18 18h-34l-22 20v-20h-18a18 18 0 0 1-18-18V52a18 18 0 0 1 18-18Z"
        fill={THEME.white}
        {...LINE}
      />
      <Path d="M184 62h58M184 80h36" {...LINE} stroke={THEME.primary.default} />
      <Path d="M40 82v20M30 92h20" {...LINE} stroke={THEME.primary.default} />
    </LandingPicture>
  );
}
