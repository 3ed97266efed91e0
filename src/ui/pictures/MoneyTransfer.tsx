/*
 * Draws a coin with a euro sign between two arrows, one to the right above it and one to the left
 * below. An `outcome` adds a badge on top and may change the arrows' colour.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { type Outcome, OutcomeMark } from './OutcomeMark';

/** Money on its way. */
export function MoneyTransfer({ outcome, ...props }: IconProps & { outcome?: Outcome }) {
  // Arrows turn grey for 'error' alone; 'success' and no outcome look the same here and differ by
  // the badge.
  const color = outcome === 'error' ? THEME.info[300] : THEME.primary.default;
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M26 22h104M114 8l16 14-16 14" stroke={color} {...LINE} />
      <Path d="M132 112H28M44 98l-16 14 16 14" stroke={color} {...LINE} />
      <Circle cx="79" cy="67" r="33" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M91 54a16 16 0 0 0-25 8M91 80a16 16 0 0 1-25-8M61 63h19M61 71h17"
        stroke={THEME.info[800]}
        {...LINE}
      />
      {outcome && <OutcomeMark outcome={outcome} />}
    </IconSvg>
  );
}
