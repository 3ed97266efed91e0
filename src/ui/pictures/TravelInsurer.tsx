import { Circle, Path, Rect } from 'react-native-svg';
import { FIXED_COLORS } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

/** A globe under a hand's shelter stands for the insurer, whose own logo is not ours to draw. */
export function TravelInsurer(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={281} viewBoxHeight={238} {...props}>
      <Rect width={281} height={238} fill={FIXED_COLORS.primary[800]} />
      <Circle cx={140} cy={132} r={58} stroke={FIXED_COLORS.white} strokeWidth={12} />
      <Path
        d="M82 132h116M140 74c-34 34-34 82 0 116M140 74c34 34 34 82 0 116"
        stroke={FIXED_COLORS.white}
        strokeWidth={9}
      />
      <Path
        d="M44 92a104 104 0 0 1 192 0"
        stroke={FIXED_COLORS.danger.default}
        strokeWidth={18}
        strokeLinecap="round"
      />
    </IconSvg>
  );
}
