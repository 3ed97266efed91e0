import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { PortalProvider } from 'react-native-teleport';
import { pressBackButton } from '@/testing/pressBackButton';
import { HelpTips } from './HelpTips';

test('a help text is spoken as it opens, and the back button closes it', async () => {
  render(<HelpTips text="La TVA est la taxe sur la valeur ajoutée." />, { wrapper: PortalProvider });
  const trigger = screen.getByRole('button', { name: 'En savoir plus' });
  jest
    .spyOn(View.prototype as never as { measureInWindow: View['measureInWindow'] }, 'measureInWindow')
    .mockImplementation((tell) => tell(10, 10, 24, 24));
  fireEvent.press(trigger);
  screen.getByText(/TVA/);
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  expect(speak).toHaveBeenCalledWith(expect.stringContaining('TVA'), expect.anything());
  await pressBackButton();
  await waitFor(() => expect(screen.queryByText(/TVA/)).toBeNull());
});
