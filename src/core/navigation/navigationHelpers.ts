import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler, Linking } from 'react-native';
import { logException } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';

// All of them are harmless before the navigation container is mounted.

/** Name of the focused screen, the deepest one. */
export const getCurrentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

export const canGoBack = (): boolean => navigationRef.isReady() && navigationRef.canGoBack();

export function goBackWithRef(): void {
  if (canGoBack()) navigationRef.goBack();
}

/** Leaves nothing of the former user on the screen: closes all modals and pages, and shows the sign-in screen. */
export function resetToSignIn(): void {
  if (!navigationRef.isReady()) return;
  navigationRef.navigate('APP');
  // Only the main stack holds these screens. While an update is required it doesn't, and stays as it is.
  const routes = [{ name: 'APP_LANDING' }, { name: 'SIGNIN_EMAIL', params: { isLogOut: true } }];
  navigationRef.dispatch(CommonActions.reset({ index: 1, routes }));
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
