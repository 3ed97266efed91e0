/*
 * Follows SMS codes from the request to the registered number, with a sandbox that plays the
 * identity provider, the back end and the receiver of the messages. `ask` starts a challenge,
 * `readSms` fetches its code, and a test then confirms or validates with both. Along the way the
 * helpers collect every token and code, and the last test searches the reports of the whole run
 * for them.
 */
import { UserApi } from '@/business/user/UserApi';
import {
  askToValidatePhoneNumber,
  confirmPhoneNumber,
  signIn,
  signOut,
  startSmsMfa,
  validateMfaCode,
} from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import type { MfaChallenge } from '@/business/user/userTypes';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

const TYPED = '+33639981234';

let app: Application;
const reports = collectReports();
/** All that the provider and the user told each other in secret. */
const secrets = [PASSWORD];
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());

/**
 * Keeps the reports, unlike the sandbox, because the last test needs them all.
 */
async function enter(name: string) {
  await app.run(signOut());
  await app.sandbox.reset();
  await app.run(signIn({ username: `${name}@mail.example`, password: PASSWORD }));
}

/** The last SMS, as its receiver reads it. */
async function readSms(): Promise<{ to: string; code: string }> {
  // The newest message comes first. Without six digits in its text the match is null and the test
  // fails here.
  const [{ to, text }] = await app.sandbox.state('messages');
  const code = text.match(/\d{6}/)[0];
  secrets.push(code);
  return { to, code };
}

/**
 * The token and the code of the challenge count as secrets from the moment they exist.
 */
async function ask(): Promise<Required<MfaChallenge>> {
  const challenge = await app.run<Required<MfaChallenge>>(startSmsMfa({ phoneNumber: TYPED }));
  secrets.push(challenge.mfaToken, challenge.oobCode);
  return challenge;
}

test('a new number gets a code, and is the user’s once the code is typed', async () => {
  await enter('jade');
  // Jade has no registered number, so this action has nowhere to send a code.
  await expect(app.run(askToValidatePhoneNumber())).rejects.toThrow('Missing SMS as Authenticator Channel');
  const challenge = await ask();
  expect(challenge.phoneNumber).toBe(TYPED);
  const { to, code } = await readSms();
  expect(to).toBe(TYPED);
  const { user } = await app.run<{ user: object }>(confirmPhoneNumber({ ...challenge, codeConfirm: code }));
  expect(user).toMatchObject({ phoneNumber: TYPED });
  expect(selectAuthenticatedUser(app.getState())).toEqual(user);
  // From now on the number is registered.
  expect(await app.run(askToValidatePhoneNumber())).toMatchObject({ oobCode: expect.any(String) });
});

test('the code of a user with a registered number goes there, whatever was typed', async () => {
  await enter('karim');
  const { mfaToken, oobCode } = await ask();
  const { to, code } = await readSms();
  expect(to).toBe('+33639980099');
  // Must differ from the real code, even in the rare case that this one is 000000.
  const wrongCode = { mfaToken, oobCode, codeConfirm: code === '000000' ? '000001' : '000000' };
  await expect(app.run(validateMfaCode(wrongCode))).rejects.toMatchObject({
    response: { status: 403, data: { error: 'invalid_grant' } },
  });
  const reply = await app.run<{ access_token: string }>(
    validateMfaCode({ mfaToken, oobCode, codeConfirm: code }),
  );
  expect(reply.access_token).toMatch(/^eyJ/);
});

test.each([
  ['can’t be read again', () => app.sandbox.fail({ path: '/auth0/userinfo', status: 500 })],
  [
    'doesn’t have it yet',
    async () => {
      // Read before the number is confirmed, so it lacks the number. Handing it out once imitates
      // a provider that lags behind; later calls reach the real method again.
      const record = await UserApi.getUser();
      jest.spyOn(UserApi, 'getUser').mockResolvedValueOnce(record);
    },
  ],
])('a number that is recorded counts, though the user’s record %s', async (_case, prepare) => {
  await enter('jade');
  const challenge = await ask();
  const { code } = await readSms();
  await prepare();
  const { user } = await app.run<{ user: object }>(confirmPhoneNumber({ ...challenge, codeConfirm: code }));
  expect(user).toMatchObject({ email: 'jade@mail.example', phoneNumber: TYPED });
  expect(selectAuthenticatedUser(app.getState())).toEqual(user);
});

test('a number that the back end refuses changes nothing', async () => {
  await enter('jade');
  const challenge = await ask();
  const { code } = await readSms();
  await app.sandbox.fail({ path: '/corporate/phone', status: 409, code: 'phone_taken' });
  // Marks where the log stands, so that only the requests of the confirmation are compared: the
  // code is exchanged first, then the number is refused, and nothing follows.
  const before = (await app.sandbox.requests()).length;
  await expect(app.run(confirmPhoneNumber({ ...challenge, codeConfirm: code }))).rejects.toThrow(
    'phone_taken',
  );
  const after = (await app.sandbox.requests()).slice(before).map(({ path }) => path);
  expect(after).toEqual(['/auth0/oauth/token', '/corporate/phone']);
  expect(selectAuthenticatedUser(app.getState())?.phoneNumber).toBeUndefined();
});

// Has to stay last, as it judges what the tests above have reported. The check for `Auth0
// Exception` proves that there was something to search.
test('no report of all this holds a secret', () => {
  const text = reports.join('\n');
  expect(text).toContain('Auth0 Exception');
  expect(secrets.filter((secret) => text.includes(secret))).toEqual([]);
  expect(text).not.toMatch(/eyJ|refresh-/);
});
