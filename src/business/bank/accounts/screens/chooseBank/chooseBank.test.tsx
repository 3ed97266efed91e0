/*
 * Tests the choice of a bank through the real store and navigators: a test fills the store with
 * providers, opens the modal, and then checks what is listed, which step is open, which id is
 * stored or how many choices analytics has logged. The steps change asynchronously, so the helpers
 * wait for a route or a button before going on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store as createStore } from '@/app/store';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import type { AggregationProvider } from '@/business/bank/accounts/aggregationTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { analytics } from '@/platform/analytics';
import { collectReports } from '@/testing/collectReports';
import { showNavigators } from '@/testing/showNavigators';

const bank = (id: string, name: string, branchName?: string): AggregationProvider => ({
  id,
  name,
  branchName,
  logoUrl: `https://${id}.example/logo.png`,
});
const HORIZON = bank('horizon', 'Crédit Horizon');
const VERGER = bank('verger', 'Le Verger');
const OPALE = bank('opale', "Crédit d'Opale");
/**
 * Providers that share a name appear as one bank, which leads on to its branches: NORTH and SOUTH
 * give a single "Crédit Montfleur".
 */
const NORTH = bank('north', 'Crédit Montfleur', 'Montfleur Nord');
const SOUTH = bank('south', 'Crédit Montfleur', 'Montfleur Sud');
const NAMELESS = bank('nameless', 'Crédit Montfleur');

collectReports();
let store: ReturnType<typeof createStore>;

/**
 * The providers must be in the store before the modal opens, or the screen would set out to load
 * them, as in the last test with its empty list.
 */
function open(providers: AggregationProvider[]) {
  store = createStore();
  store.dispatch(setProviders({ providers }));
  showNavigators(store);
  act(() => navigationRef.navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT'));
}
const getStep = () => navigationRef.getCurrentRoute()?.name;
const waitForStep = (name: string) => waitFor(() => expect(getStep()).toBe(name));
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Counts the calls the mock has kept so far, so a test compares with a count taken beforehand.
 */
const countChoices = () =>
  jest.mocked(analytics.logEvent).mock.calls.filter(([name]) => name === 'TAVIX_PROVIDER_SELECTED').length;

test.each([
  ['CREDIT', ['Crédit Horizon', "Crédit d'Opale", 'Crédit Montfleur']],
  // iPhones type this apostrophe.
  ['d’opale', ["Crédit d'Opale"]],
  ['rédit m', ['Crédit Montfleur']],
  // Phone keyboards add the space by themselves.
  ['Le Verger ', ['Le Verger']],
  ['', ['Crédit Horizon', 'Le Verger', "Crédit d'Opale", 'Crédit Montfleur']],
])('"%s" finds %p', async (query, names) => {
  open([HORIZON, VERGER, OPALE, NORTH, SOUTH]);
  await screen.findByText('Le Verger');
  fireEvent.changeText(screen.getByLabelText('Rechercher une banque'), query);
  await waitFor(() =>
    expect(screen.queryAllByText(/^(Crédit|Le) /).map(({ props }) => props.children)).toEqual(names),
  );
});

test('a bank with branches counts as chosen once its branch is', async () => {
  open([HORIZON, NORTH, SOUTH, NAMELESS]);
  const before = countChoices();
  await press('Crédit Montfleur');
  await waitForStep('AGGREGATED_SELECT_BRANCH');
  // A choice logged here would count one customer twice, once for the bank and once for its
  // branch.
  expect(countChoices()).toBe(before);
  // A branch without a name can't be looked for, and must not get lost.
  fireEvent.changeText((await screen.findAllByLabelText('Rechercher une banque')).at(-1)!, 'sud');
  await waitFor(() => expect(screen.queryByText('Montfleur Nord')).toBeNull());
  await press('Montfleur Sud');
  await waitForStep('AGGREGATED_QUENNEL_DISCLAIMER');
  // The branch's own id has replaced the one stored for the bank.
  expect(store.getState().aggregation.selectedProvider).toBe('south');
  await waitFor(() => expect(countChoices()).toBe(before + 1));
});

test.each([
  ['bank', [HORIZON], 'Crédit Horizon'],
  ['branch', [NORTH], 'Montfleur Nord'],
])('the only %s is chosen by itself, but only once', async (_, providers, name) => {
  // With NORTH alone, useBankEntries puts the bank's branches in its place, which leaves one
  // entry, so the customer passes without seeing a branch step.
  open(providers);
  await waitForStep('AGGREGATED_QUENNEL_DISCLAIMER');
  expect(store.getState().aggregation.selectedProvider).toBe(providers[0].id);
  act(() => navigationRef.goBack());
  // The copied array gives the store a new list, which would set off the choice again if that
  // depended on the entries alone.
  act(() => void store.dispatch(setProviders({ providers: [...providers] })));
  await screen.findByText(name);
  expect(getStep()).toBe('AGGREGATED_SELECT_PROVIDER');
});

test('missing banks are loaded, and after a failure once more when the customer wants it', async () => {
  // Only the first call fails; the lasting answer set below serves the retry.
  const load = jest.spyOn(aggregationApi, 'getProviders').mockRejectedValueOnce(new Error('offline'));
  open([]);
  expect(screen.UNSAFE_queryByType(PageLoader)).not.toBeNull();
  load.mockResolvedValue([HORIZON, VERGER]);
  await press('Réessayer');
  await screen.findByText('Crédit Horizon');
  // One call comes from opening the screen and one from the button.
  expect(load).toHaveBeenCalledTimes(2);
});
