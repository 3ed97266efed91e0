import { Platform, View } from 'react-native';
import { useKeyboardListener } from '@/business/corporate/hooks/useKeyboardListener';

/** Where the list begins on the screen while the keyboard is open. */
const LIST_TOP = Platform.OS === 'android' ? 240 : 204;

/** Behind the last row of a list: lets it be scrolled above the keyboard. */
export function KeyboardRoom() {
  const { shown, keyboardHeight = 0 } = useKeyboardListener();
  return <View style={{ height: shown ? Math.max(0, keyboardHeight - LIST_TOP) : 0 }} />;
}
