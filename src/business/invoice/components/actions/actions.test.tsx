/*
 * Exercises the create menu from the documents page, with the app's navigators shown over the
 * store of one application from `shareApplication`. Before each test the company is fetched; the
 * test then calls `open`, which shows the navigators and goes to a screen below `TABBAR`, and
 * finds buttons by their French labels. Closing takes time, so what should vanish is awaited with
 * `waitFor`, while what a press does at once is expected directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { pressBackButton } from '@/testing/pressBackButton';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

/**
 * Gives null instead of throwing, so that absence can be expected too. Buttons hidden from screen
 * readers are not found either.
 */
const findButton = (name: string) => screen.queryByRole('button', { name });
/**
 * Nested parameters: the outer `screen` picks the tab, the inner one the page within it.
 */
const inTab = (name: string, params?: object) => ({
  screen: 'TABBAR_INVOICE',
  params: { screen: name, params },
});

const app = shareApplication('thomas@mail.example');

async function open(params: object) {
  showNavigators(app.store);
  // Awaited within `act`, so that the screens have settled before the test looks at them.
  await act(async () => navigationRef.navigate('TABBAR', params as never));
}

beforeEach(async () => {
  await app.run(fetchUserCorporate());
});

// The customer's page lies in the same tab as the documents, so the second row shows that the tab
// alone does not bring the button up.
test.each([
  ['the documents', inTab('INVOICE_MAIN'), true],
  ['one customer', inTab('INVOICE_CLIENT', { customerId: 'customer-1' }), false],
  ['the bank', { screen: 'TABBAR_BANK' }, false],
])('the "+" over %s, also with a modal above', async (_case, params, isShown) => {
  await open(params);
  expect(findButton('Créer') !== null).toBe(isShown);
  // The modal takes the front and gives it back; the answer afterwards must be the same as before.
  await act(async () => navigationRef.navigate('MODAL_ADD_EDIT_CUSTOMER'));
  await act(async () => navigationRef.goBack());
  expect(findButton('Créer') !== null).toBe(isShown);
});

test('the menu opens a screen once, and gives the page back', async () => {
  await open(inTab('INVOICE_MAIN'));
  fireEvent.press(findButton('Créer')!);
  // The action navigates before it closes the menu, so the new route can be expected on the next
  // line without waiting.
  fireEvent.press(findButton('Créez un nouveau devis')!);
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  await act(async () => navigationRef.goBack());
  // The closing menu stays mounted for `MENU_FADE`, 500 ms, so its buttons are not gone at once.
  await waitFor(() => expect(findButton('Créez un nouveau devis')).toBeNull());
  expect(findButton('Créer')).toBeEnabled();
});

test('a screen reader goes on in the menu, not on the page beneath, until the back button closes it', async () => {
  // The mock keeps its calls between tests unless cleared, and exactly one is expected below.
  const moveTo = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  await open(inTab('INVOICE_MAIN'));
  // The query passes over hidden elements, so this tab stands for whether the page can be read.
  const isPageRead = () => screen.queryByRole('tab', { name: 'Devis' }) !== null;
  expect(isPageRead()).toBe(true);

  fireEvent.press(findButton('Créer')!);
  expect([isPageRead(), findButton('Accueil')]).toEqual([false, null]);
  await waitFor(() => expect(moveTo).toHaveBeenCalledTimes(1));
  // The event's first argument is the element that gets the focus; its props must equal those of
  // the menu's first action.
  const [first] = moveTo.mock.lastCall as unknown as [{ props: object }];
  expect(first.props).toEqual(findButton('Créez une nouvelle facture')?.props);

  await pressBackButton();
  // The menu used up the back press: the route is still the page beneath.
  expect(getCurrentRouteName()).toBe('INVOICE_MAIN');
  await waitFor(() => expect(findButton('Créez un nouveau devis')).toBeNull());
  expect([isPageRead(), findButton('Accueil') !== null]).toEqual([true, true]);
});

test('the menu dims all of the screen, also where Android counts its bars out of the window', async () => {
  await open(inTab('INVOICE_MAIN'));
  const { frame } = initialWindowMetrics!;
  const isAsHigh = ({ props }: { props: { style?: StyleProp<ViewStyle> } }) =>
    StyleSheet.flatten(props.style)?.height === frame.height;
  // While closed, the wrapper is only as high as the button and its gaps, so nothing has the
  // frame's height yet.
  expect(screen.root.findAll(isAsHigh)).toEqual([]);
  fireEvent.press(findButton('Créer')!);
  expect(screen.root.findAll(isAsHigh)).not.toEqual([]);
});

test('a company without SIREN has nothing to create', async () => {
  // Overwrites the company that `beforeEach` fetched, and must come before the screens are shown.
  app.store.dispatch(setCorporate({ corporate: {} as Corporate }));
  await open(inTab('INVOICE_MAIN'));
  expect(findButton('Créer')).toBeDisabled();
  expect(screen.getByRole('tab', { name: 'Devis' })).toBeDisabled();
  // Throws when the text is missing, so it is an expectation by itself.
  screen.getByText('Renseigner ma société');
});
