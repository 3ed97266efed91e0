import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

type KeyboardState = {
  shown: boolean;
  /** Where the keyboard's upper edge lies on the screen, from the top; 0 once it has gone. */
  keyboardHeight?: number;
};

const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Follows the keyboard, for lists that have to stay in reach above it. */
export function useKeyboardListener(): KeyboardState {
  const [state, setState] = useState<KeyboardState>({ shown: false });
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(SHOW, ({ endCoordinates }) =>
        setState({ shown: true, keyboardHeight: endCoordinates.screenY }),
      ),
      Keyboard.addListener(HIDE, () => setState({ shown: false, keyboardHeight: 0 })),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return state;
}
