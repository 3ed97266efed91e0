/*
 * Draws a closed envelope with three lines trailing at its left and three short strokes above it.
 * The flap and folds have no fill, so the envelope's body has to be painted before them.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A letter on its way. */
export function MailSent(props: IconProps) {
  // The body's middle is x 42 + 100 / 2 = 92, and flap and folds run from 46 to 138, 46 to either
  // side of it.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M6 52h22M14 72h14M2 92h26" stroke={THEME.primary.default} {...LINE} />
      <Rect
        x="42"
        y="34"
        width="100"
        height="72"
        rx="10"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M46 42l39 32a11 11 0 0 0 14 0l39-32" stroke={THEME.info[800]} {...LINE} />
      <Path d="M46 99l25-23M138 99l-25-23" stroke={THEME.info[800]} {...LINE} />
      <Path d="M92 20v-9M117 21l5-8M67 21l-5-8" stroke={THEME.success.default} {...LINE} />
    </IconSvg>
  );
}
