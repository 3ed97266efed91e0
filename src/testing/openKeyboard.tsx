import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import { KEYBOARD_HEIGHT } from './phoneLayout';

// What the keyboard library does while the keyboard is open: the layout that is checked after each test has to leave
// room for it.

const keyboard = { height: KEYBOARD_HEIGHT, isVisible: true };

export const useKeyboardState = (select: (state: typeof keyboard) => unknown) => select(keyboard);

export const assureFocusedInputVisible = jest.fn();

export function KeyboardAwareScrollView({
  enabled = true,
  ref,
  ...props
}: KeyboardAwareScrollViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ assureFocusedInputVisible }));
  return (
    <ScrollView {...(props as ScrollViewProps)} contentInset={{ bottom: enabled ? KEYBOARD_HEIGHT : 0 }} />
  );
}

export const KeyboardAvoidingView = ({ style, children }: ViewProps & { children?: ReactNode }) => (
  <View style={[style, { paddingBottom: KEYBOARD_HEIGHT }]}>{children}</View>
);
