/*
 * Drives sign-in, sign-out, sign-up and the set-up of a company through one started application,
 * then checks the store, what the phone keeps and which requests the sandbox back end received.
 * Tests register faults with `app.sandbox.fail` before the action they concern. They use `app.run`
 * when they need the action's result or its rejection, and plain `dispatch` when something has to
 * happen while the action is still under way. The application and the list of reports are shared
 * by all tests, so the hooks bring both back to a known start before each one.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { updateCorporateInformations } from '@/business/corporate/corporateActions';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { setCompanyInformation } from '@/business/corporate/setupCorporateSlice';
import { getCredentials, storeCredentials } from '@/business/user/identity/credentials';
import type { SignInResult } from '@/business/user/sagas/sagaSignInAndLoadUserData';
import { UserApi } from '@/business/user/UserApi';
import {
  setupCorporate,
  signIn,
  signInSuccess,
  signInWithBiometrics,
  signOut,
} from '@/business/user/userActions';
import { INVALID_SIGNUP_ERROR } from '@/business/user/userConstants';
import {
  selectAuthenticatedUser,
  selectHasLocalNotificationBeenDeleted,
} from '@/business/user/userSelectors';
import { updateLocalNotification } from '@/business/user/userSlice';
import * as logging from '@/core/errors/logging';
import { UserStorage } from '@/core/storage/UserStorage';
import { secureStorage } from '@/platform/secure-storage';
import { storage } from '@/platform/storage';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

const PHONE = { deviceName: 'Téléphone à clapet', deviceSerialNumber: '4711' };

let app: Application;
/**
 * One array serves the whole run. It is emptied in place with `splice`, because the collector goes
 * on writing to this same array.
 */
const reports = collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// The sign-out comes first, so that the reset also wipes the requests it caused: several tests
// compare the request log from its first entry on. The reports go last, which drops whatever the
// clean-up itself has reported.
beforeEach(async () => {
  await app.run(signOut());
  await app.sandbox.reset();
  await AsyncStorage.clear();
  await secureStorage.write('auth0_credentials', '');
  reports.splice(0);
});

// Runs after every test on the reports of that test alone. Besides the password it looks for
// `eyJ`, the way a JWT begins, and for `refresh-`, so a token that slips into a log fails the test
// that leaked it.
afterEach(() => {
  expect(reports.join('\n')).not.toMatch(new RegExp(`${PASSWORD}|eyJ|refresh-`));
});

/**
 * Only builds the action and starts nothing, so tables can hold it and tests can add callbacks to
 * it.
 */
const credentialsOf = (name: string, password = PASSWORD) =>
  signIn({ username: `${name}@mail.example`, password, ...PHONE });

/**
 * Resolves once the sign-in has its result. It doesn't dispatch `signInSuccess`, so the loads that
 * wait for that action stay out unless a test starts them itself.
 */
const enter = (name: string) => app.run<SignInResult>(credentialsOf(name));

/**
 * Paths in the order in which the sandbox lists them, counted since the last reset.
 */
async function requestedPaths(): Promise<string[]> {
  return (await app.sandbox.requests()).map(({ path }) => path);
}

const TOKEN = '/auth0/oauth/token';
const CREATION = '/corporate/corporates';
/**
 * Endings of the paths below one company; the empty one is the company itself.
 */
const COMPANY = ['', '/status', '/offers', '/lifecycle'];

// Each row names a user, the requests made for them beyond those made for everybody, and what the
// result must contain. For ines, that is one more request for her payment customer and an empty
// list of payment methods.
test.each<[string, string[], object]>([
  ['camille', [], { offerType: 'BASIC_CARD' }],
  ['sacha', ['/sca/devices'], { offerType: 'BASIC_CARD', isEnrolled: false }],
  ['elise', ['/sca/devices'], { offerType: 'BASIC_CARD', isEnrolled: true, hasCompletedSCA: false }],
  ['thomas', [], { offerType: 'EXTENDED_CARD' }],
  [
    'ines',
    ['/billing/corporate/corporate-ines/payment-service-provider/customer'],
    { offerType: 'STRICTLY_MANAGEMENT_TOOLS', paymentMethodIds: [] },
  ],
  ['karim', [], { offerType: 'BASIC_CARD' }],
  ['jade', [], { offerType: 'MANAGEMENT_TOOLS', emailVerified: false, phoneNumber: undefined }],
])('%s signs in, and what decides on the first screen is loaded', async (name, morePaths, expected) => {
  const { user, corporate, corporateOffer, lifecycle, accounts, paymentMethodIds } = await enter(name);
  // Puts fields from three places of the result into one flat object, so a row can name any of
  // them side by side. Fields that a row leaves out aren't compared.
  expect({ ...user, offerType: corporateOffer?.offerType, paymentMethodIds }).toMatchObject(expected);
  expect(corporate?.id).toBe(`corporate-${name}`);
  expect(lifecycle?.KYCStepStatus).toBeDefined();
  // Every account in the store must be in the result. The reverse isn't asked for: the result may
  // hold more.
  expect(accounts).toEqual(expect.arrayContaining(app.getState().accounts.list));
  expect(selectAuthenticatedUser(app.getState())).toEqual(user);

  const paths = await requestedPaths();
  // The token has to come before the user's record, and both before anything else. The order of
  // the later loads is left open.
  expect(paths.slice(0, 2)).toEqual(['/auth0/oauth/token', '/auth0/userinfo']);
  const company = COMPANY.map((path) => `/corporate/corporates/corporate-${name}${path}`);
  const everybodys = [...company, '/bank/accounts', '/tools/in-app-notifications'];
  expect(paths).toEqual(expect.arrayContaining([...everybodys, ...morePaths]));
  // `arrayContaining` tolerates extra requests, so these two lines check for absence: devices are
  // asked for only where the row says so, billing only for ines.
  expect(paths.some((path) => path === '/sca/devices')).toBe(morePaths.includes('/sca/devices'));
  expect(paths.some((path) => path.startsWith('/billing'))).toBe(name === 'ines');
});

test.each([
  ['elise', '/sca/*'],
  ['thomas', '/services/*'],
])('%s gets in while %s gives no answer: no first screen needs it', async (name, path) => {
  // This request stays open for good. If the sign-in waited for it, `enter` would never resolve
  // and the test would time out.
  await app.sandbox.fail({ path, never: true });
  expect((await enter(name)).corporate?.id).toBe(`corporate-${name}`);
});

describe('whoever signs in next', () => {
  // A sample of four places that keep data of a user, read anew at each call. An empty store gives
  // undefined, undefined, 0 and 0.
  const held = () => {
    const { user, corporate, accounts, documents } = app.getState();
    return [
      user.authenticatedUser?.email,
      corporate.corporate?.id,
      accounts.list.length,
      documents.list.length,
    ];
  };

  test('with a password finds nothing of the former user, nor of what was still loading for them', async () => {
    await enter('thomas');
    // The timing matters here. The documents take 500 ms, and the pause of 200 ms lets their load
    // get under way before noe signs in. The second pause brings the total to at least 700 ms, so
    // the late answer has had its time when the store is checked. Noe has no company, hence only
    // the e-mail is left.
    await app.sandbox.fail({ path: '/invoice/documents', replyDelay: 500 });
    app.store.dispatch(signInSuccess());
    await new Promise((resolve) => setTimeout(resolve, 200));
    await enter('noe');
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(held()).toEqual(['noe@mail.example', undefined, 0, 0]);
  });

  test('with a finger finds nothing either', async () => {
    await enter('camille');
    // Set aside before thomas signs in, because his sign-in replaces them on the phone. Putting
    // them back leaves his data in the store and camille's credentials on the phone.
    const credentials = await getCredentials();
    await enter('thomas');
    await app.run(signInSuccess());
    // The phone still holds the credentials of somebody else.
    await storeCredentials(credentials);
    await app.run(signInWithBiometrics(PHONE));
    const { accounts } = app.getState();
    // Camille has accounts of her own, so their number isn't fixed here. Her documents stay at 0
    // because `signInSuccess` was run for thomas only.
    expect(held()).toEqual(['camille@mail.example', 'corporate-camille', accounts.list.length, 0]);
  });

  test.each([
    ['with a password that opens too little', credentialsOf('thomas')],
    ['with a finger', signInWithBiometrics(PHONE)],
  ])('finds nobody after a sign-in %s', async (_case, action) => {
    await enter('thomas');
    await app.run(signOut());
    // The accounts fail after 100 ms while the tools still have 400 ms to go, so the sign-in
    // breaks off with another load open. By the time it rejects, nothing already loaded may remain
    // in the store.
    await app.sandbox.fail({ path: '/tools/*', delay: 500 });
    await app.sandbox.fail({ path: '/bank/accounts', delay: 100, status: 500 });
    await expect(app.run(action)).rejects.toThrow();
    expect(held()).toEqual([undefined, undefined, 0, 0]);
  });

  // Columns are the name typed, the paths that fail, the flag left afterwards and how often the
  // cookies are cleared. Capitals in the address don't make another user, so the first row keeps
  // the flag. In the last row the token is granted but the user's record fails, and the change of
  // user counts all the same.
  test.each([
    ['Camille@Mail.example', [], true, 0],
    ['thomas@mail.example', [], undefined, 1],
    // The phone holds his credentials from then on.
    ['thomas@mail.example', ['/auth0/userinfo'], undefined, 1],
  ])('as %s, while %j fails, may use a finger: %s', async (username, failures, answer, clearedCookies) => {
    await enter('camille');
    await UserStorage.setSignInBiometricsActivated(true);
    await UserStorage.setScaBiometricsActivated(true);
    // Forgets the calls made up to here, so that only the second sign-in is counted.
    jest.mocked(CookieManager.clearAllStores).mockClear();
    for (const path of failures) await app.sandbox.fail({ path, status: 500 });
    // The last row fails on purpose. Swallowing the rejection lets the same checks run for both
    // outcomes.
    await app.run(signIn({ username, password: PASSWORD })).catch(() => {});
    expect(await UserStorage.getSignInBiometricsActivated()).toBe(answer);
    expect(CookieManager.clearAllStores).toHaveBeenCalledTimes(clearedCookies);
    // Nobody would ask for this one again.
    expect(await UserStorage.getScaBiometricsActivated()).toBe(true);
  });
});

describe('a phone whose storage is full', () => {
  let refusal: jest.SpyInstance;
  // Only writing fails; what was stored earlier can still be read.
  const fillStorage = () => {
    refusal = jest.spyOn(storage, 'write').mockRejectedValue(new Error('full'));
  };
  // Works for every test here because each one calls `fillStorage`. Without it the refusal would
  // last into the following tests.
  afterEach(() => refusal.mockRestore());

  test.each([
    ['a new customer', undefined, credentialsOf('camille')],
    ['the same as before', 'camille', credentialsOf('camille')],
    ['the same as before, with a finger', 'camille', signInWithBiometrics(PHONE)],
  ])('lets %s in', async (_case, former, action) => {
    // Has to happen before the storage fills up, since the former user's name and credentials must
    // already be on the phone.
    if (former) await enter(former);
    fillStorage();
    const { user } = await app.run<SignInResult>(action);
    await app.run(signInSuccess());
    expect(selectAuthenticatedUser(app.getState())).toEqual(user);
  });

  // The phone still has thomas noted as its user and can't replace him. Letting camille in would
  // leave her data under his name, so the sign-in fails and the store ends up with nobody.
  test('lets nobody take the place of another, whose name would stay', async () => {
    await enter('thomas');
    fillStorage();
    await expect(enter('camille')).rejects.toThrow('full');
    expect(selectAuthenticatedUser(app.getState())).toBeNull();
  });

  // Thomas gets in but his name can't be written, so the phone later knows of no former user.
  // Camille's sign-in must then drop the permission for the finger, as it can't tell whose it was.
  test('opens nobody’s account to the finger of a customer whose name it never noted', async () => {
    fillStorage();
    await enter('thomas');
    refusal.mockRestore();
    await UserStorage.setSignInBiometricsActivated(true);
    await enter('camille');
    expect(await UserStorage.getSignInBiometricsActivated()).toBeUndefined();
  });
});

test('a user without a company signs in alone', async () => {
  expect(await enter('noe')).toEqual({ user: expect.objectContaining({ email: 'noe@mail.example' }) });
  // The list is compared whole: without a company, no further load is even tried.
  expect(await requestedPaths()).toEqual(['/auth0/oauth/token', '/auth0/userinfo']);
});

test('a wrong password stores nothing and is not reported, until the account is locked', async () => {
  // Turns a rejection into a plain result. Written as text, an error starts with its name, which
  // is what the patterns below match.
  const attempt = () => app.run(credentialsOf('camille', 'wrong')).catch((error) => error);
  expect(`${await attempt()}`).toMatch(/^invalid_grant/);
  expect(selectAuthenticatedUser(app.getState())).toBeNull();
  expect(await UserStorage.getUsername()).toBeUndefined();
  await expect(getCredentials()).rejects.toThrow('No credentials in store');
  const crashReports = reports.filter((report) => report.includes("eventType: 'SIGN_IN_AUTH0_FAIL'"));
  expect(crashReports).toEqual([]);

  // One attempt was made above and nine follow here, which makes ten. The eleventh is told that
  // the account is locked, and only then is a failure reported.
  for (let count = 1; count < 10; count++) await attempt();
  expect(`${await attempt()}`).toMatch(/^too_many_attempts/);
  expect(reports.join()).toContain("eventType: 'SIGN_IN_AUTH0_FAIL'");
});

test('signing out in the middle of the loads leaves an empty store, and the phone can sign in again', async () => {
  await enter('camille');
  app.store.dispatch(signOut());
  // Dispatching empties the store synchronously, so this is already the empty state to compare
  // with later.
  const empty = app.getState();
  await app.sandbox.fail({ path: '/corporate/*', delay: 200 });
  const cancelled = jest.fn();
  app.store.dispatch({ ...credentialsOf('camille'), onCancel: cancelled });
  // Polls until the latest request concerns the company. With each such answer held back for 200
  // ms, the sign-in is then surely in the middle of its loads.
  while (!(await requestedPaths()).slice(-1)[0].startsWith('/corporate')) await app.sandbox.requests();
  app.store.dispatch(signOut());
  expect(cancelled).toHaveBeenCalled();
  // Outlasts the delay of 200 ms, so an answer that still found its way into the store would show.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(app.getState()).toEqual(empty);
  await app.sandbox.stopFailing();

  // Signing out leaves the credentials on the phone, so the finger works without a password until
  // the refresh tokens are revoked below.
  const { user, accounts } = await app.run<SignInResult>(signInWithBiometrics(PHONE));
  expect(user.email).toBe('camille@mail.example');
  expect(accounts).not.toHaveLength(0);

  await app.sandbox.act('revoke-refresh-tokens', { email: user.email });
  await expect(app.run(signInWithBiometrics(PHONE))).rejects.toMatchObject({ name: 'invalid_grant' });
});

test('a failed logout call is told to the user, who is out all the same', async () => {
  await enter('camille');
  await app.sandbox.fail({ path: '/auth0/v2/logout', status: 500 });
  await app.run(signOut());
  const { alert, user } = app.getState();
  expect(alert.title).toBe('Erreur lors de la déconnexion');
  expect(user.authenticatedUser).toBeNull();
});

test('a logout call that fails late is nothing to the next user, who keeps their reports', async () => {
  jest.spyOn(logging, 'clearLogContext');
  await enter('camille');
  // Fails a single logout call, 500 ms late, so that thomas is already in when the failure
  // arrives.
  await app.sandbox.fail({ path: '/auth0/v2/logout', status: 500, delay: 500, once: true });
  const out = app.run(signOut());
  await enter('thomas');
  // Counted after thomas has signed in. Any further call would wipe the log context that is now
  // his.
  const cleared = jest.mocked(logging.clearLogContext).mock.calls.length;
  await out;
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(app.getState().alert.title).toBeNull();
  expect(logging.clearLogContext).toHaveBeenCalledTimes(cleared);
});

test('whoever signs up can sign in at once, and not sign up again', async () => {
  const attributes = {
    firstname: 'Zoé',
    lastname: 'Itard',
    userAcceptsCommercialSolicitation: 'false',
    signUpInformation: '{"platform":"APP"}',
  };
  const newUser = { username: 'zoe@mail.example', password: PASSWORD, attributes };
  await UserApi.signUp(newUser);
  const { user, corporate, corporateOffer } = await enter('zoe');
  expect(user).toMatchObject({ firstName: 'Zoé', emailVerified: false });
  // A fresh account already has a company and an offer, but no siren yet.
  expect(corporate?.siren).toBeFalsy();
  expect(corporateOffer?.offerType).toBe('MANAGEMENT_TOOLS');
  await expect(UserApi.signUp(newUser)).rejects.toMatchObject({ name: INVALID_SIGNUP_ERROR });
});

test('a user without a company sets up the one they picked', async () => {
  await enter('noe');
  // The action carries no data. It takes the company from what `setCompanyInformation` has put in
  // the store, and rejects while nothing is there.
  await expect(app.run(setupCorporate())).rejects.toThrow('Missing Informations to setup Corporate');
  app.store.dispatch(setCompanyInformation({ siren: '000000067', name: 'Ferrand Transports' }));
  const created = await app.run<Corporate>(setupCorporate());
  expect(created.siren).toBe('000000067');
  expect((await enter('noe')).corporate?.id).toBe(created.id);
});

// The numbers are how often the user has to press and how many creation requests go out. If only
// the answer to the order is lost, one press copes with it. If the token request fails too, the
// first press rejects and the second orders again: 2 and 2. If just the name can't be saved, the
// second press finishes the company already made: 2 and 1.
test.each([
  ['the answer to the order', [{ path: CREATION, carriedOut: true, lost: true }], 1, 1],
  ['the id in that answer', [{ path: CREATION, lacks: 'id' }], 1, 1],
  ['what another phone has made', [{ path: CREATION, carriedOut: true, status: 409 }], 1, 1],
  [
    'every answer',
    [
      { path: CREATION, carriedOut: true, lost: true },
      { path: TOKEN, lost: true },
    ],
    2,
    2,
  ],
  ['its name', [{ method: 'PATCH', path: '*/company-informations', status: 500 }], 2, 1],
  ['what belongs to it', [{ path: '*/lifecycle', status: 500 }], 2, 1],
])(
  'a new company is made once and is whole in the end, though at first %s is missing',
  async (_, failures, presses, orders) => {
    await enter('noe');
    for (const failure of failures) await app.sandbox.fail(failure);
    // The register hides its name.
    const corporate = { siren: '000000158', name: null as never };
    app.store.dispatch(setCompanyInformation(corporate));
    // Reads the id at each press, so the second one passes on whatever company the first has left
    // in the store.
    const press = () => {
      const corporateId = selectCorporate(app.getState())?.id;
      return app.run<Corporate>(updateCorporateInformations({ corporateId, corporate }));
    };
    if (presses === 2) {
      await expect(press()).rejects.toThrow();
      await app.sandbox.stopFailing();
    }
    const { id, siren } = await press();
    expect(siren).toBe('000000158');
    expect(selectAuthenticatedUser(app.getState())?.corporateId).toBe(id);
    expect(app.getState().corporate).toMatchObject({
      corporate: { id, siren },
      lifecycle: { nextAction: 'company' },
      subscribedOffer: { offerType: 'MANAGEMENT_TOOLS' },
    });
    // Compares the whole path, so requests below a single company don't count as orders.
    expect((await requestedPaths()).filter((path) => path === CREATION)).toHaveLength(orders);
  },
);

test('an approval that was never given is not sent again: the provider asks anew', async () => {
  const { user } = await enter('elise');
  // The sign-in notes its approval on the phone as not validated. The next sign-in must come back
  // with a new id instead of reusing this one.
  expect(await UserStorage.getScaSigninAction()).toEqual({ actionId: user.actionId, isValidated: false });
  expect(await UserStorage.getScaDeviceInfo()).toEqual(PHONE);
  const { user: next } = await enter('elise');
  expect(next.actionId).toBeDefined();
  expect(next.actionId).not.toBe(user.actionId);
});

test('once let in, the user gets all data that can be had', async () => {
  // Set before the sign-out to show that a deleted notification stays deleted for the next
  // sign-in, while one never deleted isn't affected.
  app.store.dispatch(updateLocalNotification({ key: 'DISCOVER_TDAE_NOTIFICATION', deleted: true }));
  await app.run(signOut());
  await app.sandbox.act('set-account', { id: 'account-camille-epargne', status: 'DISCONNECTED' });
  await enter('camille');
  await app.sandbox.fail({ path: '/bank/accounts/account-10000001/transactions', status: 500 });
  await app.sandbox.fail({ path: '/bank/accounts/*/cards', delay: 200 });
  await app.run(signInSuccess());
  expect(app.getState().user.signInSuccess).toBe(true);
  // One failed load doesn't end the slower ones beside it.
  await waitFor(() => expect(app.getState().cards.list).not.toHaveLength(0));
  // Matches the accounts whose id continues with camille and a word. The disconnected one,
  // epargne, would match too, so its absence from the list shows that its transactions weren't
  // asked for.
  const isOfOtherBank = (path: string) => /camille-\w+\/transactions$/.test(path);
  expect((await requestedPaths()).filter(isOfOtherBank)).toEqual([
    expect.stringContaining('courant'),
    expect.stringContaining('oceane'),
  ]);
  expect(await UserStorage.getConnectionCount()).toBe(2);
  expect(selectHasLocalNotificationBeenDeleted('DISCOVER_TDAE_NOTIFICATION')(app.getState())).toBe(true);
  expect(selectHasLocalNotificationBeenDeleted('CREATE_DOCUMENT_NOTIFICATION')(app.getState())).toBe(false);
});
