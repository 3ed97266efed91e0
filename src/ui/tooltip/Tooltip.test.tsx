import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { PortalProvider } from 'react-native-teleport';
import { pressBackButton } from '@/testing/pressBackButton';
import { HelpTips } from './HelpTips';

test('the back button closes a help text', async () => {
  render(<HelpTips text="La TVA est la taxe sur la valeur ajoutée." />, { wrapper: PortalProvider });
  const trigger = screen.getByRole('button', { name: 'En savoir plus' });
  jest
    .spyOn(View.prototype as never as { measureInWindow: View['measureInWindow'] }, 'measureInWindow')
    .mockImplementation((tell) => tell(10, 10, 24, 24));
  fireEvent.press(trigger);
  screen.getByText(/TVA/);
  await pressBackButton();
  await waitFor(() => expect(screen.queryByText(/TVA/)).toBeNull());
});
