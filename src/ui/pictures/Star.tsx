import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

/** The offer without a card. Drawn square it keeps its proportions. */
export function Star(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M79 8l18 38 42 6-30 30 7 42-37-20-37 20 7-42-30-30 42-6z"
        fill={THEME.primary[90]}
        stroke={THEME.primary.default}
        strokeWidth="7"
        strokeLinejoin="round"
      />
    </IconSvg>
  );
}
