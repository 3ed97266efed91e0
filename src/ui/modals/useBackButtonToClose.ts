import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/** While something lies over the screens, Android's back button closes that, and doesn't lead back beneath it. */
export function useBackButtonToClose(isOpen: boolean, close: () => void): void {
  const closeIt = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      closeIt();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
}
