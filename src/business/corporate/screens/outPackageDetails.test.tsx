/*
 * Checks the modal with the fees outside the package for one brand: which fees it lists, and what
 * a press on its web and mail addresses does.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { copyToClipboard } from '@/platform/clipboard';
import { collectReports } from '@/testing/collectReports';
import { showNavigators } from '@/testing/showNavigators';

// Jest lifts these mocks above the imports, so the screens already load with this brand.
jest.mock('@/settings', () => ({ SETTINGS: { BRAND: 'keldra' } }));
jest.mock('@/platform/clipboard', () => ({ copyToClipboard: jest.fn() }));

test('a bank edition leaves out the fees for cheques, and shows its own addresses', () => {
  collectReports();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const store = showNavigators();
  act(() => navigationRef.navigate('MODAL_OUT_PACKAGE_DETAILS'));
  // The default normalizer trims the text and joins white space, which would remove the line break
  // the pattern looks for; `String` leaves it as it is.
  expect(screen.getAllByText(/\s:\n$/, { normalizer: String })).toHaveLength(9);
  expect(screen.queryByText(/chèque/i)).toBeNull();

  fireEvent.press(screen.getByText('https://strado.example/tarifs'));
  expect(openURL).toHaveBeenCalledWith('https://strado.example/tarifs');
  fireEvent.press(screen.getByText('support@strado.example'));
  expect(copyToClipboard).toHaveBeenCalledWith('support@strado.example');
  // Neither press may raise an alert.
  expect(store.getState().alert.title).toBeNull();
});
