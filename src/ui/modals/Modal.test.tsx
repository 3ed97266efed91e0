/*
 * Checks two things a press on a modal depends on: the back icon's order of actions, and the room
 * kept free below the card on Android.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from './Modal';

test('the back icon goes back, then runs the extra action', () => {
  const calls: string[] = [];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'goBack').mockImplementation(() => calls.push('back'));
  const canGoBack = jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  // Builds a new element at each call. React would skip a rerender with the same one, and the icon
  // reads `canGoBack` only while it renders.
  const drawModal = () => <Modal backIcon={Cross} additionalBackAction={() => calls.push('extra')} />;

  render(drawModal());
  fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  expect(calls).toEqual(['back', 'extra']);

  canGoBack.mockReturnValue(false);
  screen.rerender(drawModal());
  expect(screen.queryByRole('button')).toBeNull();
});

test('a card ends above Android’s navigation bar, which would take the presses on its last button', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <Modal testID="page" />
    </SafeAreaInsetsContext>,
  );
  // Android's inset of 48 wins over the card's scaled margin of 16, as the larger of the two.
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: 48 });
});
