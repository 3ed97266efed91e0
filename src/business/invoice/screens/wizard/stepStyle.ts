/*
 * Holds the padding of a step, with the side margin apart, so that a form with its own margins can
 * cancel it.
 */
import type { ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';

export const STEP_MARGIN = scaleUsingWidth(16);

export const STEP: ViewStyle = {
  flex: 1,
  paddingTop: scaleUsingHeight(16),
  paddingHorizontal: STEP_MARGIN,
};
