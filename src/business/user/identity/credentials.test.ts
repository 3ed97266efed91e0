/*
 * Checks the scope text and the PIN rule on their own, then the life of an expired token against a
 * started application and its sandbox provider. The second part shares one application, so
 * enterWithExpiredToken signs out and resets the sandbox before it builds its state. Counting the
 * calls to the token endpoint shows how often credentials were really asked for.
 */
import { getCredentials, getFreshCredentials, storeCredentials } from '@/business/user/identity/credentials';
import { getScaScope } from '@/business/user/identity/getScaScope';
import { isCodeValid } from '@/business/user/identity/isCodeValid';
import { signIn, signOut } from '@/business/user/userActions';
import { ApiClient } from '@/core/requests/ApiClient';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../sandbox/personas';

// The blanks count: one follows the scope and each item brings its own, hence two before the first
// item. The serial number goes in as it is, the device name through encodeURI.
test.each([
  [{}, 'openid profile email offline_access '],
  [{ scope: 'openid', deviceSerialNumber: 'é 1' }, 'openid  deviceSerialNumber:é 1'],
  [
    { actionId: 'a1', deviceName: 'Téléphone à moi', deviceSerialNumber: '1' },
    'openid profile email offline_access  deviceSerialNumber:1 deviceName:T%C3%A9l%C3%A9phone%20%C3%A0%20moi actionId:a1',
  ],
])('the scope of %j', (items, scope) => {
  expect(getScaScope(items)).toBe(scope);
});

// '000000' fails for having a single distinct digit, while '12345' passes because five digits
// match no entry of the four-digit list.
test.each([
  ['', false],
  ['000000', false],
  ['2015', false],
  ['121212', false],
  ['1235', true],
  ['12345', true],
  ['730164', true],
])('whether "%s" may be a PIN: %s', (code, isValid) => {
  expect(isCodeValid(code)).toBe(isValid);
});

describe('an expired token', () => {
  let app: Application;
  collectReports();
  beforeAll(async () => {
    app = await startApplication();
  });
  afterAll(() => app.stop());
  // Kept because a test below replaces Date.now, and the shifted clock must not leak into the next
  // one.
  const { now } = Date;
  afterEach(() => {
    Date.now = now;
  });

  const enter = (name: string) => app.run(signIn({ username: `${name}@mail.example`, password: PASSWORD }));

  async function enterWithExpiredToken(name: string): Promise<void> {
    await app.run(signOut());
    await app.sandbox.reset();
    await enter(name);
    // The lifetime is negative only while this one token is made. It goes back to an hour before
    // any refresh, or the replacement would be expired as well.
    await app.sandbox.act('set-token-lifetime', { seconds: '-10' });
    const accessToken = await app.sandbox.token(`${name}@mail.example`);
    await app.sandbox.act('set-token-lifetime', { seconds: '3600' });
    // Swaps the access token alone; the refresh token of the sign-in stays, and the refresh
    // depends on it.
    await storeCredentials({ ...(await getCredentials()), accessToken });
  }

  const countGrants = async () =>
    (await app.sandbox.requests()).filter(({ path }) => path === '/auth0/oauth/token').length;

  test('is replaced once for all requests that need it', async () => {
    await enterWithExpiredToken('noe');
    const before = await countGrants();
    const url = `${getApiServiceUrl(ServiceName.GENERAL)}/sub-banks`;
    // The first request to find the token expired sets isRefreshing; the others wait 3000 ms and
    // read the store again, hence the longer time limit.
    const replies = await Promise.all([1, 2, 3].map(() => ApiClient.get(url)));
    expect(replies.map(({ status }) => status)).toEqual([200, 200, 200]);
    expect((await countGrants()) - before).toBe(1);
  }, 15_000);

  test.each([
    ['ahead', 2],
    ['behind', -2],
  ])('is told by the provider’s clock when the phone’s is hours %s', async (_case, hours) => {
    // Two hours ahead makes the measured difference about -7200 s, which cancels the shift when
    // isExpired adds it.
    let shift = hours * 3_600_000;
    Date.now = () => now() + shift;
    await enter('noe');
    const { accessToken } = await getCredentials();
    expect((await getFreshCredentials()).accessToken).toBe(accessToken);
    // The phone's clock moves on by 3601 s while the measured difference stays, so the token is
    // now past its hour.
    shift += 3_601_000;
    expect((await getFreshCredentials()).accessToken).not.toBe(accessToken);
  });

  test('whose replacement is refused leaves the next request free to try again', async () => {
    await enterWithExpiredToken('noe');
    const stored = await getCredentials();
    await app.sandbox.fail({ path: '/auth0/oauth/token', status: 503, once: true });
    await expect(getFreshCredentials()).rejects.toThrow();
    // The refusal is thrown before anything is written, so the old refresh token is still there
    // for the next try.
    expect(await getCredentials()).toEqual(stored);
    const startedAt = Date.now();
    expect((await getFreshCredentials()).accessToken).not.toBe(stored.accessToken);
    // Were isRefreshing still set, this call would first wait 3000 ms.
    expect(Date.now() - startedAt).toBeLessThan(1000);
  });

  test('of a former user does not come back over the new one', async () => {
    await enterWithExpiredToken('noe');
    await app.sandbox.fail({ path: '/auth0/oauth/token', delay: 1000, once: true });
    const late = getFreshCredentials();
    // Attached before the wait below, so that the rejection already has a handler when it comes.
    const outcome = expect(late).rejects.toThrow('Another sign-in has taken over');
    // Camille may sign in only once the late refresh has reached the provider; otherwise it might
    // start with her credentials and have nothing to be refused for.
    while ((await countGrants()) < 2) await app.sandbox.requests();
    await enter('camille');
    await outcome;
    const { user } = app.getState();
    expect(user.authenticatedUser?.email).toBe('camille@mail.example');
    // The middle part of the token is its payload, which tells whose credentials ended up in the
    // store.
    const payload = (await getCredentials()).accessToken.split('.')[1];
    expect(Buffer.from(payload, 'base64url').toString()).toContain('user-camille');
  }, 15_000);

  test('is replaced although the provider keeps the refresh token it gave', async () => {
    await enterWithExpiredToken('noe');
    const { refreshToken } = await getCredentials();
    await app.sandbox.act('switch-rotation');
    // The reply brings no new refresh token here. Without the fallback to the old one, the store
    // would lose it and the next refresh would fail.
    expect(await getFreshCredentials()).toMatchObject({ refreshToken });
    expect(await getCredentials()).toMatchObject({ refreshToken });
  });
});
