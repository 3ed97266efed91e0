/*
 * Follows a password reset through its modals, from the address over the e-mail to the success
 * message, in the real navigators and against the sandbox. The application is shared, so the store
 * keeps its content from one test to the next, and a test that depends on an alert or on the
 * sign-in form sets it first. The later tests open the success message in the middle of a sign-in
 * and check that its button leads on to the right screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fillSignInForm } from '@/business/user/formsSlice';
import { signIn } from '@/business/user/userActions';
import { deleteAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

const EMAIL = 'camille@mail.example';
const RESEND = "Renvoyer l'e-mail";

const app = shareApplication();
collectReports();
beforeEach(async () => {
  showNavigators(app.store);
  // Whoever has signed in here before comes to the sign-in screen by and by.
  await act(async () => {});
});

/**
 * The names come as plain strings, also from the table below; the cast merely satisfies the typed
 * `navigate`. The async `act` lets effects and settled promises run before the test goes on.
 */
const open = (name: string) => act(async () => navigationRef.navigate(name as 'TABBAR'));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Counts all messages in the sandbox, so the number must match exactly: a mail sent twice fails
 * the test too.
 */
const waitUntilSent = (count: number) =>
  waitFor(async () => expect(await app.sandbox.state('messages')).toHaveLength(count));

test('only the e-mail that was asked for again is confirmed, and only if it left', async () => {
  const alertTitle = () => app.getState().alert.title;
  app.store.dispatch(deleteAlertMessage());
  app.store.dispatch(fillSignInForm({ email: EMAIL }));
  await open('MODAL_RESET_PASSWORD_EMAIL');
  press('Suivant');
  // Nobody has pressed the button yet: the confirmation screen sends this first e-mail by itself
  // when it gains focus.
  await waitUntilSent(1);
  // The button is free again only when the first sending has ended. Checked earlier, the missing
  // alert would prove nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: RESEND })).toBeEnabled());
  expect(alertTitle()).toBeNull();

  press(RESEND);
  await waitFor(() => expect(alertTitle()).toMatch('Un nouveau mail'));
  await app.sandbox.fail({ path: '/auth0/*', status: 500 });
  await waitFor(() => expect(screen.getByRole('button', { name: RESEND })).toBeEnabled());
  press(RESEND);
  await waitFor(() => expect(alertTitle()).toMatch('Une erreur est apparue'));
  expect(openScreens()).toMatch(/^APP\(.*\) MODAL_RESET_PASSWORD_CONFIRM$/);
});

async function submitSignIn() {
  await open('SIGNIN_EMAIL');
  fireEvent.changeText(screen.getByTestId('emailInput'), EMAIL);
  // Lets the form deal with the address before the password changes it again.
  await act(async () => {});
  fireEvent.changeText(screen.getByTestId('passwordInput'), PASSWORD);
  await waitFor(() => expect(screen.getByTestId('signInBtn')).toBeEnabled());
  press('Connexion');
}

test('a signed-in user changes the password of their own address alone', async () => {
  // Another address waits in the form, then the sign-in types its own over it. The locked field
  // must show the latter.
  app.store.dispatch(fillSignInForm({ email: 'somebody.else@mail.example' }));
  await submitSignIn();
  await waitFor(() => expect(openScreens()).toMatch('TABBAR'));
  await open('MODAL_RESET_PASSWORD_EMAIL');
  screen.getByRole('heading', { name: 'Modification' });
  expect(screen.getByTestId('emailInput').props).toMatchObject({ value: EMAIL, editable: false });
});

test.each([
  ['camille', 'APP_BIOMETRICS', /^APP\(TABBAR\(TABBAR_HOME\(Home\)\)\)$/],
  ['lina', 'PHONE_NUMBER_VERIFICATION', /^APP\(.*PHONE_NUMBER_VERIFICATION/],
])('the link brings %s back into the middle of the way in, where it goes on', async (name, step, screens) => {
  // Signs in without the form, so nothing leads on from there. The test opens the step in question
  // by hand, as if the user had stopped at it.
  await act(() => app.run(signIn({ username: `${name}@mail.example`, password: PASSWORD })));
  await open(step);
  await open('MODAL_RESET_PASSWORD_SUCCESS');
  press("Revenir à l'accueil");
  await waitFor(() => expect(openScreens()).toMatch(screens));
  expect(openScreens()).not.toMatch('MODAL');
});

test('a sign-in that runs beneath the message leads on by itself', async () => {
  // The held reply stops the sign-in after the corporate has loaded. The success screen then takes
  // the signed-in branch, but finds SIGNIN_EMAIL in front and must not start the steps after the
  // sign-in a second time.
  await app.sandbox.fail({ path: '/bank/accounts', held: true });
  await submitSignIn();
  await waitFor(() => expect(app.getState().corporate.corporate).not.toBeNull());
  await open('MODAL_RESET_PASSWORD_SUCCESS');
  press("Revenir à l'accueil");
  await act(async () => {});
  await app.sandbox.letGo();
  await waitFor(() => expect(openScreens()).toBe('APP(TABBAR(TABBAR_HOME(Home)))'));
  expect(app.getState().user.authenticatedUser).not.toBeNull();
});
