import { createNavigationContainerRef, DefaultTheme } from '@react-navigation/native';
import { THEME } from '@/core/brand/theme';

/** The mounted navigation container, for code that has no navigation object of its own. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

export const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: THEME.white },
};
