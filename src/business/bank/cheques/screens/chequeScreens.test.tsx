/*
 * Runs the cheque form inside the real navigators against a sandbox server. The embedded form is
 * replaced by a mock that renders nothing and hands its submit callback to the tests, so a test
 * can send the form without a web page. The cases check which screen follows and what status the
 * server holds afterwards, also when a request fails.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { fetchCorporateChecksFormUrl, fetchUserCorporate } from '@/business/corporate/corporateActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

/**
 * Set when the mocked form renders; while it is undefined, no form has been shown since the last
 * `open`.
 */
let sendForm: (() => void) | undefined;
jest.mock('@/ui/forms/TypeformEmbed', () => ({
  TypeformEmbed: ({ onSubmit }: { onSubmit: () => void }) => {
    sendForm = onSubmit;
    return null;
  },
}));

const app = shareApplication('camille@mail.example');
collectReports();

/**
 * Reads the status from the sandbox and not from the store, so it proves what was really saved.
 */
const readStatus = async () =>
  (await app.sandbox.state('companies'))['corporate-camille'].record.checksWallet.status;
const setStatus = (status: string) =>
  app.sandbox.act('set-cheque-wallet', { corporateId: 'corporate-camille', status });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function open(page: 'CHEQUE_TYPEFORM' | 'CHEQUE_ONBOARDING') {
  // Cleared first, or a callback left by an earlier visit would make it look as if the form had
  // appeared again.
  sendForm = undefined;
  showNavigators(app.store);
  await act(async () => navigationRef.navigate('CHEQUE_ROOT', { screen: page }));
}
async function send() {
  await waitFor(() => expect(sendForm).toBeDefined());
  await act(async () => sendForm!());
}

beforeEach(async () => {
  await app.run(fetchUserCorporate());
  await app.run(fetchAccounts());
});

// A request moves the status from RESET to PENDING; sending the form in the other two states
// leaves the status alone.
test.each([
  ['RESET', 'CHEQUE_CONFIRMATION_ONBOARDING', 'PENDING'],
  ['PENDING', 'TABBAR_BANK', 'PENDING'],
  ['VALIDATED', 'CHEQUE_CONFIRMATION_PROCESSING', 'VALIDATED'],
])('a form sent while the service is %s leads to %s', async (status, screenName, after) => {
  await setStatus(status);
  await app.run(fetchCorporateChecksFormUrl());
  await open('CHEQUE_TYPEFORM');
  await send();
  await waitFor(() => expect(openScreens()).toContain(screenName));
  expect(await readStatus()).toBe(after);
});

test('a form that was fetched for another status is fetched anew, and a failure can be mended', async () => {
  await app.run(fetchCorporateChecksFormUrl());
  // The stored form belongs to the former status. Once the company is read again the two differ,
  // so opening the screen triggers a new load, which is made to fail.
  await setStatus('VALIDATED');
  await app.run(fetchUserCorporate());
  await app.sandbox.fail({ path: '*/forms-url', status: 500 });
  await open('CHEQUE_TYPEFORM');
  await screen.findByText('Réessayer');
  await app.sandbox.stopFailing();
  press('Réessayer');
  await send();
  await waitFor(() => expect(openScreens()).toContain('CHEQUE_CONFIRMATION_PROCESSING'));
});

test('a form that was sent is not asked for again, though the company’s status could not be saved', async () => {
  await open('CHEQUE_TYPEFORM');
  // Fails once: the form counts as sent, the first report of the status is refused, and the next
  // one can succeed.
  await app.sandbox.fail({ path: '*/checks-wallet', status: 500, once: true });
  await send();
  await screen.findByText('Réessayer');
  act(() => navigationRef.goBack());

  await open('CHEQUE_TYPEFORM');
  await waitFor(() => expect(openScreens()).toContain('CHEQUE_CONFIRMATION_ONBOARDING'));
  // The second visit reported the status straight away, without showing the form.
  expect(sendForm).toBeUndefined();
  expect(await readStatus()).toBe('PENDING');
});
