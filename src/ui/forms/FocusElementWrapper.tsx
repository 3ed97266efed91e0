import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import Animated from 'react-native-reanimated';

type FocusElementWrapperProps = {
  children: ReactNode;
  /** How far the content moves up. */
  delta: number;
  /** Whether the content comes down again with the keyboard. */
  shouldRepositionOnKeyboardHide?: boolean;
};

/** Moves its content up when the keyboard opens, so that a search field leaves room for its results. */
export function FocusElementWrapper({
  children,
  delta,
  shouldRepositionOnKeyboardHide = false,
}: FocusElementWrapperProps) {
  const [isUp, setIsUp] = useState(false);

  useEffect(() => {
    const listeners = [Keyboard.addListener('keyboardDidShow', () => setIsUp(true))];
    if (shouldRepositionOnKeyboardHide) {
      listeners.push(Keyboard.addListener('keyboardDidHide', () => setIsUp(false)));
    }
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [shouldRepositionOnKeyboardHide]);

  return (
    <Animated.View
      style={{
        flex: 1,
        marginTop: isUp ? -delta : 0,
        transitionProperty: 'marginTop',
        transitionDuration: 300,
        transitionTimingFunction: 'ease-in-out',
      }}
    >
      {children}
    </Animated.View>
  );
}
