import { Circle, Path, Rect } from 'react-native-svg';
import { FIXED_COLORS } from '@/core/brand/theme';
import { type IconProps, IconSvg } from './IconSvg';

/** A lifebuoy stands for the insurer, whose own logo is not ours to draw. */
export function MutuaideAssistance(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={40} viewBoxHeight={40} {...props}>
      <Rect width={40} height={40} fill={FIXED_COLORS.primary[800]} />
      <Circle cx={20} cy={20} r={10} stroke={FIXED_COLORS.white} strokeWidth={7} />
      <Path
        d="M10 10l6 6M30 10l-6 6M10 30l6-6M30 30l-6-6"
        stroke={FIXED_COLORS.danger.default}
        strokeWidth={5}
      />
    </IconSvg>
  );
}
