/** @jest-environment node */
import type { FastifyRequest } from 'fastify';
import { editionSettings } from '../scripts/editions';
import { approvalStatus, openApproval } from './approvals';
import { date, file, listOf, number, numberInText, oneOf, optional, record, text } from './checks';
import { findAction } from './controls';
import { sendMessage } from './messages';
import { findUser, PASSWORD } from './personas';
import { sendRequest } from './sendRequest';
import { createServer } from './server';
import type { Service } from './service';
import { describeDocument, type InvoiceDocument } from './services/invoice/invoiceWorld';
import { type Sandbox, startSandbox } from './startSandbox';
import { issueToken } from './tokens';

// One server serves all these tests, and the reset before each drops the failures and changes that
// an earlier one left behind. The token is fetched only once, so it has to stay valid across
// resets.
describe('a running sandbox', () => {
  let sandbox: Sandbox;
  let authorization: string;
  beforeAll(async () => {
    sandbox = await startSandbox();
    authorization = `Bearer ${await sandbox.token('camille@mail.example')}`;
  });
  afterAll(() => sandbox.stop());
  beforeEach(() => sandbox.reset());

  // The Origin header makes the call look as if a browser page had sent it. The signal lets a test
  // give up on a reply that never comes.
  const getCountries = (signal?: AbortSignal) =>
    sendRequest('GET', `${sandbox.url}/tools/countries`, {
      signal,
      headers: { Origin: 'http://app.example', authorization },
    });

  test('lets a page of any origin read every answer, failures included', async () => {
    await sandbox.fail({ path: '/tools/*', status: 503, code: 'closed' });
    const failure = await getCountries();
    expect(failure.headers['access-control-allow-origin']).toBe('http://app.example');
    expect(failure.status).toBe(503);
    // The error has no details, and JSON leaves out undefined fields, so only two remain in the
    // text.
    expect(JSON.parse(failure.text)).toEqual({ error: { message: 'closed', statusCode: 503 } });

    // The cors plugin answers a preflight itself. With no list of allowed headers in its settings
    // it repeats the ones asked for, which is why a made-up name comes back.
    const preflight = await sendRequest('OPTIONS', `${sandbox.url}/tools/countries`, {
      headers: {
        Origin: 'http://app.example',
        'Access-Control-Request-Method': 'PATCH',
        'Access-Control-Request-Headers': 'x-anything',
      },
    });
    expect(preflight.status).toBe(204);
    expect(preflight.headers['access-control-allow-headers']).toBe('x-anything');
    expect(preflight.headers['access-control-allow-methods']).toContain('PATCH');
  });

  // The flag tells whether the edition offers financing beside credit: only ombrel does.
  test.each([
    ['zelto', false],
    ['keldra', false],
    ['ombrel', true],
  ])('offers in %s what the bank has', async (edition, hasAgencies) => {
    // The client id is all that differs between the rows. The password grant hands it to
    // issueToken, so the access token tells the offers call which edition is asking. No
    // authorization header goes along, because this address refuses one.
    const grant = await sendRequest('POST', `${sandbox.url}/auth0/oauth/token`, {
      body: {
        grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
        client_id: editionSettings(edition, sandbox.url).AUTH0_CLIENTID,
        username: 'camille@mail.example',
        password: PASSWORD,
        realm: 'customers',
        audience: 'https://api.sandbox.example',
        scope: 'openid',
      },
    });
    const offer = await sendRequest('GET', `${sandbox.url}/corporate/corporates/corporate-camille/offers`, {
      headers: { authorization: `Bearer ${JSON.parse(grant.text).access_token}` },
    });
    // Searching the raw text spares the test from knowing how deep the offers are nested.
    expect(offer.text).toContain('"id":"credit"');
    expect(offer.text.includes('"id":"financing"')).toBe(hasAgencies);
  });

  // The street line is left out, as each move adds its own to show which change arrived.
  const ADDRESS = {
    firstName: 'Camille',
    lastName: 'Arnaud',
    zipCode: '29000',
    city: 'Quimper',
    country: 'FRANCE',
  };

  // A client that sees a failure cannot conclude that nothing happened. Each round therefore
  // spoils the reply to a change and then looks whether the change was made all the same.
  test('carries a call out, and spoils its reply in each way', async () => {
    const path = '/corporate/corporates/corporate-camille';
    const move = (line1: string, signal?: AbortSignal) =>
      sendRequest('PATCH', `${sandbox.url}${path}`, {
        signal,
        headers: { authorization },
        body: { deliveryAddress: { ...ADDRESS, line1 } },
      });
    // Reads the stored company directly, since the spoiled reply cannot tell what became of the
    // change.
    const readStreet = async () =>
      (await sandbox.state('companies'))['corporate-camille'].record.deliveryAddress?.line1;
    // With "once" each spoiling is used up by a single move, so the next round starts with an
    // unspoiled path.
    const spoil = (how: object) => sandbox.fail({ path, carriedOut: true, once: true, ...how });

    await spoil({ status: 503 });
    expect((await move('un')).status).toBe(503);
    expect(await readStreet()).toBe('un');
    await spoil({ lost: true });
    await expect(move('deux')).rejects.toThrow();
    expect(await readStreet()).toBe('deux');
    // No reply will ever end this call, so the signal gives up after 300 ms. By then the change
    // must be stored.
    await spoil({ never: true });
    await expect(move('trois', AbortSignal.timeout(300))).rejects.toThrow('aborted');
    expect(await readStreet()).toBe('trois');
  });

  test('breaks a reply in the way asked for, once', async () => {
    // Stays unused, because getCountries sends GET: a rule that names a method leaves the others
    // alone.
    await sandbox.fail({ method: 'POST', path: '/tools/countries', status: 500 });
    await sandbox.fail({ path: '/tools/countries', nonsense: true, once: true });
    const { text: nonsense } = await getCountries();
    expect(() => JSON.parse(nonsense)).toThrow(SyntaxError);
    // Here the star stands for "tools", in the middle of the path; the next rule's lone star
    // covers the whole path.
    await sandbox.fail({ path: '/*/countries', lost: true, once: true });
    await expect(getCountries()).rejects.toThrow('socket hang up');
    await sandbox.fail({ path: '*', never: true, once: true });
    await expect(getCountries(AbortSignal.timeout(200))).rejects.toThrow('aborted');
    // Only the first of the two calls below waits. Both succeed, so the difference shows in their
    // durations alone.
    await sandbox.fail({ path: '/tools/countries', delay: 150, once: true });
    expect((await getCountries()).status).toBe(200);
    expect((await getCountries()).status).toBe(200);

    // The log is oldest first and holds the five calls of getCountries: nonsense, lost, never
    // answered, late, normal. The limit is 149 and not 150, because times are kept in whole
    // milliseconds and a wait of 150 can measure as 149.
    const [, , , late, normal] = await sandbox.requests();
    expect(late.duration).toBeGreaterThanOrEqual(149);
    expect(normal.duration).toBeLessThan(149);
  });

  test('holds a request back also when it comes after the word to let it go', async () => {
    await sandbox.fail({ path: '/tools/countries', status: 500, held: true });
    // The promise is kept and awaited only after the request, so that the word to let go is
    // already out when the request comes. The rule is then used up, and the second call succeeds.
    const isLetGo = sandbox.letGo();
    expect((await getCountries()).status).toBe(500);
    await isLetGo;
    expect((await getCountries()).status).toBe(200);
  });

  // Parts of the world are filled when first read. The documents must come out the same whether or
  // not the customers were changed before that.
  test('seeds a part that is first read after a change to another as if nothing had happened', async () => {
    const readCustomers = async () =>
      (await sandbox.state('documents')).map(({ customer }: { customer: { id: string } }) => customer.id);
    const seeded = await readCustomers();
    // Throws away the documents just read, so that the POST below happens before they are seeded
    // again.
    await sandbox.reset();
    const { status } = await sendRequest('POST', `${sandbox.url}/invoice/customers`, {
      headers: { authorization },
      body: { name: 'Atelier Neuf' },
    });
    // Had the POST failed, nothing would have changed and the comparison below would prove
    // nothing.
    expect(status).toBe(200);
    expect(await readCustomers()).toEqual(seeded);
  });
});

describe('a service', () => {
  const received: unknown[] = [];
  // FIELDS is declared further down, which works because this function runs only once beforeAll
  // has created the server.
  const addCalls = (service: Service) => {
    service.post(
      '/companies/:corporateId',
      { query: { page: optional(numberInText) }, body: FIELDS },
      (call) => {
        // Gives nothing back, so the service replies with an empty record.
        received.push({ params: call.params, query: call.query, body: call.body, user: call.user.id });
      },
    );
    // The bytes are turned into text, as JSON would write a Buffer as a list of numbers.
    service.post('/upload', { body: { file } }, ({ body }) => ({
      ...body.file,
      bytes: body.file.bytes.toString(),
    }));
    service.get('/outside', { token: 'refused' }, () => ({}));
  };
  const FIELDS = {
    name: text,
    kind: oneOf('A', 'B'),
    lines: listOf(record({ amount: number })),
    since: optional(date),
  };
  // Valid as it stands, with the optional "since" left out. Each refused case spoils one thing in
  // it or in the address.
  const BODY = { name: 'Léa', kind: 'A', lines: [{ amount: 1 }] };
  const OWN = '/test/companies/corporate-camille';

  let server: Awaited<ReturnType<typeof createServer>>;
  let address: string;
  beforeAll(async () => {
    server = await createServer([['/test', addCalls]]);
    // Port 0 lets the system pick a free one, and listening also loads the mounted service.
    address = await server.listen({ port: 0 });
  });
  afterAll(() => server.close());

  // A body makes it a POST, even an empty record; without one it is a GET. The given headers come
  // last, so a test can replace the user's token.
  async function call(path: string, body?: unknown, headers: Record<string, string> = {}) {
    const authorization = `Bearer ${issueToken(findUser('camille@mail.example'))}`;
    const reply = await sendRequest(body ? 'POST' : 'GET', address + path, {
      headers: { authorization, ...headers },
      body,
    });
    return { status: reply.status, body: JSON.parse(reply.text) };
  }

  test('gets what it declares, typed', async () => {
    expect(await call(`${OWN}?page=2`, BODY)).toEqual({ status: 200, body: {} });
    // Exactly one call has been received, with the page turned from the text "2" into a number.
    // The refused calls never reach the answer and so add nothing here.
    expect(received).toEqual([
      { params: { corporateId: 'corporate-camille' }, query: { page: 2 }, body: BODY, user: 'user-camille' },
    ]);
  });

  // JSON drops the undefined name, so that field is truly missing, while null is sent and counts
  // as a wrong type even for an optional field. The last column is the path to the offending
  // field, such as lines[0].amount; cases that concern no field have none.
  test.each([
    ['a missing field', OWN, { ...BODY, name: undefined }, 400, 'required', 'name'],
    ['a wrong type', OWN, { ...BODY, name: 3 }, 400, 'wrong_type', 'name'],
    ['null', OWN, { ...BODY, since: null }, 400, 'wrong_type', 'since'],
    ['a value outside the list', OWN, { ...BODY, kind: 'C' }, 400, 'wrong_type', 'kind'],
    ['a date that is none', OWN, { ...BODY, since: '2024-13-01' }, 400, 'wrong_type', 'since'],
    [
      'a wrong field inside',
      OWN,
      { ...BODY, lines: [{ amount: '1' }] },
      400,
      'wrong_type',
      'lines[0].amount',
    ],
    ['an unknown field', OWN, { ...BODY, other: 1 }, 400, 'unknown_field', 'other'],
    ['an unknown part of the query', `${OWN}?size=2`, BODY, 400, 'unknown_field', 'size'],
    ['a text for a number in the query', `${OWN}?page=two`, BODY, 400, 'wrong_type', 'page'],
    ["somebody else's company", '/test/companies/corporate-other', BODY, 403, 'forbidden', undefined],
    ['a token sent outside', '/test/outside', undefined, 400, 'unexpected_token', undefined],
  ])('refuses %s', async (_case, url, payload, status, message, details) => {
    expect(await call(url, payload)).toEqual({
      status,
      body: { error: { message, statusCode: status, details } },
    });
  });

  test('refuses an unknown token before it looks at anything else', async () => {
    // The empty body lacks required fields and would give 400 if it were checked first, so 401
    // proves the order.
    const { status, body } = await call(OWN, {}, { authorization: 'Bearer nobody' });
    expect(status).toBe(401);
    expect(body).toEqual({ error: { message: 'unauthorized', statusCode: 401 } });
  });

  test('receives files up to 10 MB', async () => {
    // The form is written by hand: "x" is the boundary named in the header, and the line ends must
    // be \r\n for it to be parsed.
    const upload = (content: string) =>
      call(
        '/test/upload',
        `--x\r\nContent-Disposition: form-data; name="file"; filename="reçu.txt"\r\nContent-Type: text/plain\r\n\r\n${content}\r\n--x--\r\n`,
        { 'content-type': 'multipart/form-data; boundary=x' },
      );
    expect((await upload('Merci')).body).toEqual({ name: 'reçu.txt', type: 'text/plain', bytes: 'Merci' });
    // One byte more than the limit on a file.
    expect((await upload('x'.repeat(10 * 1024 * 1024 + 1))).status).toBe(413);
  });
});

test('the control page shows what was sent and what waits, and its buttons answer', async () => {
  // Creating a server resets the world, so the message and the approval must be added after it.
  const server = await createServer();
  const address = await server.listen({ port: 0 });
  const readPage = async () => (await sendRequest('GET', address)).text;
  sendMessage('SMS', '+33612345678', 'Code <123456>');
  const approval = openApproval('user-camille', { type: 'paymentRequest', amount: '12.50' });
  // The angle brackets arrive as character references, so a message cannot add markup to the page.
  expect(await readPage()).toContain('Code &#60;123456&#62;');
  expect(await readPage()).toContain('paymentRequest, 12.50');
  const actions = [...(await readPage()).matchAll(/"\/control\/actions\/([^"]+)"/g)].map(([, name]) => name);
  // Collects the names that no action answers to; comparing with an empty list makes a failure
  // print them.
  expect(actions.filter((name) => !findAction(name))).toEqual([]);

  // Sends what a browser sends when the button's form is submitted.
  const press = () =>
    sendRequest('POST', `${address}/control/actions/approve`, {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `id=${approval.id}`,
    });
  // sendRequest follows no redirects, so the way back to the page can be read from the header.
  expect((await press()).headers.location).toBe('/');
  expect(approvalStatus(approval)).toBe('VALIDATED');
  expect(await readPage()).not.toContain('paymentRequest, 12.50');
  // The approval no longer waits, so a second press is a conflict.
  expect((await press()).status).toBe(409);
  await server.close();
});

test('an invoice is late once the day on which it is due is over', () => {
  const dueToday = { status: 'SENT', dueDate: '2027-01-02T12:00:00.000Z', items: [] };
  const isLateAt = (now: string) => {
    // Sets the clock that describeDocument goes by; the real one must be restored at the end.
    jest.useFakeTimers({ now: new Date(now) });
    return describeDocument({} as FastifyRequest, dueToday as unknown as InvoiceDocument).isLate;
  };
  // Six hours past the due moment, but still the same day.
  expect(isLateAt('2027-01-02T18:00:00Z')).toBe(false);
  expect(isLateAt('2027-01-03T08:00:00Z')).toBe(true);
  jest.useRealTimers();
});
