/*
 * Renders the whole application and drives it through navigationRef instead of pressing anything
 * on a screen. The store's version and the links are mocked, so that the tests can count how often
 * each is asked. Both tests open several stacks on top of each other, then compare what is open,
 * written as text with the screens of a stack in brackets.
 */
import '@/testing/emptyScreens';
import { StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { followLinks } from '@/platform/links';
import { getStoreVersion } from '@/platform/store-version';
import { openScreens } from '@/testing/showNavigators';
import { App } from './App';

jest.mock('@/platform/store-version', () => ({
  getStoreVersion: jest.fn(async () => ({ isNeeded: false })),
}));
jest.mock('@/platform/links', () => ({
  getLaunchLink: async () => null,
  followLinks: jest.fn(() => () => {}),
}));

const openIdentityPage = () => {
  const page = { screen: 'APP_WEBVIEW', params: { uri: 'https://identity.example' } };
  navigationRef.dispatch(StackActions.push('APP', page));
};

beforeEach(async () => {
  render(<App />);
  // Lets promises that the first drawing started settle, such as the mocked answers, before a test
  // navigates.
  await act(async () => {});
});

test('a second main stack neither asks the store again nor listens to links', () => {
  act(() => navigationRef.navigate('MODAL_KYC'));
  act(openIdentityPage);
  expect(openScreens()).toBe('APP(APP_LANDING) MODAL_KYC APP(APP_WEBVIEW)');
  expect(followLinks).toHaveBeenCalledTimes(1);
  expect(getStoreVersion).toHaveBeenCalledTimes(1);
});

test('after a sign-out nothing of the user is left, and the store is not asked again', () => {
  act(() => navigationRef.navigate('TABBAR'));
  act(() => navigationRef.navigate('MODAL_TRANSFER_CREATE'));
  act(openIdentityPage);
  act(resetToSignIn);
  // Of the tab bar, the transfer and the second APP nothing remains: one stack with two screens.
  expect(openScreens()).toBe('APP(APP_LANDING SIGNIN_EMAIL)');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ isLogOut: true });
  expect(getStoreVersion).toHaveBeenCalledTimes(1);
});
