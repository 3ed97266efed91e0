import { Text, View } from 'react-native';
import { BRAND } from '@/core/brand/brand';
import { THEME } from '@/core/brand/theme';

export function App() {
  return (
    <View style={{ flex: 1, backgroundColor: THEME.primary.default }}>
      <Text>{BRAND}</Text>
    </View>
  );
}
