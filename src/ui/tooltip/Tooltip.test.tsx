/*
 * Renders a help tip inside a real portal provider, opens it by a press and checks its place, its
 * announcement and its closing. Layout is mocked, and the mocks must be in place before the press,
 * since opening measures the trigger. The last check waits because the box is unmounted only after
 * its fade has ended.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PortalProvider } from 'react-native-teleport';
import { pressBackButton } from '@/testing/pressBackButton';
import { HelpTips } from './HelpTips';

test('a help text is spoken as it opens, and the back button closes it', async () => {
  render(<HelpTips text="La TVA est la taxe sur la valeur ajoutée." />, { wrapper: PortalProvider });
  const trigger = screen.getByRole('button', { name: 'En savoir plus' });
  const measures = View.prototype as never as Pick<View, 'measure' | 'measureInWindow'>;
  jest.spyOn(measures, 'measure').mockImplementation((tell) => tell(0, 0, 24, 24, 10, 100));
  // Android subtracts its status bar, though the application begins beneath it.
  jest.spyOn(measures, 'measureInWindow').mockImplementation((tell) => tell(10, 52, 24, 24));
  fireEvent.press(trigger);
  // With y = 100 and a height of 24, the box must start below 124. The window's y of 52 would give
  // only 76 plus the gap. Elements without a top yield NaN, which never passes.
  const isBelowTrigger = ({ props }: { props: { style?: StyleProp<ViewStyle> } }) =>
    Number(StyleSheet.flatten(props.style)?.top) > 100 + 24;
  expect(screen.UNSAFE_root.findAll(isBelowTrigger)).not.toEqual([]);
  screen.getByText(/TVA/);
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  expect(speak).toHaveBeenCalledWith(expect.stringContaining('TVA'), expect.anything());
  await pressBackButton();
  await waitFor(() => expect(screen.queryByText(/TVA/)).toBeNull());
});
