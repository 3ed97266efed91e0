/*
 * Draws a thin line across its container with scaled space around it; the caller's style comes
 * last and so wins over these defaults.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

export function HorizontalSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View
      style={[
        {
          alignSelf: 'center',
          width: '100%',
          height: 1,
          marginVertical: scaleUsingHeight(16),
          backgroundColor: THEME.info[100],
        },
        style,
      ]}
    />
  );
}
