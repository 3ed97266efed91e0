/*
 * Draws a tilted bank card in one of three states. In an envelope, the envelope is drawn after the
 * card and so hides its lower part; in the other two states a `Mark` with a lock or a tick lies
 * over the corner.
 */
import { G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { Mark } from './Mark';

export type BankCardProps = IconProps & {
  /** The black card belongs to the extended offer. */
  isBlack: boolean;
  state: 'locked' | 'inEnvelope' | 'activated';
};

export function BankCard({ isBlack, state, ...props }: BankCardProps) {
  // The stripes have to stand out from the card: white on the black one, dark on the white one.
  const details = isBlack ? THEME.white : THEME.info[800];
  // SVG applies the rightmost transform first: without an envelope the card moves down by 8, from
  // y 8–42 to 16–50, and is then tilted.
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <G transform={state === 'inEnvelope' ? 'rotate(-6 35 24)' : 'rotate(-6 35 35) translate(0 8)'}>
        <Rect
          x="8"
          y="8"
          width="52"
          height="34"
          rx="5"
          fill={isBlack ? THEME.info[800] : THEME.white}
          {...LINE}
        />
        <Rect x="15" y="16" width="9" height="7" rx="1.5" fill={THEME.warning.default} />
        <Path d="M15 34h14M47 34h6" stroke={details} strokeWidth="2.5" strokeLinecap="round" />
      </G>
      {state === 'inEnvelope' ? (
        <G>
          <Path
            d="M6 33l29 17 29-17v26a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5z"
            fill={THEME.primary[100]}
            {...LINE}
          />
          <Path d="M8 62l18-17M62 62L44 45" {...LINE} />
        </G>
      ) : (
        <Mark kind={state === 'locked' ? 'locked' : 'done'} />
      )}
    </IconSvg>
  );
}
