/*
 * Checks what a newer version does to the open screens: a required one replaces the content of the
 * main stack but leaves a modal above it, while an optional one opens a modal that can be
 * dismissed.
 */
import '@/testing/emptyScreens';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showTransferSent } from '@/business/bank/transfers/transferOutcomes';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setUpdateAvailable } from '@/core/updates/updateAvailableSlice';
import { openScreens, showNavigators } from '@/testing/showNavigators';

const update = { latestVersion: '2.0.0', storeUrl: 'https://store.example' };

test('a required update leaves only an open modal, which a sign-out closes', () => {
  const store = showNavigators();
  act(() => navigationRef.navigate('CARD_MAIN'));
  act(() => navigationRef.navigate('MODAL_KYC'));
  act(() => void store.dispatch(setUpdateAvailable({ updateRequired: true, update })));
  expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED) MODAL_KYC');

  act(resetToSignIn);
  expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED)');
  // The tabs aren't among the gate's screens, so asking for them changes nothing.
  act(() => navigationRef.navigate('APP', { screen: 'TABBAR' }));
  expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED)');
});

test('a transfer made while an update becomes required closes its form, or it could be sent again', () => {
  const store = showNavigators();
  act(() => navigationRef.navigate('MODAL_TRANSFER_CREATE'));
  act(() => void store.dispatch(setUpdateAvailable({ updateRequired: true, update })));
  // The form was still open above the gate; the confirmation takes its place instead of lying over
  // it.
  act(showTransferSent);
  expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED) MODAL_TRANSFER_CONFIRM');
});

test('an update that is not required is offered once', () => {
  const store = showNavigators();
  act(() => void store.dispatch(setUpdateAvailable({ update })));
  expect(openScreens()).toBe('APP(APP_LANDING) MODAL_UPDATE_AVAILABLE');
  fireEvent.press(screen.getByRole('button', { name: 'Plus tard' }));
  // Going on to another page after the refusal doesn't bring the offer back.
  act(() => navigationRef.navigate('CARD_MAIN'));
  expect(openScreens()).toBe('APP(APP_LANDING CARD_MAIN)');
});
