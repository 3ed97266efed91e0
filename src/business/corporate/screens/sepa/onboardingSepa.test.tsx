/*
 * Runs the steps of the direct debit against a started application and its sandbox back end. The
 * first test walks from the offer to the success page, with a failure and a slow answer on the
 * way. The second opens the success page directly and presses its button twice. Both share one
 * application and one sign-in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signIn, signInSuccess } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

let app: Application;
collectReports();
// The tests count on this user being signed in, so the sign-in must end before the first one
// starts.
beforeAll(async () => {
  app = await startApplication();
  await app.run(signIn({ username: 'ines@mail.example', password: PASSWORD }));
});
afterAll(() => app.stop());

async function press(name: string) {
  fireEvent.press(await screen.findByRole('button', { name }));
}

/**
 * Asks the navigator itself rather than pressing a button, so a hidden back button alone wouldn't
 * pass.
 */
const goBack = () => act(() => navigationRef.goBack());

test('no mandate without its details and the true price, and never two of them', async () => {
  // The offer must show its price even so, while the mandate must offer a retry instead of its
  // button.
  await app.sandbox.fail({ path: '/billing/*', status: 500 });
  showNavigators(app.store);
  act(() => navigationRef.navigate('ONBOARDING_SEPA'));
  await screen.findByText("2 mois d'essai gratuit, puis 14.9€ HT/mois");
  await press('Voir le mandat SEPA');

  await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.queryByText('Valider le mandat SEPA')).toBeNull();
  await app.sandbox.stopFailing();
  await press('Réessayer');

  fireEvent.press(await screen.findByRole('checkbox'));
  // No status this time, only a delay: the answer takes 300 ms, which leaves time to try to go
  // back.
  await app.sandbox.fail({ method: 'POST', path: '/billing/*', delay: 300 });
  await press('Valider le mandat SEPA');
  goBack();
  expect(openScreens()).toMatch('ONBOARDING_SEPA_MANDATE');
  await screen.findByText('Mandat SEPA validé');
  // After the reset, going back leaves the whole flow instead of returning to the mandate.
  goBack();
  expect(openScreens()).not.toMatch('ONBOARDING_SEPA');
  expect((await app.sandbox.state('companies'))['corporate-ines'].paymentMethodIds).toHaveLength(1);
});

test('two presses on the way in let the user in once', async () => {
  // Spied on after the sign-in of beforeAll, so that one isn't counted.
  const dispatch = jest.spyOn(app.store, 'dispatch');
  showNavigators(app.store);
  act(() => navigationRef.navigate('ONBOARDING_SEPA', { screen: 'ONBOARDING_SEPA_SUCCESS' } as never));
  await press('Découvrir Zelto Gestion');
  // Looked up without waiting, so that it falls while the first press is still at work.
  fireEvent.press(screen.getByRole('button', { name: 'Découvrir Zelto Gestion' }));
  await waitFor(() => expect(openScreens()).toMatch('TABBAR'));
  expect(dispatch.mock.calls.filter(([action]) => signInSuccess.match(action))).toHaveLength(1);
});
