/*
 * Draws a spinner in two layers: a still ring, and over it an arc that `Spin` turns. Both colours
 * come from a table with the same variant and colour keys as the button theme, so a button's own
 * variant and colour select its loader.
 */
import { View, type ViewProps } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { ButtonColor, ButtonVariant } from '@/design-system/components/buttons/buttonTheme';
import { Spin } from './Spin';

const { primary, warning, danger, info, white } = THEME;

/** `bg` is the full ring, `path` the arc that turns on it. */
export const LOADER_THEME: Record<ButtonVariant, Record<ButtonColor, { bg: string; path: string }>> = {
  primary: {
    default: { bg: primary[600], path: white },
    warning: { bg: warning[600], path: white },
    danger: { bg: danger[600], path: white },
  },
  secondary: {
    default: { bg: info[300], path: info[200] },
    warning: { bg: warning[500], path: warning[200] },
    danger: { bg: danger[500], path: danger[200] },
  },
  tertiary: {
    default: { bg: primary[500], path: primary[200] },
    warning: { bg: warning[500], path: warning[200] },
    danger: { bg: danger[500], path: danger[200] },
  },
};

/**
 * Shared by the box, both drawings and the turning layer. Equal squares have the same centre,
 * which keeps the arc on the ring while it turns.
 */
const SIZE = { width: 24, height: 24 };

type ButtonLoaderProps = ViewProps & { variant?: ButtonVariant; color?: ButtonColor };

/** The small spinner inside a loading button. */
export function ButtonLoader({
  variant = 'primary',
  color = 'default',
  style,
  ...boxProps
}: ButtonLoaderProps) {
  // With a radius of 10 and a stroke of 4, the ring reaches from 8 to 12 units off the centre and
  // just fits the view box of 24. The arc follows the same circle from its top, (12, 2), to its
  // right, (22, 12).
  const { bg, path } = LOADER_THEME[variant][color];
  return (
    <View {...boxProps} style={[SIZE, style]}>
      <Svg {...SIZE} viewBox="0 0 24 24" fill="none">
        <Circle cx={12} cy={12} r={10} stroke={bg} strokeWidth={4} />
      </Svg>
      <Spin style={{ position: 'absolute', ...SIZE }}>
        <Svg {...SIZE} viewBox="0 0 24 24" fill="none">
          <Path d="M12 2a10 10 0 0 1 10 10" stroke={path} strokeWidth={4} strokeLinecap="round" />
        </Svg>
      </Spin>
    </View>
  );
}
