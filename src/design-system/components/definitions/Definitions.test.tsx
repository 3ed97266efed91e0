/*
 * Renders a list with one copyable row, presses it and checks which text reaches the mocked
 * clipboard.
 */
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { copyToClipboard } from '@/platform/clipboard';
import { Definitions } from './Definitions';

jest.mock('@/platform/clipboard');

// The value mixes a plain space, a no-break one and a narrow no-break one: `\s` matches all three.
test('A row copies its value without any white space', () => {
  render(
    <Provider store={configureStore({ reducer: () => null })}>
      <Definitions data={[{ label: 'IBAN', value: 'FR76 3000\u00a06000\u202f0112', withCopyButton: true }]} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /IBAN/ }));
  expect(copyToClipboard).toHaveBeenCalledWith('FR76300060000112');
});
