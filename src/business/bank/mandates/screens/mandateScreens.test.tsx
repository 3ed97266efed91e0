import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { refreshMandates } from '@/business/bank/mandates/mandatesActions';
import { selectMandatesByStatus } from '@/business/bank/mandates/mandatesSelectors';
import type { MandatesByStatus } from '@/business/bank/mandates/mandatesTypes';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication();
collectReports();

async function open(name: string) {
  await app.signIn(`${name}@mail.example`);
  await app.run(fetchAccounts());
  showNavigators(app.store);
  await act(async () => navigationRef.navigate('MANDATES'));
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const tabs = () =>
  screen
    .queryAllByRole('tab')
    .map((tab) => ((tab.props['aria-selected'] ?? tab.props.accessibilityState?.selected) ? '*' : ''));
const byStatus = () => selectMandatesByStatus(app.getState());

test('who has no mandate reads so only once the bank has said it', async () => {
  await app.sandbox.fail({ path: '*/mandates', status: 500 });
  await open('elise');
  expect(screen.queryByText('Aucun mandat pour le moment')).toBeNull();
  await screen.findByText('Réessayer');
  await app.sandbox.stopFailing();
  press('Réessayer');
  await screen.findByText('Aucun mandat pour le moment');
  expect(tabs()).toEqual(['*', '', '']);
});

test.each([
  ['awaiting', 0, ['Autoriser', 'Refuser']],
  ['active', 0, ['Suspendre']],
  ['refused', 0, ['Réactiver']],
  ['refused', 1, []],
  ['refused', 2, ['Réactiver']],
] as const)(
  'what can be done with a mandate that is %s, number %i',
  async (tab: keyof MandatesByStatus, index, buttons) => {
    await open('camille');
    await screen.findByText('Mutuelle des Artisans');
    await act(async () =>
      navigationRef.navigate('MODAL_MANDATE_DETAILS', { mandate: byStatus()[tab][index], tab }),
    );
    const all = ['Autoriser', 'Refuser', 'Suspendre', 'Réactiver'];
    expect(all.filter((name) => screen.queryByRole('button', { name }))).toEqual(buttons);
  },
);

test('while an authorisation runs it can be neither refused nor left; then its tab is gone', async () => {
  await open('camille');
  fireEvent.press(await screen.findByText('Mutuelle des Artisans'));
  await app.sandbox.fail({ path: '*/activate', delay: 300 });
  press('Autoriser');
  press('Refuser');
  await act(async () => navigationRef.goBack());
  expect(openScreens()).toMatch(/MODAL_MANDATE_DETAILS$/);
  await waitFor(() => expect(openScreens()).toMatch(/MANDATES\)$/));
  expect(selectAlert(app.getState()).title).toBe('Mandat activé');
  expect(tabs()).toEqual(['*', '']);
  screen.getByText('Mutuelle des Artisans');
});

test('a list that is read again after a failed order, and is the same, leaves the chosen tab', async () => {
  await open('camille');
  fireEvent.press(await screen.findByRole('tab', { name: 'Actif' }));
  const { id: accountId } = selectInternalAccount(app.getState())!;
  await act(() => app.run(refreshMandates({ accountId })));
  expect(tabs()).toEqual(['', '*', '']);
});
