/*
 * Drives the whole sign-up through screens, store and navigation against a sandbox that can be
 * told to fail or delay requests. fill and signUpWith type and press as a user would; openScreens
 * then gives the open screens as text, to be compared with the page constants. One application
 * serves all the tests: the sandbox, the pauses and the reports are reset before each, the store
 * is not. setTimeout is replaced so that the pause before a retry is counted instead of waited
 * for.
 */
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { deleteAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

const TOKEN = '/auth0/oauth/token';
const SIGN_UP = '/auth0/dbconnections/signup';
const EMAIL_PAGE = 'APP(APP_LANDING APP_SIGNUP(SIGN_UP_NAME SIGN_UP_EMAIL))';
const PASSWORD_PAGE = 'APP(APP_LANDING APP_SIGNUP(SIGN_UP_NAME SIGN_UP_EMAIL SIGN_UP_PASSWORD))';
/**
 * The earlier steps are gone from APP_SIGNUP here, unlike on the pages above: once the account
 * exists, nothing leads back to them.
 */
const VALIDATION_PAGE = 'APP(APP_LANDING APP_SIGNUP(SIGN_UP_VALIDATION))';

// Each screen waits for true replies, which take their time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
// Longer than the 10 seconds that a single wait may take, since a test waits several times.
jest.setTimeout(30_000);

let app: Application;
const reports = collectReports();
/** Of the retry, in milliseconds. They are not waited for. */
const pauses: number[] = [];

/**
 * Taken before the replacement, which calls it; calling globalThis.setTimeout from there would
 * make it call itself.
 */
const { setTimeout: start } = globalThis;

beforeAll(async () => {
  // The application starts before setTimeout is replaced, so a timer set during the start is
  // neither shortened nor counted.
  app = await startApplication();
  // No mock of Jest's: the library would take the clock for a stopped one, and hardly wait for the replies.
  globalThis.setTimeout = ((run: () => void, time = 0, ...rest: []) => {
    // Times from 4000 up to, but not including, 6000 count as pauses: they are noted at their full
    // length and run with 0. The limit of 10_000 for a wait lies outside and keeps its length.
    const isPause = time >= 4000 && time < 6000;
    if (isPause) pauses.push(time);
    return start(run, isPause ? 0 : time, ...rest);
  }) as typeof setTimeout;
});
afterAll(() => {
  globalThis.setTimeout = start;
  return app.stop();
});
beforeEach(async () => {
  await app.sandbox.reset();
  // Emptied in place, since the replaced setTimeout goes on pushing into this same array.
  pauses.splice(0);
  reports.splice(0);
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/** Types into the field of the page in front and goes on, once the form lets the user. */
async function fill(texts: Record<string, string>, button: string) {
  // The page may still be on its way, hence findBy. The keys have to be the names of the form's
  // fields, as the test IDs are made from them: email gives emailInput.
  for (const [name, text] of Object.entries(texts)) {
    fireEvent.changeText(await screen.findByTestId(`${name}Input`), text);
  }
  await waitFor(() => expect(screen.getByRole('button', { name: button })).toBeEnabled());
  press(button);
}

async function signUpWith(email: string) {
  showNavigators(app.store);
  act(() => navigationRef.navigate('APP_SIGNUP'));
  await fill({ firstname: 'Zoé', lastname: 'D’Itard' }, 'Suivant');
  await fill({ email }, 'Valider mon e-mail');
  // Ticked before the password is filled in: fill waits for the button to be enabled, which it
  // isn't without the terms.
  fireEvent.press(await screen.findByTestId('checkTermsBtn'));
  await fill({ password: PASSWORD }, 'Confirmez vos informations');
}

/**
 * Title, failures to set up, screens open at the end, and number of pauses.
 */
type Case = [string, Parameters<typeof app.sandbox.fail>[0][], string, number];

/**
 * The sandbox carries the request out, but the application gets no answer to it.
 */
const LOST = { path: SIGN_UP, carriedOut: true, lost: true };

// A pause comes only where the first sign-in fails. With once, the attempt after it succeeds;
// without, that one fails too, and the error modal lies over the password page. A lost answer to
// the sign-up costs no pause, since the sign-in that follows works.
test.each<Case>([
  ['all goes well', [], VALIDATION_PAGE, 0],
  ['the answer to the sign-up gets lost', [LOST], VALIDATION_PAGE, 0],
  ['the first sign-in fails', [{ path: TOKEN, status: 503, once: true }], VALIDATION_PAGE, 1],
  ['both sign-ins fail', [{ path: TOKEN, status: 503 }], `${PASSWORD_PAGE} MODAL_TECHNICAL_ERROR`, 1],
  ['no account is created', [{ path: SIGN_UP, status: 500 }], `${PASSWORD_PAGE} MODAL_TECHNICAL_ERROR`, 0],
])('%s', async (_case, failures, expectedScreens, expectedPauses) => {
  for (const failure of failures) await app.sandbox.fail(failure);
  // Keyboards put a space behind an address that they complete.
  await signUpWith('zoe@mail.example ');
  await waitFor(() => expect(openScreens()).toBe(expectedScreens));
  expect(pauses).toHaveLength(expectedPauses);
  // After a failure nothing has to be typed again.
  const typed = () =>
    screen.queryByTestId('passwordInput', { includeHiddenElements: true })?.props.value ?? '';
  // The modal hides the page beneath it, so hidden elements are searched too. On the validation
  // page the field is gone, which counts as empty here.
  await waitFor(() => expect(typed()).toBe(expectedScreens === VALIDATION_PAGE ? '' : PASSWORD));
  expect(reports.join('\n')).not.toContain(PASSWORD);
  // It is needed until the account exists, and by nobody afterwards.
  if (expectedScreens === VALIDATION_PAGE) expect(app.getState().signup.password).toBeNull();
});

test('an address without a dot in its domain can get no e-mail', async () => {
  showNavigators(app.store);
  act(() => navigationRef.navigate('APP_SIGNUP'));
  await fill({ firstname: 'Zoé', lastname: 'D’Itard' }, 'Suivant');
  fireEvent.changeText(await screen.findByTestId('emailInput'), 'zoe@gmail');
  fireEvent(screen.getByTestId('emailInput'), 'blur');
  await screen.findByTestId('emailError');
  expect(screen.getByRole('button', { name: 'Valider mon e-mail' })).toBeDisabled();
});

test('an address that has an account already is given back to be changed', async () => {
  // No step of this test creates the account, so the sandbox has to know the address right after
  // its reset.
  await signUpWith('camille@mail.example');
  await waitFor(() => expect(openScreens()).toMatch(/APP_SIGNUP\(SIGN_UP_NAME SIGN_UP_EMAIL\)/));
  expect(app.getState().alert.title).toMatch('Adresse mail déjà existante');
  expect(screen.getByTestId('emailInput').props.value).toBe('camille@mail.example');
});

/**
 * Without once, this goes on failing until stopFailing is called.
 */
const NO_TOKEN = { path: TOKEN, status: 503 };
const KNOWN = /^Adresse mail déjà existante/;

// The first press ends in the technical error in all three cases. At the second the sandbox
// answers again, and the user's own account has to be told from somebody else's: the one leads on
// to the validation, the other back to the e-mail page with an alert.
test.each([
  ['was created, though all answers got lost', [LOST, NO_TOKEN], 'zoe', VALIDATION_PAGE, undefined],
  ['was created, but could not sign in', [NO_TOKEN], 'zoe', VALIDATION_PAGE, undefined],
  ['is somebody else’s', [LOST], 'maud', EMAIL_PAGE, KNOWN],
])('a second press for an account that %s', async (_case, failures, name, screens, alert) => {
  // The store outlives a single test, so an alert left by an earlier one would otherwise be read
  // at the end.
  app.store.dispatch(deleteAlertMessage());
  for (const failure of failures) await app.sandbox.fail(failure);
  await signUpWith(`${name}@mail.example`);
  await waitFor(() => expect(openScreens()).toBe(`${PASSWORD_PAGE} MODAL_TECHNICAL_ERROR`));
  await app.sandbox.stopFailing();
  // Takes the error modal away, so that the button beneath it can be found and pressed again.
  act(() => navigationRef.goBack());
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Confirmez vos informations' })).toBeEnabled(),
  );
  press('Confirmez vos informations');
  await waitFor(() => expect(openScreens()).toBe(screens));
  // A title of null is compared as undefined. An expected pattern is wrapped in stringMatching,
  // because toEqual would compare the title with the regular expression itself.
  expect(app.getState().alert.title ?? undefined).toEqual(alert && expect.stringMatching(alert));
});

test('nothing leads back while the account is created', async () => {
  // The delay keeps the request under way long enough to see the button busy and to press the back
  // button meanwhile.
  await app.sandbox.fail({ path: SIGN_UP, replyDelay: 300 });
  await signUpWith('zoe@mail.example');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirmez vos informations' })).toBeBusy());
  press('Retour');
  expect(openScreens()).toBe(PASSWORD_PAGE);
  await waitFor(() => expect(openScreens()).toBe(VALIDATION_PAGE));
});

test('an e-mail that could not be sent again is told of, and another address begins a new sign-up', async () => {
  await signUpWith('zoe@mail.example');
  await app.sandbox.fail({ path: '/corporate/email-verification', status: 500 });
  fireEvent.press(await screen.findByRole('button', { name: 'Envoyer à nouveau l’e-mail' }));
  await waitFor(() => expect(app.getState().alert.title).toMatch(/^Une erreur est apparue/));
  fireEvent.press(await screen.findByRole('button', { name: 'S’inscrire avec un autre e-mail' }));
  await waitFor(() => expect(openScreens()).toBe('APP(APP_LANDING APP_SIGNUP(SIGN_UP_NAME))'));
  // SignUpScreen clears the signup slice when it is mounted anew, so the name typed for the first
  // address must not come back.
  expect(screen.getByTestId('firstnameInput').props.value).toBe('');
});

describe('while the e-mail waits to be confirmed', () => {
  // Kept for the replacement to call and to be put back after each test. Dividing by 50 turns an
  // interval of 5000 ms into one of 100.
  const { setInterval } = globalThis;
  beforeEach(() => {
    // The user is asked for every 100 ms.
    globalThis.setInterval = ((run: () => void, time = 0) =>
      setInterval(run, time / 50)) as typeof setInterval;
  });
  afterEach(() => {
    globalThis.setInterval = setInterval;
  });

  test('replies may take longer than the time between two questions', async () => {
    await signUpWith('zoe@mail.example');
    await waitFor(() => expect(openScreens()).toBe(VALIDATION_PAGE));
    // A reply now takes as long as five intervals of 100 ms; the verified address has to come
    // through all the same.
    await app.sandbox.fail({ path: '/auth0/userinfo', delay: 500 });
    await app.sandbox.act('switch-email-verified', { email: 'zoe@mail.example' });
    await screen.findByText('Votre compte a bien été créé avec succès');
  });

  test('whoever goes on to sign in is nobody, though the sign-up lies beneath', async () => {
    await signUpWith('zoe@mail.example');
    await waitFor(() => expect(openScreens()).toBe(VALIDATION_PAGE));
    // As the link in the e-mail does.
    act(() => navigationRef.navigate('MODAL_SIGN_UP_SUCCESS'));
    fireEvent.press(await screen.findByRole('button', { name: 'Me connecter' }));
    await waitFor(() => expect(openScreens()).toMatch(/SIGNIN_EMAIL\)$/));
    // Four intervals of 100 ms pass, time enough for a late reply to put the user back into the
    // store, which the last line rules out.
    await act(() => new Promise((resolve) => start(resolve, 400)));
    expect(app.getState().user.authenticatedUser).toBeNull();
  });
});
