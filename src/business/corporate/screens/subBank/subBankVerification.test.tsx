/*
 * Tests the choice of a regional bank against a started application and its sandbox back end. The
 * first test goes through question, list and card with banks that lack most of their data. The
 * second opens the card directly, lets the first save fail and the next succeed, and follows the
 * user into the application. Each test starts and stops an application of its own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCorporate } from '@/business/corporate/corporateSlice';
import { signIn } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

// Jest lifts this call above the imports, so the modules loaded there already see these settings.
// BRAND is the only one they get.
jest.mock('@/settings', () => ({ SETTINGS: { BRAND: 'keldra' } }));
collectReports();

test('a regional bank of which little is known can be looked for and chosen', async () => {
  const app = await startApplication();
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  // The banks come without codes and names, and only their ids are left to choose by.
  await app.sandbox.fail({ path: '/general/sub-banks', lacks: 'data.deptCodes data.fullName' });
  showNavigators(app.store);
  act(() => navigationRef.navigate('SUBBANK_VALIDATION'));
  fireEvent.press(screen.getByRole('button', { name: 'Oui' }));
  // The heading of the departments is written even without codes, so it still finds the rows.
  fireEvent.press((await screen.findAllByRole('button', { name: /Départements/ }))[0]);
  await screen.findByRole('button', { name: 'Continuer' });
  // A missing name or code must not reach the screen as the word for its absence.
  expect(screen.queryAllByText(/undefined|null/)).toEqual([]);
  await app.stop();
});

test('the regional bank was the last thing to know of somebody whose company is known', async () => {
  const app = await startApplication();
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  // Only the bank is taken away from the company, so choosing one completes what is known of it.
  const corporate = { ...app.getState().corporate.corporate!, subBankId: undefined };
  app.store.dispatch(setCorporate({ corporate }));
  showNavigators(app.store);
  const subBank = { id: 'corse', fullName: 'Keldra Corse', deptCodes: ['2A', '2B'] };
  act(() => navigationRef.navigate('MODAL_SUBBANK_VERIFICATION', { subBank }));

  // Fails a single time, so the second press goes through without any change to the sandbox.
  await app.sandbox.fail({ method: 'PATCH', path: '/corporate/*', status: 500, once: true });
  // A function, so that each check looks at the button as it is now and not as it was when first
  // found.
  const button = () => screen.getByRole('button', { name: 'Continuer' });
  fireEvent.press(button());
  expect(button()).toBeBusy();
  await waitFor(() => expect(button()).toBeEnabled());
  expect(selectAlert(app.getState()).title).toBe("Les informations n'ont pas pu être modifiées");
  fireEvent.press(button());
  // The choice is final: closing the card must not seem to take it back.
  act(() => navigationRef.goBack());
  // The card must still be on top, because the second save is running.
  expect(openScreens()).toMatch(/MODAL_SUBBANK_VERIFICATION$/);
  // An exact match: neither the card nor the screens of the choice may be left behind.
  await waitFor(() => expect(openScreens()).toBe('APP(TABBAR(TABBAR_HOME(Home)))'));
  await app.stop();
});
