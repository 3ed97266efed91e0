import type { ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';

export const STEP: ViewStyle = {
  flex: 1,
  paddingTop: scaleUsingHeight(16),
  paddingHorizontal: scaleUsingWidth(16),
};
