import { Dimensions, Platform } from 'react-native';

const REFERENCE_WIDTH = 375;
const REFERENCE_HEIGHT = 667;

const screen = Dimensions.get('screen');

export const deviceWidth = Platform.OS === 'web' ? REFERENCE_WIDTH : screen.width;
export const deviceHeight = Platform.OS === 'web' ? REFERENCE_HEIGHT : screen.height;

/** Factors from the design's reference screen to this device, read once: a rotation changes nothing. */
export const scale = {
  width: deviceWidth / REFERENCE_WIDTH,
  height: deviceHeight / REFERENCE_HEIGHT,
};

/** `ratio` damps the scaling: 1 is the full factor, 0 none. */
export function getScaledRatio(factor: number, ratio: number): number {
  return factor === 1 ? factor : 1 - (1 - factor) * ratio;
}

export function scaleUsingWidth(value?: number, ratio = 1): number {
  return value ? value * getScaledRatio(scale.width, ratio) : 0;
}

export function scaleUsingHeight(value?: number, ratio = 1): number {
  return value ? value * getScaledRatio(scale.height, ratio) : 0;
}
