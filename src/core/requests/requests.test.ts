/*
 * Runs `ApiClient` against real local HTTP servers and checks what its callers, the user and the
 * reports get to see. The first group talks to the sandbox, which is told before each request how
 * to fail. The second talks to a bare server that gives a preset answer and keeps the headers of
 * the last request. Hosts and credentials are set in shared module state, so each group sets its
 * own before it asks. The test of the reports reads what earlier tests of its group have caused,
 * so it has to run after them.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';
import axios from 'axios';
import { Platform } from 'react-native';
import { getErrorText } from '@/core/errors/getErrorText';
import { ApiClient } from '@/core/requests/ApiClient';
import type { ApiError } from '@/core/requests/ApiError';
import { setCredentialsSource } from '@/core/requests/credentialsSource';
import { addTimeoutInterceptors } from '@/core/requests/interceptors';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { SETTINGS } from '@/settings';
import { collectReports } from '@/testing/collectReports';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { editionSettings } from '../../../scripts/editions';

/**
 * The text for whatever isn't a refusal. A 503 gets it too, although its reply carries a code,
 * while a 409 is told by its code.
 */
const UNKNOWN = /^Une erreur est apparue, veuillez réessayer/;

describe('a request that fails', () => {
  let sandbox: Sandbox;
  const reports = collectReports();
  beforeAll(async () => {
    sandbox = await startSandbox();
    // The hosts are written into the existing object, because `isServiceAddress` reads them from
    // it at each request. The sandbox's address is known only once it has started.
    Object.assign(SETTINGS, editionSettings('zelto', sandbox.url));
    const accessToken = await sandbox.token('camille@mail.example');
    setCredentialsSource(async () => ({ accessToken }));
  });
  afterAll(() => sandbox.stop());
  afterEach(() => sandbox.stopFailing());

  // The limit of 300 ms ends the case in which the sandbox never answers.
  const request = () => ApiClient.get(`${getApiServiceUrl(ServiceName.TOOLS)}/countries`, { timeout: 300 });

  test.each([
    [
      'a refusal',
      { status: 409, code: 'document_number_already_taken' },
      { name: /^\[API\/409\] - get\/http.*\/tools\/countries$/, message: 'document_number_already_taken' },
      /^Le numéro de facture est déjà utilisé/,
    ],
    ['a fault', { status: 503, code: 'closed' }, { name: /^\[API\/503\] - get/, message: 'closed' }, UNKNOWN],
    ['no answer in time', { never: true }, { name: /^TimeoutError$/, message: 'timeout' }, UNKNOWN],
    ['nonsense', { nonsense: true }, { name: /^Error$/, message: 'the reply is no readable JSON' }, UNKNOWN],
    ['a lost connection', { lost: true }, { name: /^NetworkError$/, message: 'socket hang up' }, UNKNOWN],
  ])('%s', async (_case, failure, { name, message }, text) => {
    await sandbox.fail({ path: '/tools/countries', ...failure });
    const error = await request().catch((caught) => caught);
    expect(error).toBeInstanceOf(Error);
    expect(error.name).toMatch(name);
    expect(error.message).toBe(message);
    expect(getErrorText(error)).toMatch(text);
    // At unlimited depth and with hidden properties, this also prints a request or a cause hanging
    // on the error, where a token could travel along unnoticed.
    expect(inspect(error, { depth: null, showHidden: true })).not.toContain('eyJ');
  });

  test('has its answer from a public network, whose sign-in page is no record', async () => {
    // With this host the address `${sandbox.url}/` counts as a service's, since a slash follows
    // the base. Only then is a text answer to a GET taken for a foreign page; from any other
    // address it would reach the caller.
    const host = jest.replaceProperty(SETTINGS, 'CONFIG_API_HOST', sandbox.url);
    await expect(ApiClient.get(`${sandbox.url}/`)).rejects.toThrow('the reply is no readable JSON');
    host.restore();
  });

  test('tells its status only when it is a refusal, and is quiet about a record that may be missing', async () => {
    const failWith = async (status: number, code: string): Promise<ApiError> => {
      await sandbox.fail({ path: '/tools/countries', status, code });
      return request().catch((caught) => caught);
    };
    // A service's redirect is treated like a fault: the name shows 307, but `status()` stays
    // undefined. `isRefusal` then falls back to 500, so an order that ends this way is looked up
    // and not taken as refused.
    for (const status of [307, 500]) {
      const error = await failWith(status, 'closed');
      expect([error.name, error.status()]).toEqual([expect.stringContaining(`[API/${status}]`), undefined]);
    }
    // Earlier tests have left reports in the same list, so only its growth counts.
    const before = reports.length;
    expect((await failWith(404, 'tdae_urssaf_mandate_not_found')).is404()).toBe(true);
    expect(reports).toHaveLength(before);
  });

  test('is told by its code, or else in the words of the server', () => {
    const message = 'Le compte est clos.';
    const refusal = (code?: string) => ({ message, rawData: { message, error: { message: code } } });
    expect(getErrorText(refusal('wrong_email_format'))).toMatch(/^L'adresse e-mail saisie/);
    expect(getErrorText(refusal('unheard_of'))).toBe(message);
  });

  test('takes too long on Android while it still waits for credentials', async () => {
    const platform = jest.replaceProperty(Platform, 'OS', 'android');
    // The one that phones have, which keeps no reason.
    const { AbortController: OfPhones } = require('abort-controller');
    // The interceptor looks up the global at each request, so the replacement takes effect there.
    // As its signal has no reason, the timeout can only be recognised by the signal's place in
    // `late`.
    const abortController = jest
      .spyOn(globalThis, 'AbortController')
      .mockImplementation(() => new OfPhones());
    const client = axios.create({ timeout: 50 });
    client.interceptors.request.use(async (config) => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      return config;
    });
    // Axios runs request interceptors in reverse order, the last added first. Added before the
    // waiting one, the timer would start only after the 100 ms.
    addTimeoutInterceptors(client);
    await expect(client.get(sandbox.url)).rejects.toThrow('timeout');
    platform.restore();
    abortController.mockRestore();
  });

  test('lets no token out with its report', async () => {
    // Makes sure that there is something to search: with an empty list the next check would pass
    // without proving a thing. The entry comes from the 503 case above.
    expect(reports.join()).toContain('[API/503]');
    expect(reports.join()).not.toMatch(/eyJ|Bearer/);
  });
});

describe('a service', () => {
  let received: IncomingHttpHeaders = {};
  let answer = { type: 'text/plain', body: '' };
  // Reads `answer` at each request, so a test sets it before it asks.
  const server = createServer((request, reply) => {
    received = request.headers;
    reply.setHeader('content-type', answer.type).end(answer.body);
  });
  let address: string;
  beforeAll(async () => {
    // Port 0 lets the system pick a free one, which `address()` tells only once the server
    // listens.
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
    SETTINGS.TOOLS_API_HOST = `${address}/tools`;
  });
  afterAll(() => server.close());
  afterEach(() => {
    // A page left over from the orders would make the GETs of the next test fail. An empty body
    // passes, as `isPage` stops at it.
    answer = { type: 'text/plain', body: '' };
  });

  // An empty body is a success whatever its type. "Maintenance" fails by its type alone, and the
  // last row by its "<" after the line break, though its type says nothing of HTML.
  test.each([
    ['text/plain', '', true],
    ['text/plain', 'OK', true],
    ['text/html; charset=utf-8', '', true],
    ['text/html; charset=utf-8', 'Maintenance', false],
    ['application/octet-stream', '\n<!doctype html>', false],
  ])('has carried out an order when it answers with %s "%s": %s', async (type, body, isDone) => {
    answer = { type, body };
    for (const method of ['post', 'put', 'patch', 'delete'] as const) {
      const order = ApiClient[method](`${address}/tools/orders`).then(
        ({ data }) => data,
        () => 'failed',
      );
      // Whoever expects a record sees that there is none.
      expect(await order).toBe(isDone ? null : 'failed');
    }
  });

  // The base ends in "/tools". In "/tools-of-others" it is followed by "-", which is none of the
  // allowed characters, and "/elsewhere/tools" doesn't start with it.
  test.each([
    ['/tools', 'Bearer stored'],
    ['/tools/countries', 'Bearer stored'],
    ['/tools?page=1', 'Bearer stored'],
    ['/tools-of-others/countries', undefined],
    ['/elsewhere/tools/countries', undefined],
  ])('alone gets the token: %s', async (path, authorization) => {
    setCredentialsSource(async () => ({ accessToken: 'stored' }));
    await ApiClient.get(address + path, { headers: { 'X-Own': 'yes' } });
    expect(received.authorization).toBe(authorization);
    // A signed request carries no header of its caller.
    expect(received['x-own']).toBe(authorization ? undefined : 'yes');
  });

  // With credentials the forced value wins over "Bearer stored" in the new headers. Without them
  // the caller's own headers stay in use, so `forceAuthorization` must already have been taken out
  // of them.
  test.each([
    ['with credentials', async () => ({ accessToken: 'stored' })],
    ['without', () => Promise.reject(new Error('none'))],
  ])('gets a forced token, %s', async (_case, source) => {
    setCredentialsSource(source);
    await ApiClient.patch(`${address}/tools/phone`, {}, { headers: { forceAuthorization: 'Bearer forced' } });
    expect(received.authorization).toBe('Bearer forced');
    expect(received).not.toHaveProperty('forceauthorization');
  });
});
