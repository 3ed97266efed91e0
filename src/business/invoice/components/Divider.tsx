/*
 * Draws a thin horizontal line across a column.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';

export const Divider = () => (
  <View style={{ alignSelf: 'stretch', height: 1, backgroundColor: THEME.info[100] }} />
);
