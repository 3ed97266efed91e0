import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import { KEYBOARD_HEIGHT } from './phoneLayout';

// What the keyboard library does while the keyboard is open: the layout that is checked after each test has to leave
// room for it.

const keyboard = { height: KEYBOARD_HEIGHT, isVisible: true };

export const useKeyboardState = (select: (state: typeof keyboard) => unknown) => select(keyboard);

export const KeyboardAwareScrollView = ({ enabled = true, ...props }: KeyboardAwareScrollViewProps) => (
  <ScrollView {...(props as ScrollViewProps)} contentInset={{ bottom: enabled ? KEYBOARD_HEIGHT : 0 }} />
);

export const KeyboardAvoidingView = ({ style, children }: ViewProps & { children?: ReactNode }) => (
  <View style={[style, { paddingBottom: KEYBOARD_HEIGHT }]}>{children}</View>
);
