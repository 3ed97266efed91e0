import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler, Linking } from 'react-native';
import { logException } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UPDATE_OFFER } from '@/core/navigation/screenPosition';

// All of them are harmless before the navigation container is mounted.

/** Name of the focused screen, the deepest one. */
export const getCurrentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

export const canGoBack = (): boolean => navigationRef.isReady() && navigationRef.canGoBack();

export function goBackWithRef(): void {
  if (canGoBack()) navigationRef.goBack();
}

type MainRoute = { name: string; params?: object };

/**
 * Puts these screens of the main stack, the last in front, in place of all that is open, modals included; only the
 * offer of an update stays. While an update is required the main stack holds none of them, and stays as it is.
 */
export function resetMainStack(routes: MainRoute[]): void {
  if (!navigationRef.isReady()) return;
  const isOffered = navigationRef.getRootState()?.routes.some(({ name }) => name === UPDATE_OFFER);
  navigationRef.navigate('APP');
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  if (isOffered) navigationRef.navigate(UPDATE_OFFER);
}

/** Leaves nothing of the former user on the screen. */
export function resetToSignIn(): void {
  if (navigationRef.isReady()) navigationRef.navigate('APP');
  resetMainStack([{ name: 'APP_LANDING' }, { name: 'SIGNIN_EMAIL', params: { isLogOut: true } }]);
}

export async function openURL(url: string): Promise<unknown> {
  try {
    return await Linking.openURL(url);
  } catch (error) {
    logException(error);
  }
}

/** Hands every press of Android's back button to `handler`, which says with true that nothing is left to do. */
export function useDisableAndroidBackButton(handler: () => boolean): void {
  const first = useRef(handler);
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', first.current);
    return () => subscription.remove();
  }, []);
}
