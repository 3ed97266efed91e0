import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

/** Presses a button of a page that tells an outcome, once it takes a press. */
export async function pressAtRest(name: string | RegExp) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => {
    for (let element: typeof button | null = button; element; element = element.parent) {
      expect(StyleSheet.flatten(element.props.style)?.pointerEvents).not.toBe('none');
    }
  });
  fireEvent.press(button);
}
