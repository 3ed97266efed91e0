import { fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from './Modal';

test('the back icon goes back, then runs the extra action', () => {
  const calls: string[] = [];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'goBack').mockImplementation(() => calls.push('back'));
  const canGoBack = jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  const drawModal = () => <Modal backIcon={Cross} additionalBackAction={() => calls.push('extra')} />;

  render(drawModal());
  fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  expect(calls).toEqual(['back', 'extra']);

  canGoBack.mockReturnValue(false);
  screen.rerender(drawModal());
  expect(screen.queryByRole('button')).toBeNull();
});
