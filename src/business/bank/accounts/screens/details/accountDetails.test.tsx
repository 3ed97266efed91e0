/*
 * Runs the details, rename and removal screens inside the real navigators, with one shared
 * application. Before each test the accounts and banks are fetched and the navigators drawn anew.
 * Most checks compare the open screens, written as one string, or read the account from the store.
 * Failing or slow requests are arranged through the sandbox.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { setAccountStatus } from '@/business/bank/accounts/accountsSlice';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import { setGlobalStatus } from '@/business/corporate/corporateSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const OWN = 'account-10000001';
const CURRENT = 'account-camille-courant';
/**
 * Brackets hold the screens inside a navigator, and a space parts neighbours. DETAILS thus reads
 * 'APP(APP_LANDING) MODAL_ACCOUNT_DETAILS', the modal lying over the pages.
 */
const PAGES = 'APP(APP_LANDING)';
const DETAILS = `${PAGES} MODAL_ACCOUNT_DETAILS`;

const app = shareApplication('camille@mail.example');
collectReports();
beforeEach(async () => {
  await app.run(fetchAccounts());
  await app.run(fetchProviders());
  showNavigators(app.store);
});

const open = (params?: { accountId?: string; isEditing?: boolean }) =>
  act(() => navigationRef.navigate('MODAL_ACCOUNT_DETAILS', params));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const waitForScreens = (screens: string) => waitFor(() => expect(openScreens()).toBe(screens));
const findHeading = (name: string) => screen.findByRole('heading', { name });

// Covers a route without parameters and an id that matches no account.
test.each([undefined, { accountId: 'gone' }])(
  'without an account there is nothing to see: %p',
  async (params) => {
    open(params);
    await waitForScreens(PAGES);
  },
);

test.each([
  ['VALIDATED', true],
  ['PARTIAL', true],
  ['REFUSED', false],
  [null, false],
] as const)('the own account of a company that is %s shows its IBAN: %p', (status, isShown) => {
  // The cast is for the type checker alone; REFUSED and null reach the store as they are.
  app.store.dispatch(setGlobalStatus(status as 'VALIDATED'));
  open({ accountId: OWN });
  expect(screen.queryByText('Télécharger le RIB') !== null).toBe(isShown);
  expect(screen.queryByText("Finaliser l'ouverture du compte") !== null).toBe(!isShown);
});

test.each([
  ['AUTH_FAILED', 'Recommencer'],
  ['PARTIAL_SUCCESS', 'Recommencer'],
  ['EMPTY', 'Recommencer'],
  ['CLOSED', 'Recommencer'],
  ['NEW_CHANNEL_AVAILABLE', 'Reconnecter le compte'],
] as const)('an account that is %s can be reconnected', async (status, name) => {
  app.store.dispatch(setAccountStatus({ id: CURRENT, status }));
  open({ accountId: CURRENT });
  press(name);
  await waitForScreens(`${DETAILS} MODAL_ADD_AGGREGATED_ACCOUNT(AGGREGATED_WIDGET)`);
});

test.each([
  () => navigationRef.navigate('MODAL_ACCOUNT_DETAILS', { accountId: CURRENT }),
  () => navigationRef.navigate('HOME_SETTINGS_MAIN', { screen: 'SETTINGS_BANKS' }),
])('the bank of an account has its name, though the list of banks failed once: %#', async (go) => {
  // Empties what the setup has fetched, so the name can appear only if the opened screen gets the
  // banks again.
  app.store.dispatch(setProviders({ providers: [] }));
  await act(async () => go());
  expect(await screen.findAllByText('Crédit Horizon')).not.toEqual([]);
});

describe('a new name', () => {
  beforeEach(() => {
    open({ accountId: CURRENT, isEditing: true });
    fireEvent.changeText(screen.getByLabelText('Nom du compte'), 'Boutique');
  });
  const readName = () => selectAccountById(CURRENT)(app.getState())?.name;

  test('is kept by the button, which closes the details', async () => {
    press('Valider');
    await waitForScreens(PAGES);
    // Waited for separately, because the details close without waiting for the save.
    await waitFor(() => expect(readName()).toBe('Boutique'));
  });

  test('shows at once after the return key, and no longer when it was refused', async () => {
    // The delay of 200 ms leaves time to see the new name before the refusal brings the old one
    // back.
    await app.sandbox.fail({ method: 'PATCH', path: '*', status: 500, delay: 200 });
    fireEvent(screen.getByLabelText('Nom du compte'), 'submitEditing');
    await findHeading('Boutique');
    await findHeading('Compte courant');
    expect(openScreens()).toBe(DETAILS);
  });
});

test('nobody leaves while an account is being removed, and then the bank tab shows', async () => {
  act(() => navigationRef.navigate('TABBAR'));
  act(() => navigationRef.navigate('MODAL_CONFIRM_DELETE_ACCOUNT', { accountId: CURRENT }));
  // Without a status, the delay of 300 ms is what matters: it keeps the removal pending while the
  // next presses try to leave. The account is gone at the end.
  await app.sandbox.fail({ method: 'DELETE', path: '*', delay: 300 });
  press('Supprimer le compte');
  press('Annuler');
  press('Fermer');
  // The pattern looks at the end of the string alone: whatever lies below, the confirmation must
  // still be on top.
  expect(openScreens()).toMatch(/ MODAL_CONFIRM_DELETE_ACCOUNT$/);
  await waitForScreens('APP(APP_LANDING TABBAR(TABBAR_BANK(BANK_ACCOUNTS)))');
  expect(selectAccountById(CURRENT)(app.getState())).toBeUndefined();
});
