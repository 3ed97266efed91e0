/*
 * Signs a user in, opens the personal information inside the real settings navigator and signs
 * out, then compares the screens that are left. It guards the effect in UserInfoScreen that pops
 * the page.
 */
import '@/testing/emptyScreens';
import { act, screen } from '@testing-library/react-native';
import { HomeSettingsNavigator } from '@/business/settings/screens/HomeSettingsNavigator';
import { signOut } from '@/business/user/userActions';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { fillScreen } from '@/testing/emptyScreens';
import { openScreens, showNavigators } from '@/testing/showNavigators';

test('a sign-out under the personal information leads to the sign-in, and no further back', async () => {
  collectReports();
  fillScreen('HOME_SETTINGS_MAIN', HomeSettingsNavigator);
  const store = showNavigators();
  store.dispatch(setAuthenticatedUser({ user: { lastName: 'Dufour' } as AuthenticatedUser }));
  act(() => navigationRef.navigate('TABBAR'));
  await act(async () => navigationRef.navigate('HOME_SETTINGS_MAIN', { screen: 'PROFILE_USER_INFO' }));
  // Throws if the name isn't shown, which proves that the page was open; otherwise the last check
  // could pass without having tested anything.
  screen.getByText('Dufour');
  await act(async () => void store.dispatch(signOut()));
  // Neither TABBAR nor HOME_SETTINGS_MAIN may remain.
  expect(openScreens()).toBe('APP(APP_LANDING SIGNIN_EMAIL)');
});
