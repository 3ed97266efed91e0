import type { ReactNode } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';

export type LandingPictureProps = { height: number };

/** The pen of all four drawings. */
export const LINE = {
  stroke: THEME.info[800],
  strokeWidth: '5',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** The ground of the drawings: a square of 300 with a pale disc. */
export function LandingPicture({ height, children }: LandingPictureProps & { children: ReactNode }) {
  return (
    <Svg width={height} height={height} viewBox="0 0 300 300" fill="none" aria-hidden>
      <Circle cx="150" cy="154" r="134" fill={THEME.primary[90]} />
      {children}
    </Svg>
  );
}
