/*
 * Runs the turnover declaration through the whole application against a sandbox server. Actions
 * are dispatched with app.run, and the tests then compare the store, the alerts, the collected
 * reports and the requests or state that the sandbox recorded. Before each test the sandbox is
 * reset and the same customer signed in with company, accounts and transactions loaded, and after
 * it the sign-out clears the session. Many cases make a chosen request fail, come late or lose
 * part of its reply, to show what the application keeps then.
 */
import { waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import {
  fetchTransactions,
  updateCreditTransactionIsTurnover,
  updateCreditTransactionTurnoverType,
} from '@/business/bank/transactions/transactionsActions';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { TdaeMemoryStorage } from '@/business/tdae/TdaeMemoryStorage';
import {
  awaitTdaeSaves,
  deleteTdaeMandate,
  fetchCorporateTdaeInfo,
  fetchCorporateTdaeMandates,
  fetchCorporateTdaeRecords,
  fetchCorporateTdaeVerifyInfo,
  fetchTdaeEstimate,
  fetchTdaeNotCategorizedTransactionsInitialization,
  fetchTdaeTurnoverEstimate,
  patchTdaeRecord,
  postTdaeDeclare,
  postTdaeExternalIban,
  postTdaeInternalIban,
  postTdaeMandate,
  postTdaePay,
} from '@/business/tdae/tdaeActions';
import { mapTurnoverTypes, NO_TURNOVER, tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import {
  selectCategorizedTransactionsList,
  selectInProgressRecords,
  selectNotCategorizedTransactionsList,
  selectTdaeCorporateInfoStatus,
  selectTdaeRecords,
  selectTdaeUnCategorizedTransactionsStatus,
} from '@/business/tdae/tdaeSelectors';
import { startTdaePeriod } from '@/business/tdae/tdaeSlice';
import type { TdaeMandate, TdaeRecord, TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { signIn, signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

/**
 * Has to equal the 60 in the mock below. Jest lifts jest.mock above the other code, so its factory
 * can't use this constant, and the number is written twice.
 */
const POLL_DELAY = 60;
jest.mock('@/business/tdae/tdaeConstants', () => ({
  ...jest.requireActual('@/business/tdae/tdaeConstants'),
  TDAE_JOB_POLL_DELAY_MS: 60,
}));

const accountId = 'account-10000004';
const aggregatedId = 'account-thomas-atelier';
const corporateId = 'corporate-thomas';

let app: Application;
/**
 * This one array is filled during all tests, which is why it is emptied in place before each
 * instead of being replaced.
 */
const reports = collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// The order matters: the sandbox is reset before anyone signs in, and the reports are emptied
// last, so that those made while loading don't count in a test.
beforeEach(async () => {
  await app.sandbox.reset();
  await app.signIn('thomas@mail.example');
  await app.run(fetchUserCorporate());
  await app.run(fetchAccounts());
  await app.run(fetchTransactions({ accountId }));
  reports.splice(0);
});
afterEach(() => {
  app.store.dispatch(signOut());
});

const set = (choice: Record<string, string>) =>
  app.sandbox.act('set-declaration', { corporateId, ...choice });
/**
 * Reads the store afresh at each call, because a record held from before an action would still
 * show its former status.
 */
const readRecord = () => selectInProgressRecords(app.getState()).at(-1)!;
const readAlert = () => {
  const { title, message } = selectAlert(app.getState());
  return [title, message];
};
/**
 * Compares the end of the path only, so an empty string matches each request made since the reset.
 */
const readRequests = async (end: string) =>
  (await app.sandbox.requests()).filter(({ path }) => path.endsWith(end));
/**
 * Takes the sort key of the current record, so the records have to be loaded before a search is
 * created.
 */
const search = (id = accountId) =>
  fetchTdaeNotCategorizedTransactionsInitialization({
    accountId: id,
    recordSortKey: readRecord().sortKey,
  });
const readJob = (id = accountId) => app.getState().tdae.notCategorizedTransactions[id];

/** Lets us declare, and loads the records. */
async function authorize() {
  // Changes the standing in the sandbox directly, so the tests that use this start without a
  // request for a mandate.
  await set({ status: 'Accepted' });
  await app.run(fetchCorporateTdaeRecords());
}

test('a period is declared and paid, from the check of the company to the debit', async () => {
  // A company that never asked for a mandate has no information yet. That resolves with null and
  // is not reported as an error.
  expect(await app.run(fetchCorporateTdaeInfo())).toBeNull();
  expect(reports.join()).not.toContain('corporate_tdae_information_not_found');
  expect(await app.run(fetchCorporateTdaeVerifyInfo())).toEqual({ eligibility: 'Eligible' });
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted', periodicity: 'Quarterly' });
  expect(selectTdaeCorporateInfoStatus(app.getState())).toBe('Accepted');
  expect(readRecord()).toMatchObject({ status: 'NotDeclared', state: 'InProgress' });

  // The credits of a quarter, of which the application holds the last ones only.
  const before = selectTransactionStateByAccountId(app.getState(), { accountId })!;
  await app.run(search());
  const after = selectTransactionStateByAccountId(app.getState(), { accountId })!;
  const credits = readJob()!.data;
  // The search adds its credits to the transactions already held: each credit is there, no id
  // twice, and the former objects are the very same ones. The page token must stay as it was, or
  // the list would later go on loading from the wrong place.
  const heldIds = after.data.map(({ id }) => id);
  expect(heldIds).toEqual(expect.arrayContaining(credits.map(({ id }) => id)));
  expect(heldIds).toHaveLength(new Set(heldIds).size);
  expect(after.data.length).toBeGreaterThan(before.data.length);
  expect(before.data.every((transaction) => after.data.includes(transaction))).toBe(true);
  expect(after.data.every((transaction) => transaction.accountId === accountId)).toBe(true);
  expect(after.nextPageToken).toBe(before.nextPageToken);

  const selectWaiting = selectNotCategorizedTransactionsList(accountId);
  // The credits from the selector get their accountId here, as the update actions are given it
  // along with the credit.
  const [sale, ...others] = selectWaiting(app.getState()).map((credit) => ({ ...credit, accountId }));
  await app.run(updateCreditTransactionTurnoverType(sale, 'Sale'));
  // The first credit becomes a sale and the others are excluded from the turnover, which leaves
  // nothing waiting for an answer.
  for (const credit of others) await app.run(updateCreditTransactionIsTurnover(credit, false));
  expect(selectWaiting(app.getState())).toEqual([]);
  expect(selectCategorizedTransactionsList(accountId)(app.getState())).toContainEqual(
    expect.objectContaining({ id: sale.id, turnoverType: 'Sale' }),
  );

  const former = app.getState().tdae.turnoverEstimates[accountId]!;
  const { sortKey } = readRecord();
  const estimate = await app.run<TdaeTurnoverSet>(fetchTdaeTurnoverEstimate({ sortKey, accountId }));
  // Only the credit marked as a sale may raise the amount: the new figure is the former one plus
  // sale.amount, and the excluded ones add nothing.
  expect(estimate.turnoverSale.ht).toBeCloseTo(former.turnoverSale.ht + sale.amount);
  expect(app.getState().tdae.turnoverEstimates[accountId]).toEqual(estimate);

  const place = { accountType: 'zelto', tdaeRecord: readRecord() } as const;
  const tdaeTurnover = tdaeDeclaration.buildTdaeDeclarationInitialValue({
    ...place,
    turnoverEstimate: estimate,
  });
  // The save is given as a function of the record, so the amounts are put into the record it
  // receives and not into a copy read earlier.
  const change = (record: TdaeRecord) =>
    tdaeDeclaration.buildRecordObject({ ...place, tdaeRecord: record, tdaeTurnover });
  await app.run(patchTdaeRecord({ sortKey, change }));
  const request = tdaeDeclaration.buildTotalChargeEstimateObject(readRecord());
  const charges = await app.run<number>(fetchTdaeEstimate(request));
  expect(charges).toBeGreaterThan(0);

  await app.run(postTdaeDeclare(readRecord()));
  // The total stored with the declaration has to be the charges that were estimated for the same
  // record just before.
  expect(readRecord()).toMatchObject({ status: 'Declared', totalAmount: charges });
  expect(readRecord().totalTurnover).toBeCloseTo(tdaeDeclaration.getGlobalTurnover(readRecord()));
  expect(readAlert()).toEqual([
    'Déclaration transmise',
    'Votre déclaration a été correctement transmise à l’Urssaf',
  ]);

  expect(await app.run(fetchCorporateTdaeMandates())).toEqual([]);
  const mandate = await app.run<TdaeMandate>(postTdaeInternalIban());
  expect(readAlert()).toEqual(['RIB ajouté', 'Le RIB a correctement été ajouté']);
  await app.run(postTdaePay({ sortKey, mandate }));
  expect(readRecord().status).toBe('Paid');
  expect(readAlert()).toEqual(['Prélèvement autorisé', 'Le prélèvement a bien été autorisé']);
  const other = await app.run<TdaeMandate>(postTdaeExternalIban({ accountId: aggregatedId }));
  await app.run(fetchCorporateTdaeMandates());
  // Both mandates are listed, the one for the own account first, so adding the second has not
  // replaced it.
  expect(app.getState().tdae.mandates).toEqual([mandate, other]);
  // Each step of the funnel may be counted once only, however many requests the declaration and
  // payment took.
  for (const event of ['DECLARED', 'PAID']) {
    expect(reports.filter((report) => report.includes(`'TDAE_DECLARATION_FUNNEL_${event}'`))).toHaveLength(1);
  }

  await app.run(deleteTdaeMandate());
  expect(selectTdaeCorporateInfoStatus(app.getState())).toBe('Refused');
});

test('without a company nothing is sent, and each request fails under its name', async () => {
  const record = { sortKey: '1' } as TdaeRecord;
  // The keys are the names under which the errors are expected, which ties each action to the saga
  // that handles it.
  const actions = {
    sagaRequestTdaeVerify: fetchCorporateTdaeVerifyInfo(),
    sagaRequestTdae: fetchCorporateTdaeInfo(),
    sagaPostTdaeMandate: postTdaeMandate(),
    sagaRequestTdaeRecords: fetchCorporateTdaeRecords(),
    sagaPostTdaeDeclare: postTdaeDeclare(record),
    sagaPostTdaeZeltoIban: postTdaeInternalIban(),
    sagaFetchNotCategorizedTransactionsInitialization: fetchTdaeNotCategorizedTransactionsInitialization({
      accountId,
      recordSortKey: '1',
    }),
  };
  app.store.dispatch(signOut());
  // Counted after the sign-out was dispatched; the comparison below therefore allows one request
  // more.
  const count = (await readRequests('')).length;
  for (const [name, action] of Object.entries(actions)) {
    await expect(app.run(action)).rejects.toMatchObject({ name: `${name}: Corporate is missing` });
  }
  // The sign-out itself may still be on its way.
  expect((await readRequests('')).length).toBeLessThanOrEqual(count + 1);
});

test.each([
  [
    'a check',
    fetchCorporateTdaeVerifyInfo,
    '/verify',
    "Une erreur est survenue dans la vérification de l'éligibilité Urssaf",
  ],
  [
    'an authorisation',
    postTdaeMandate,
    '/mandates',
    'Une erreur est survenue pendant la création du mandat Urssaf',
  ],
  ['a load of the records', fetchCorporateTdaeRecords, '/records', 'Une erreur est apparue'],
])('%s that fails is shown, and resolves with its error', async (_case, createAction, path, message) => {
  await app.sandbox.fail({ path: `/services/*${path}`, status: 500 });
  // These three actions resolve with the error and show an alert, where others, such as a
  // declaration, reject. A caller has to look at the result to notice the failure.
  expect(await app.run(createAction())).toBeInstanceOf(Error);
  expect(readAlert()).toEqual(['Une erreur est survenue', expect.stringContaining(message)]);
});

test('a declaration that the agency no longer takes from us ends the mandate here, too', async () => {
  await app.run(fetchCorporateTdaeVerifyInfo());
  await app.run(postTdaeMandate());
  // With this code the service says that it has already set the standing to refused, so the
  // application must follow without being asked to load it again.
  const code = 'tdae_urssaf_mandate_not_found_info_status_has_been_set_to_refused';
  await app.sandbox.fail({ path: '*/declare', status: 404, code });
  await expect(app.run(postTdaeDeclare(readRecord()))).rejects.toThrow();
  const { status } = (await app.sandbox.state('declarants'))['corporate-thomas'];
  expect([selectTdaeCorporateInfoStatus(app.getState()), status]).toEqual(['Refused', 'Refused']);
});

test('an order that was carried out shows, though its answer was lost', async () => {
  // The sandbox carries the order out but its answer never arrives, and only for the next matching
  // request.
  const lose = (path: string) =>
    app.sandbox.fail({ path: `*${path}`, carriedOut: true, lost: true, once: true });
  await app.run(fetchCorporateTdaeVerifyInfo());
  await lose('/mandates');
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted' });
  await lose('/declare');
  // The caller still gets an error, yet the record reads Declared, so the true state was found out
  // after the lost answer.
  await expect(app.run(postTdaeDeclare(readRecord()))).rejects.toThrow();
  expect(readRecord().status).toBe('Declared');
  await lose('/mandates');
  await app.run(deleteTdaeMandate());
  expect(selectTdaeCorporateInfoStatus(app.getState())).toBe('Refused');
});

test('a declaration and its payment count, though the agency answers nothing', async () => {
  // Here "lacks" with an empty string stands for the whole reply: orders are carried out, and
  // their answers bring nothing.
  for (const method of ['POST', 'DELETE']) await app.sandbox.fail({ method, path: '/services/*', lacks: '' });
  await app.run(fetchCorporateTdaeVerifyInfo());
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted' });
  expect(selectTdaeCorporateInfoStatus(app.getState())).toBe('Accepted');
  const { sortKey } = readRecord();
  // No charges named are not "0 €".
  const estimate = fetchTdaeEstimate({ date: '2027-01-01T12:00:00.000Z', turnoverDetail: NO_TURNOVER });
  await expect(app.run(estimate)).rejects.toThrow();
  await app.run(postTdaeDeclare(readRecord()));
  expect(readRecord().status).toBe('Declared');
  // The debit needs the reference of the mandate.
  const { iban } = selectAccountById(aggregatedId)(app.getState())!;
  const other = await app.run(postTdaeExternalIban({ accountId: aggregatedId }));
  // The empty answer can't have brought the mandate, so its iban and rum must have been looked up;
  // without the rum no payment could be ordered.
  expect(other).toMatchObject({ iban, rum: expect.any(String) });
  const mandate = await app.run<TdaeMandate>(postTdaeInternalIban());
  await app.run(postTdaePay({ sortKey, mandate }));
  expect(readRecord().status).toBe('Paid');
  await app.run(deleteTdaeMandate());
  expect(selectTdaeCorporateInfoStatus(app.getState())).toBe('Refused');
});

test('an authorisation is given once, though its answer tells nothing and to read the standing is refused', async () => {
  await app.run(fetchCorporateTdaeVerifyInfo());
  await app.sandbox.fail({ method: 'POST', path: '*/mandates', lacks: 'status' });
  // The first attempt to read the standing is refused and a later one goes through, so a single
  // refusal must not make the authorisation look failed.
  await app.sandbox.fail({ method: 'GET', path: '*/info', status: 403, once: true });
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted' });
});

test('an authorisation that has failed can be given again, though the service knows no company yet', async () => {
  await set({ status: 'never taken', eligibility: 'Eligible' });
  await app.sandbox.fail({ method: 'POST', path: '*/mandates', status: 500, once: true });
  expect(await app.run(postTdaeMandate())).toBeInstanceOf(Error);
  // The first failure must leave nothing behind that blocks a second attempt.
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted' });
});

const AUTHORIZED = ['Prélèvement autorisé', 'Le prélèvement a bien été autorisé'];
const AUTHORIZED_EARLIER = [
  'Prélèvement déjà autorisé',
  'Il sera effectué sur le compte que vous aviez choisi la première fois',
];

// The number says how often the application itself has to order the debit. With 0 it was ordered
// beforehand through ServicesApi and is only discovered; with 1 the records can't be read, so the
// order is sent.
test.each([
  ['has been authorised on another phone is', 0, AUTHORIZED_EARLIER],
  ['can’t be looked up is', 1, AUTHORIZED],
])('a debit that %s ordered %d times', async (_case, orders, alert) => {
  await set({ status: 'Accepted', lastRecord: 'Declared', charges: 'whole euros' });
  await app.run(fetchCorporateTdaeRecords());
  const { sortKey } = readRecord();
  const mandate = await app.run<TdaeMandate>(postTdaeInternalIban());
  if (orders) await app.sandbox.fail({ path: '/services/*/records', status: 500 });
  else await ServicesApi.apiPostTdaePay({ corporateId, sortKey, rum: mandate.rum });
  await app.run(postTdaePay({ sortKey, mandate }));
  expect(readRecord().status).toBe('Paid');
  expect(readAlert()).toEqual(alert);
  // One debit in both cases: a payment made elsewhere isn't repeated, and a failed lookup doesn't
  // prevent one.
  expect(await app.sandbox.state('debits')).toHaveLength(1);
});

// Each row says whether the failed order was carried out all the same, which decides the account
// that pays in the end and the alert that is shown.
test.each([
  ['the first', true, AUTHORIZED_EARLIER],
  ['the second', false, AUTHORIZED],
])('a debit fails, and another account is chosen: %s pays, and the customer is told so', async (...row) => {
  const [, carriedOut, alert] = row;
  await set({ status: 'Accepted', lastRecord: 'Declared', charges: 'whole euros' });
  await app.run(fetchCorporateTdaeRecords());
  const { sortKey } = readRecord();
  const first = await app.run<TdaeMandate>(postTdaeInternalIban());
  const second = await app.run<TdaeMandate>(postTdaeExternalIban({ accountId: aggregatedId }));
  await app.sandbox.fail({ path: '*/pay', carriedOut, status: 502 });
  // With the records failing too, the application can't learn at this point whether the first
  // order went through; the second attempt has to find out.
  await app.sandbox.fail({ path: '/services/*/records', status: 500 });
  await expect(app.run(postTdaePay({ sortKey, mandate: first }))).rejects.toThrow();
  await app.sandbox.stopFailing();
  await app.run(postTdaePay({ sortKey, mandate: second }));
  // If the first order was carried out, its account stays the one debited although the second was
  // chosen, and the list holds that single debit.
  const { iban } = carriedOut ? first : second;
  expect(await app.sandbox.state('debits')).toEqual([expect.objectContaining({ iban })]);
  expect(readAlert()).toEqual(alert);
});

test('an authorisation stands when the records can’t be loaded after it', async () => {
  await app.run(fetchCorporateTdaeVerifyInfo());
  await app.sandbox.fail({ path: '/services/*/records', status: 500 });
  expect(await app.run(postTdaeMandate())).toMatchObject({ status: 'Accepted' });
});

test.each([
  ['declaration', '/declare', (record: TdaeRecord) => postTdaeDeclare(record)],
  [
    'payment',
    '/pay',
    ({ sortKey }: TdaeRecord) => postTdaePay({ sortKey, mandate: { rum: 'URS/4410' } as TdaeMandate }),
  ],
])('a failed %s leaves the record as it was, and announces nothing', async (_case, path, createAction) => {
  // Starts from an authorised company, so that the refused standing at the end can only come from
  // the failing request.
  await authorize();
  const before = selectTdaeRecords(app.getState());
  const code = 'tdae_urssaf_mandate_not_found_info_status_has_been_set_to_refused';
  await app.sandbox.fail({ path: `/services/*${path}`, status: 404, code });
  await expect(app.run(createAction(readRecord()))).rejects.toMatchObject({ message: code });
  expect(selectTdaeRecords(app.getState())).toEqual(before);
  // A new session has no alert, and the failure adds none: the rejection is the caller's to show.
  expect(readAlert()).toEqual([null, null]);
  expect(reports.join()).not.toMatch(/TDAE_DECLARATION_FUNNEL_(DECLARED|PAID)/);
  expect(await app.run(fetchCorporateTdaeInfo())).toMatchObject({ status: 'Refused' });
});

test.each(['turnover', 'turnover.others', 'turnover.externalAccounts', ''])(
  'a save whose reply lacks "%s" leaves the amounts that were sent',
  async (lacks) => {
    await authorize();
    const { sortKey } = readRecord();
    const amounts = (ht: number) => ({ ...NO_TURNOVER, turnoverSale: { ht, ttc: 0 } });
    const save = (own: number, cash: number, other: number) => {
      const externalAccounts = [{ accountId: aggregatedId, ...amounts(other) }];
      const turnover = { zelto: amounts(own), others: amounts(cash), externalAccounts };
      return app.run(patchTdaeRecord({ sortKey, change: (record) => ({ ...record, turnover }) }));
    };
    // Saved first so that the old amounts differ from the new ones. Falling back on the stored
    // record would give 1 + 2 + 3 = 6, while keeping what was sent gives 10 + 100 + 1000 = 1110.
    await save(1, 2, 3);
    await app.sandbox.fail({ method: 'PATCH', path: '*/records', lacks, once: true });
    await save(10, 100, 1000);
    expect(tdaeDeclaration.getTotalTurnoverByTurnoverTypes(readRecord(), 'turnoverSale')).toBe(1110);

    // The case with the empty string, a wholly empty reply to the save, drops only the turnover
    // from the declaration's reply.
    await app.sandbox.fail({ path: '*/declare', lacks: lacks || 'turnover', once: true });
    await app.run(postTdaeDeclare(readRecord()));
    expect(tdaeDeclaration.getGlobalTurnover(readRecord())).toBe(1110);
  },
);

test.each([
  [
    'save',
    'apiPatchTdaeRecord',
    (sent: TdaeRecord) => patchTdaeRecord({ sortKey: sent.sortKey, change: () => sent }),
  ],
  ['declaration', 'apiPostTdaeDeclare', postTdaeDeclare],
] as const)('a %s whose reply lacks one of two accounts leaves what was sent for it', async (...row) => {
  const [, call, order] = row;
  await authorize();
  // The powers of ten tell the accounts apart in the sum: the first holds 1, the second 10. The
  // reply keeps only the second, so a total of 11 proves that the first survived.
  const externalAccounts = [accountId, aggregatedId].map((id, index) => ({
    accountId: id,
    ...NO_TURNOVER,
    turnoverSale: { ht: 10 ** index, ttc: 0 },
  }));
  const send = ServicesApi[call];
  jest.spyOn(ServicesApi, call).mockImplementationOnce(async (id, record) => {
    const reply = await send(id, record);
    return { ...reply, turnover: { ...reply.turnover, externalAccounts: [externalAccounts[1]] } };
  });
  const held = readRecord();
  await app.run(order({ ...held, turnover: { ...held.turnover, externalAccounts } }));
  expect(tdaeDeclaration.getGlobalTurnover(readRecord())).toBe(11);
});

test.each(['before the estimate is asked for', 'while it is on its way'])(
  'what is said of a credit %s counts in it, however late it is saved',
  async (time) => {
    await authorize();
    await app.run(search());
    const credit = readJob()!.data.find(({ turnoverType }) => turnoverType)!;
    const exclude = () =>
      app.store.dispatch(updateCreditTransactionIsTurnover({ ...credit, accountId }, false));
    // The save of the customer's answer takes 300 ms, long enough for an estimate that didn't wait
    // for it to be made without it.
    await app.sandbox.fail({ method: 'PUT', path: `*${credit.id}*`, delay: 300, once: true });
    const { sortKey } = readRecord();
    if (time.startsWith('before')) exclude();
    else await app.sandbox.fail({ path: '*/turnover/estimate', held: true });
    const estimate = app.run<TdaeTurnoverSet>(fetchTdaeTurnoverEstimate({ sortKey, accountId }));
    if (!time.startsWith('before')) {
      // Two requests, because the search above has already asked for an estimate once.
      await waitFor(async () => expect(await readRequests('/turnover/estimate')).toHaveLength(2));
      exclude();
      await app.sandbox.letGo();
    }
    // The credit was chosen for having a turnover type, and the amount of that type must be 0 once
    // it is excluded.
    expect((await estimate)[`turnover${credit.turnoverType!}`].ht).toBe(0);
  },
);

test('an estimate that comes empty has failed', async () => {
  await authorize();
  const { sortKey } = readRecord();
  // An empty string counts as a successful request, so the failure has to come from a check of the
  // content. The spy also keeps the request from the sandbox, hence the empty list below.
  jest.spyOn(ServicesApi, 'apiFetchTdaeTurnoverEstimate').mockResolvedValueOnce('' as never);
  await expect(app.run(fetchTdaeTurnoverEstimate({ sortKey, accountId }))).rejects.toThrow();
  expect(await readRequests('/turnover/estimate')).toEqual([]);
});

describe('what the phone remembers of saved amounts', () => {
  beforeEach(authorize);
  const save = async () => {
    const { sortKey } = readRecord();
    // Any amounts will do, as these tests compare the memory as a whole; 5 for each type only
    // makes it differ from NO_TURNOVER.
    const memory = tdaeDeclaration.remember(
      mapTurnoverTypes(() => 5),
      NO_TURNOVER,
    );
    const memories = { [accountId]: memory };
    await app.run(patchTdaeRecord({ sortKey, change: (record) => record, memories }));
    return { [sortKey]: memories };
  };

  test('outlives a restart, and goes when another user signs in', async () => {
    const enter = (name: string) =>
      app.run(signIn({ username: `${name}@mail.example`, password: PASSWORD, deviceName: 'Téléphone' }));
    await enter('thomas');
    const memories = await save();
    await app.run(signOut());
    await enter('thomas');
    // Waits for the memory to be settled before the store is compared, as signing in may resolve
    // earlier.
    await app.run(awaitTdaeSaves());
    expect(app.getState().tdae.memories).toEqual(memories);
    await app.run(signOut());
    await enter('camille');
    await app.run(awaitTdaeSaves());
    expect(app.getState().tdae.memories).toEqual({});
  });

  test('is missed by nobody when the phone can’t keep it', async () => {
    // Both the reading and the writing fail once. The memory has to stay in the store for this
    // session, and the save must still resolve.
    jest.spyOn(TdaeMemoryStorage, 'read').mockRejectedValueOnce(new Error('locked'));
    jest.spyOn(TdaeMemoryStorage, 'write').mockRejectedValueOnce(new Error('locked'));
    await app.run(awaitTdaeSaves());
    const memories = await save();
    expect(app.getState().tdae.memories).toEqual(memories);
  });
});

describe('the search for the credits of an account', () => {
  beforeEach(authorize);

  // The number counts the requests: the first starts the search, so an end found at once needs 1
  // and one found at the next question needs 2.
  test.each([
    ['fails at once', 'Error', 1],
    ['fails later', 'Error', 2],
    ['finds none', 'Done', 2],
  ])('that %s ends as "%s"', async (course, status, requests) => {
    await set({ search: course });
    expect(await app.run(search())).toEqual([]);
    expect(readJob()).toMatchObject({ status, data: [] });
    expect(await readRequests('/uncategorizedTransactions')).toHaveLength(requests);
  });

  test('lists what the customer has just said of one, however late it is saved', async () => {
    await app.run(search());
    const [credit] = selectNotCategorizedTransactionsList(accountId)(app.getState());
    // The save is still 500 ms away when the second search starts, so the search has to wait for
    // it or keep the local answer over the server's.
    await app.sandbox.fail({ method: 'PUT', path: `*${credit.id}*`, delay: 500 });
    app.store.dispatch(updateCreditTransactionIsTurnover({ ...credit, accountId }, false));
    await app.run(search());
    expect(readJob()!.data.find(({ id }) => id === credit.id)).toMatchObject({ isTurnover: false });
  });

  test('that never ends is given up after five questions, with a pause between each two', async () => {
    await set({ search: 'never ends' });
    const setTimer = jest.spyOn(globalThis, 'setTimeout');
    await expect(app.run(search())).rejects.toMatchObject({
      name: expect.stringMatching(/api error for jobId: .+\nsortKey \d{4}#T\d$/),
    });
    // The first request starts the search.
    expect(await readRequests('/uncategorizedTransactions')).toHaveLength(1 + 5);
    // Five questions have four pauses between them. The filter on the delay leaves out timers set
    // by other code.
    expect(setTimer.mock.calls.filter(([, delay]) => delay === POLL_DELAY)).toHaveLength(4);
    // Giving up rejects the action but leaves the job Pending in the store, with no result made up
    // for it.
    expect(selectTdaeUnCategorizedTransactionsStatus(accountId)(app.getState())).toBe('Pending');
  });

  test('stores neither credits nor amounts when the amounts can’t be had', async () => {
    // The credits are found here and only the estimate fails, so this shows that the two are
    // stored together or not at all.
    await app.sandbox.fail({ path: '/services/*/turnover/estimate', status: 500 });
    await expect(app.run(search())).rejects.toThrow();
    expect(readJob()).toMatchObject({ status: 'Pending', data: [] });
    expect(app.getState().tdae.turnoverEstimates).toEqual({});
  });

  test('ends when another period is begun, and nothing of the former one is left', async () => {
    await app.run(search(aggregatedId));
    expect(readJob(aggregatedId)!.data).not.toHaveLength(0);
    const { sortKey } = readRecord();
    await app.sandbox.fail({ path: '/services/*/estimate', delay: 100 });
    const onCancel = jest.fn();
    // The onCancel callback is added to the dispatched action to learn that its saga was ended,
    // not merely that its result was ignored.
    app.store.dispatch({ ...search(), onCancel } as ReturnType<typeof search>);
    app.store.dispatch({ ...fetchTdaeTurnoverEstimate({ sortKey, accountId }), onCancel } as never);
    app.store.dispatch(startTdaePeriod('next'));
    expect(onCancel).toHaveBeenCalledTimes(2);
    // Longer than the 100 ms delay of the estimates, so a late reply would have reached the store
    // by now.
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(app.getState().tdae).toMatchObject({ turnoverEstimates: {}, notCategorizedTransactions: {} });
    // The watchers listen on.
    await app.run(search());
    expect(readJob()?.status).toBe('Done');
  });
});

test('signing out in the middle of everything leaves an empty slice', async () => {
  app.store.dispatch(signOut());
  // Taken right after a sign-out as the measure for the end of the test, instead of writing the
  // empty slice out here.
  const empty = app.getState().tdae;
  await app.signIn('thomas@mail.example');
  await app.run(fetchUserCorporate());
  await authorize();
  await app.sandbox.fail({ path: '/services/*', delay: 100 });
  for (const action of [search(), fetchCorporateTdaeInfo(), fetchCorporateTdaeRecords()]) {
    app.store.dispatch(action);
  }
  // At 50 ms the requests, delayed by 100, are still unanswered when the sign-out comes. The 200
  // ms after it give their replies time to arrive and, if they weren't dropped, to fill the slice
  // again.
  await new Promise((resolve) => setTimeout(resolve, 50));
  app.store.dispatch(signOut());
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(app.getState().tdae).toEqual(empty);
});
