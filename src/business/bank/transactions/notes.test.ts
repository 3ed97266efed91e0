/*
 * Runs the real store and sagas against a sandbox server, and compares what the store shows with
 * what the server holds. Before each test the sandbox is reset and a user signs in and loads a
 * list, from which one debit with notes and one without are taken. Tests then make requests slow,
 * failing or lost, and check that no change disappears, that nothing overwrites what the server
 * has, and that the screen ends up telling the truth. The application is shared by all tests, so
 * the order of reset, sign-in and loading matters.
 */
import { waitFor } from '@testing-library/react-native';
import {
  deleteTransactionAttachment,
  fetchInvoicesToLinkToTransaction,
  fetchTransactions,
  getTransactionComplementaryInfo,
  linkDocumentToTransaction,
  postTransactionAttachment,
  updateCreditTransactionIsTurnover,
  updateCreditTransactionTurnoverType,
  updateDebitTransactionCategory,
  updateDebitTransactionIsProfessional,
  updateTransactionNote,
  updateTransactionVat,
  validateTransactionAttachment,
} from '@/business/bank/transactions/transactionsActions';
import { selectTransaction } from '@/business/bank/transactions/transactionsSelectors';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  BankTransaction,
  ComplementaryInformations,
  ReceiptReading,
} from '@/business/bank/transactions/transactionsTypes';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import type { Document } from '@/business/invoice/documentTypes';
import { setNotCategorizedTransactions } from '@/business/tdae/tdaeSlice';
import { signIn, signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../sandbox/personas';
import { sendRequest } from '../../../../sandbox/sendRequest';

// Jest lifts this call above the imports, so the replacement is required inside the function,
// where no import of this module is needed yet.
jest.mock('@/platform/form-file', () => require('@/testing/deviceFiles'));

const accountId = 'account-10000001';
const PICTURE = 'data:image/png;base64,iVBORw0KGgo=';

let app: Application;
/** Debits of the first page, one with notes on the server and one without. */
let notedId: string;
let newId: string;
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());

/**
 * The order counts: the requests for the company and its transactions are made for the user who
 * has just signed in.
 */
async function openAs(name: string, account: string) {
  await app.signIn(`${name}@mail.example`);
  await app.run(fetchUserCorporate());
  await app.run(fetchTransactions({ accountId: account }));
}
// The tests provoke errors on purpose, so their output is silenced. The sandbox is reset before
// the sign-in, so that the list that is loaded belongs to the fresh state.
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await app.sandbox.reset();
  await openAs('camille', accountId);
  // Read from the server before any test has changed it, so these are the transactions that have
  // notes from the start.
  const noted = Object.keys(await app.sandbox.state('bookkeeping'));
  const debits = app.getState().transactions[accountId]!.data.filter(({ type }) => type === 'DEBIT');
  [notedId] = noted;
  newId = debits.findLast(({ id }) => !noted.includes(id))!.id;
});

/**
 * Looks into the store anew at each call. A transaction that was kept in a variable doesn't follow
 * later changes, which is why the tests call this again after each step, and keep an old one only
 * where it is meant to be out of date.
 */
const find = (id: string): BankTransaction => selectTransaction(accountId, id)(app.getState())!;
const readStored = async (id: string) => (await app.sandbox.state('bookkeeping'))[id];
const countChanges = async () =>
  (await app.sandbox.requests()).filter(({ method }) => method === 'PUT').length;

test('a note saved after a reload of the list keeps what else the server holds', async () => {
  const before = await readStored(notedId);
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  await app.run(fetchTransactions({ accountId }));
  // The reload has dropped the notes, so the change below starts from a store that knows none of
  // them. Sending the note alone would erase the rest.
  expect(find(notedId).complementaryInformations).toBeUndefined();

  await app.run(updateTransactionNote(find(notedId), 'Rentrée'));
  expect(await readStored(notedId)).toMatchObject({ ...before, note: 'Rentrée' });
  expect(find(notedId).complementaryInformations).toEqual(await readStored(notedId));
});

test('the first note on a transaction brings its date, type and amount along', async () => {
  const { transactionDate, amount } = find(newId);
  // A rejection with this code means that the server has no record yet, which is different from a
  // read that failed.
  await expect(app.run(getTransactionComplementaryInfo(find(newId)))).rejects.toMatchObject({
    message: 'transaction_complementary_information_not_found',
  });
  await app.run(updateDebitTransactionIsProfessional(find(newId), true));
  expect(await readStored(newId)).toEqual({
    isProfessional: true,
    date: transactionDate,
    type: 'DEBIT',
    amount: { ttc: amount },
  });
});

test('a receipt that another phone has added since stays when this one picks a category', async () => {
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  const { complementaryInformations } = find(notedId);
  await validate();
  // Puts the notes from before the receipt back into the store, as a phone would hold them that
  // has not heard of it. The category must then be added to what the server has, not to this older
  // copy.
  app.store.dispatch(updateTransaction({ accountId, id: notedId, complementaryInformations }));
  const { transactionAttachment, vat } = await readStored(notedId);

  await app.run(updateDebitTransactionCategory(find(notedId), 'Taxi'));
  const expected = { debitCategory: 'Taxi', transactionAttachment, vat };
  expect(await readStored(notedId)).toMatchObject(expected);
  expect(find(notedId).complementaryInformations).toMatchObject(expected);
});

test.each([
  ['fail', { status: 500 }],
  ['are not found by a gateway', { status: 404 }],
  ['come empty', { lacks: '' }],
])('nothing is sent while the server’s notes %s', async (_, failure) => {
  // The store does hold notes when the failure begins. A change still reads them from the server
  // first, and gives up if it can't.
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  await app.sandbox.fail({ method: 'GET', path: '/services/*', ...failure });
  await expect(app.run(updateTransactionNote(find(notedId), 'Rentrée'))).rejects.toThrow();
  // Only reading was made to fail, so a change would have got through had one been sent.
  expect(await countChanges()).toBe(0);
  expect(selectAlert(app.getState())).toMatchObject({
    title: 'Une erreur est survenue',
    message: expect.stringContaining('informations de votre transaction'),
  });
});

test('a change made while another one still reads the notes is not lost', async () => {
  // Just the first read is slow. The category, begun 50 ms after the note, can therefore overtake
  // it, and the note must not then write back a record without the category.
  await app.sandbox.fail({ method: 'GET', path: '/services/*', delay: 150, once: true });
  const note = app.run(updateTransactionNote(find(newId), 'Gare'));
  await new Promise((resolve) => setTimeout(resolve, 50));
  await app.run(updateDebitTransactionCategory(find(newId), 'Taxi'));
  await note;
  // Picking a category also marks the expense as professional, though nobody touched the switch.
  expect(await readStored(newId)).toMatchObject({
    debitCategory: 'Taxi',
    note: 'Gare',
    isProfessional: true,
  });
});

/** Sends the picture of a receipt, and confirms what is read on it. */
async function validate() {
  // Sending the picture gives no more than a reading and an id. The receipt is attached by the
  // second request, which takes that id along with the category and the VAT that were read.
  const reading = await app.run<ReceiptReading>(postTransactionAttachment(find(notedId), PICTURE));
  const { transactionAttachmentId, category, vat = [] } = reading;
  const payload = { category, attachmentType: 'DEBIT' as const, vat };
  await app.run(
    validateTransactionAttachment({ transaction: find(notedId), transactionAttachmentId, payload }),
  );
}

const VAT = [{ rate: 20, amount: 2 }];

describe('while the server takes its time for a first change', () => {
  const flip = (isProfessional: boolean) =>
    app.run(updateDebitTransactionIsProfessional(find(notedId), isProfessional));

  // Each case has a title, what is done while the first change is under way, and the notes that
  // must result. That first change always turns the switch off.
  test.each<[string, () => Promise<unknown>, ComplementaryInformations]>([
    ['a second flip of the switch counts', () => flip(true), { isProfessional: true }],
    [
      'a note and a rate join it',
      () =>
        Promise.all([
          app.run(updateTransactionNote(find(notedId), 'Gare')),
          app.run(updateTransactionVat(find(notedId), VAT)),
        ]),
      { isProfessional: false, note: 'Gare', vat: VAT },
    ],
    [
      'the switch wins over a category chosen before',
      () => {
        // Neither is awaited before the other starts. A category alone would turn the switch on,
        // but the flip is the later act and must win.
        const category = app.run(updateDebitTransactionCategory(find(notedId), 'Taxi'));
        return Promise.all([category, flip(false)]);
      },
      { isProfessional: false, debitCategory: 'Taxi' },
    ],
    [
      'a receipt is attached',
      () => validate(),
      { isProfessional: false, transactionAttachment: expect.anything() },
    ],
    [
      'the list is loaded anew, and the changes that wait are shown with what is read then',
      async () => {
        // Both are started and left waiting behind the slow first change, so that the reload below
        // happens in the midst of them.
        const changes = [
          app.run(updateTransactionNote(find(notedId), 'Gare')),
          app.run(updateDebitTransactionCategory(find(notedId), 'Taxi')),
        ];
        await app.run(fetchTransactions({ accountId }));
        expect(find(notedId).complementaryInformations).toBeUndefined();
        // What is read now may lack the waiting changes, or hold a few of them; the store has to
        // show the server's notes with those changes laid over them.
        await app.run(getTransactionComplementaryInfo(find(notedId)));
        await Promise.all(changes);
      },
      { isProfessional: true, note: 'Gare', debitCategory: 'Taxi' },
    ],
  ])('%s', async (_, change, expected) => {
    await app.run(getTransactionComplementaryInfo(find(notedId)));
    // Holds back the first change alone, for 300 ms. The ones made by the case are not slowed down
    // themselves, so they would arrive first if they didn't wait their turn.
    await app.sandbox.fail({ method: 'PUT', path: '/services/*', delay: 300, once: true });
    flip(false);
    // By then it has been carried out, whatever came before or after it.
    const isOver = new Promise((resolve) => setTimeout(resolve, 500));
    // Nothing has been awaited since the flip, so this proves that the switch moves at once,
    // before the server has answered.
    expect(find(notedId).complementaryInformations?.isProfessional).toBe(false);
    await change();
    await isOver;
    const stored = await readStored(notedId);
    expect(stored).toMatchObject(expected);
    // The store must equal the server's record in full, not just in the fields that the case
    // names.
    expect(find(notedId).complementaryInformations).toEqual(stored);
  });
});

test('notes on two transactions are both saved, though the first one’s record is still being read', async () => {
  // Slows down the read for the first transaction only. The second note is awaited first, so its
  // save is over while the other may still be reading; neither may end up in the other's record.
  await app.sandbox.fail({ method: 'GET', path: '/services/*', delay: 200, once: true });
  const first = app.run(updateTransactionNote(find(notedId), 'Gare'));
  await app.run(updateTransactionNote(find(newId), 'Port'));
  await first;
  expect([await readStored(notedId), await readStored(newId)]).toMatchObject([
    { note: 'Gare', debitCategory: 'Achat' },
    { note: 'Port' },
  ]);
});

test.each([
  ['nothing', null],
  ['an empty record', {}],
])('a note is saved and shows, though the server answers %s', async (_, reply) => {
  const { data } = app.getState().transactions[accountId]!;
  const credit = data.find(({ type }) => type === 'CREDIT')!.id;
  // Taken out before the spy replaces it, because the replacement still sends the real request and
  // changes nothing but the data of the answer.
  const { put } = ApiClient;
  const answer = async (...request: Parameters<typeof put>) => ({ ...(await put(...request)), data: reply });
  const spy = jest.spyOn(ApiClient, 'put').mockImplementation(answer as typeof put);
  for (const id of [notedId, credit]) {
    await app.run(updateTransactionNote(find(id), 'Rentrée'));
    // With no usable record in the answer, the store must still come to hold what was stored.
    expect(find(id).complementaryInformations).toEqual(await readStored(id));
  }
  // Later tests need the true answers again.
  spy.mockRestore();
});

test('what can’t be saved stays on the screen and goes along with the next change, but for what a receipt tells', async () => {
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  // The switch is among them because a category turns it on.
  const failed = { note: 'Rentrée', debitCategory: 'Taxi', isProfessional: true, vat: VAT };
  const failAll = async () => {
    // Lasts until it is stopped, so that all three changes fail and not just the first.
    await app.sandbox.fail({ method: 'PUT', path: '/services/*', status: 500 });
    await expect(app.run(updateTransactionNote(find(notedId), 'Rentrée'))).rejects.toThrow();
    await expect(app.run(updateDebitTransactionCategory(find(notedId), 'Taxi'))).rejects.toThrow();
    await expect(app.run(updateTransactionVat(find(notedId), VAT))).rejects.toThrow();
    expect(find(notedId).complementaryInformations).toMatchObject(failed);
    await app.sandbox.stopFailing();
  };
  await failAll();
  // Flips the switch and nothing else, so the note, the category and the VAT can only reach the
  // server as changes left over from before.
  await app.run(updateDebitTransactionIsProfessional(find(notedId), false));
  expect(await readStored(notedId)).toMatchObject({ ...failed, isProfessional: false });

  // The same three fail again, but now a receipt follows. It brings a category and VAT of its own,
  // which replace the failed ones: 'Repas' is stored and not 'Taxi', and the next change must not
  // bring 'Taxi' back.
  await failAll();
  await validate();
  const { debitCategory, vat } = await readStored(notedId);
  expect(debitCategory).toBe('Repas');
  await app.run(updateDebitTransactionIsProfessional(find(notedId), false));
  expect(await readStored(notedId)).toMatchObject({ note: 'Rentrée', debitCategory, vat });
});

// The flag at the end is the answer on turnover that must be shown: it was true, and false is what
// fails to be confirmed. In the second case the server did store it, and reading the notes again
// reveals that. In the third no request gets an answer, so the former one returns.
test.each<[string, object, { path?: string; method?: string }, boolean]>([
  ['was refused shows the former one', { status: 500 }, { method: 'PUT' }, true],
  ['was stored, with the reply lost, shows', { lost: true, carriedOut: true }, { method: 'PUT' }, false],
  ['nobody can tell of shows the former one', { lost: true }, {}, true],
])('an answer on turnover that %s, also to the declaration', async (_, failure, requests, expected) => {
  const credit = app.getState().transactions[accountId]!.data.find(({ type }) => type === 'CREDIT')!;
  const { id } = credit;
  await app.run(updateCreditTransactionIsTurnover(credit, true));
  await app.run(updateCreditTransactionTurnoverType(credit, 'Sale'));
  const listed = { ...credit, isTurnover: true, turnoverType: 'Sale' as const };
  const data = { status: 'Done' as const, data: [listed], jobId: 'job' };
  // Puts a copy of the transaction into the declaration's own list, which has to follow the same
  // answer as the notes.
  app.store.dispatch(setNotCategorizedTransactions({ accountId, data }));

  await app.sandbox.fail({ path: '/services/*', ...requests, ...failure });
  await expect(app.run(updateTransactionNote(find(id), 'Acompte'))).rejects.toThrow();
  // Not awaited yet, so that the new answer can be seen in the store before the failure takes it
  // back or confirms it.
  const change = app.run(updateCreditTransactionIsTurnover(find(id), false));
  expect(find(id).complementaryInformations?.isTurnover).toBe(false);
  await expect(change).rejects.toThrow();
  const answer = { isTurnover: expected, turnoverType: 'Sale' };
  // Unlike the answer on turnover, a note that failed stays on the screen.
  expect(find(id).complementaryInformations).toMatchObject({ ...answer, note: 'Acompte' });
  expect(app.getState().tdae.notCategorizedTransactions[accountId]?.data).toMatchObject([answer]);
});

describe('a receipt', () => {
  test('is read, then attached with the other notes kept, and can be taken off again', async () => {
    // The list was reloaded, so that the store holds no notes. The few that have changed would pass for all.
    await validate();
    expect(find(notedId).complementaryInformations).toBeUndefined();
    await app.run(getTransactionComplementaryInfo(find(notedId)));
    const notes = find(notedId).complementaryInformations!;
    expect(notes).toMatchObject({ debitCategory: 'Repas', note: 'Cahiers pour l’atelier' });
    const { url } = notes.transactionAttachment!.file;
    expect(url).toMatch(/\.png$/);
    expect((await sendRequest('GET', url)).headers['content-type']).toBe('image/png');
    expect(app.getState().accounts.justUploadedComplementaryInfo).toBe(true);
    await app.run(fetchTransactions({ accountId }));
    expect(find(notedId).missing).toBeUndefined();

    // The reload dropped the notes again, and a deletion is refused for a transaction that shows
    // no attachment.
    await app.run(getTransactionComplementaryInfo(find(notedId)));
    await app.run(deleteTransactionAttachment(find(notedId)));
    expect(find(notedId).complementaryInformations).toMatchObject({ debitCategory: 'Repas' });
    expect(find(notedId).complementaryInformations?.transactionAttachment).toBeUndefined();
    expect(await readStored(notedId)).not.toHaveProperty('transactionAttachment');
  });

  test('that can’t be read is refused with its code, and so is one that the server doesn’t name', async () => {
    const read = () => app.run(postTransactionAttachment(find(notedId), PICTURE));
    await app.sandbox.act('next-receipt', { outcome: 'foreign currency' });
    await expect(read()).rejects.toMatchObject({ message: 'jenji_currency_not_supported' });
    await app.sandbox.fail({ path: '*/attachments', lacks: '' });
    await expect(read()).rejects.toThrow();
  });

  test('that isn’t there can’t be deleted', async () => {
    // The whole log is compared, so even a request that merely reads would make this fail.
    const before = await app.sandbox.requests();
    await expect(app.run(deleteTransactionAttachment(find(newId)))).rejects.toThrow('not attachment found');
    expect(await app.sandbox.requests()).toEqual(before);
  });
});

describe('an order whose answer gets lost is carried out,', () => {
  const account = 'account-10000004';
  let id: string;
  // Runs after the outer preparation, and so replaces its user by another. The first note gives
  // the payment a record on the server that has no receipt.
  beforeEach(async () => {
    await openAs('thomas', account);
    id = app.getState().transactions[account]!.data.find(({ type }) => type === 'DEBIT')!.id;
    await app.run(updateTransactionNote(payment(), 'Foire'));
  });
  const payment = () => selectTransaction(account, id)(app.getState())!;

  const readReceipt = () => app.run<ReceiptReading>(postTransactionAttachment(payment(), PICTURE));
  // The category can be chosen by the caller, as someone who corrects a reading would. Passed
  // straight to `then`, this gets the reading alone and falls back to 'Taxi'.
  function accept(
    { transactionAttachmentId, vat = [] }: ReceiptReading,
    category: ReceiptReading['category'] = 'Taxi',
  ) {
    const payload = { category, attachmentType: 'DEBIT' as const, vat };
    return app.run(
      validateTransactionAttachment({ transaction: payment(), transactionAttachmentId, payload }),
    );
  }
  const remove = () => app.run(deleteTransactionAttachment(payment()));

  /** What comes before the order gives the order. */
  const ORDERS: [string, () => Promise<() => Promise<unknown>>, ComplementaryInformations][] = [
    [
      'a deleted receipt is gone',
      () =>
        readReceipt()
          .then(accept)
          .then(() => remove),
      {},
    ],
    [
      'an accepted one is there with its category',
      () => readReceipt().then((reading) => () => accept(reading)),
      { transactionAttachment: expect.anything(), debitCategory: 'Taxi' },
    ],
    [
      'a linked invoice is there',
      async () => {
        const [invoice] = await app.run<Document[]>(fetchInvoicesToLinkToTransaction());
        return () => app.run(linkDocumentToTransaction(invoice, payment()));
      },
      { transactionAttachment: expect.anything() },
    ],
  ];

  // An expected empty object matches any record, so a match alone could not show that a receipt is
  // gone. Its presence is therefore compared as well, in both directions.
  async function expectStored(expected: ComplementaryInformations) {
    const stored = await readStored(id);
    expect(stored).toMatchObject(expected);
    expect('transactionAttachment' in stored).toBe('transactionAttachment' in expected);
    expect(payment().complementaryInformations).toEqual(stored);
  }

  test.each(ORDERS)('which the notes tell: %s', async (_, prepare, expected) => {
    // The preparation is finished before the failure is set up, or its own requests for
    // attachments would use up the one failure meant for the order.
    const order = await prepare();
    await app.sandbox.fail({ path: '*/attachments/*', lost: true, carriedOut: true, once: true });
    // Resolves although the answer was lost: the notes are read afterwards, and they show that the
    // order was carried out.
    await order();
    await expectStored(expected);
  });

  test.each(ORDERS)('and also one whose answer is empty: %s', async (_, prepare, expected) => {
    const order = await prepare();
    await app.sandbox.fail({ path: '*/attachments/*', lacks: '', once: true });
    await order();
    await expectStored(expected);
  });

  test.each(ORDERS)(
    'and also one whose empty answer is followed by a gateway’s 404: %s',
    async (_, prepare, expected) => {
      const order = await prepare();
      // The first read of the notes gets a 404 as well. That must not be taken for a transaction
      // without a record.
      await app.sandbox.fail({ method: 'GET', path: '/services/*', status: 404, once: true });
      await app.sandbox.fail({ path: '*/attachments/*', lacks: '', once: true });
      await order();
      await expectStored(expected);
    },
  );

  test.each(ORDERS)('which nobody can tell, and after the next note %s', async (_, prepare, expected) => {
    const order = await prepare();
    // Now the notes can't be read either, so the order has to be reported as failed although the
    // server did carry it out.
    await app.sandbox.fail({ path: '/services/*', lost: true });
    await app.sandbox.fail({ path: '*/attachments/*', lost: true, carriedOut: true, once: true });
    await expect(order()).rejects.toThrow();
    await app.sandbox.stopFailing();
    // The next note starts from what the server holds, and so brings the true state of the receipt
    // into the store.
    await app.run(updateTransactionNote(payment(), 'Rentrée'));
    await expectStored({ ...expected, note: 'Rentrée' });
  });

  test('and a receipt that is corrected after that is stored as corrected', async () => {
    const reading = await readReceipt();
    await app.sandbox.fail({ path: '/services/*', lost: true });
    await app.sandbox.fail({ path: '*/attachments/*', lost: true, carriedOut: true, once: true });
    await expect(accept(reading)).rejects.toThrow();
    await app.sandbox.stopFailing();
    // The same reading is accepted a second time with another category and rate. That the receipt
    // is already attached must not keep the correction from being stored.
    await accept({ ...reading, vat: VAT }, 'Voyage');
    await expectStored({ transactionAttachment: expect.anything(), debitCategory: 'Voyage', vat: VAT });
  });

  test('and a receipt that was deleted elsewhere is gone', async () => {
    await readReceipt().then(accept);
    // Kept from before the deletion, so it still shows a receipt that the server no longer has.
    // Deleting it again must succeed, since the outcome is the one that was asked for.
    const held = payment();
    await remove();
    await app.run(deleteTransactionAttachment(held));
    await expectStored({});
  });
});

describe('at a sign-out', () => {
  const enter = (name: string) => app.run(signIn({ username: `${name}@mail.example`, password: PASSWORD }));
  const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

  // Leaves while the first of three changes is held up for 800 ms and the other two wait behind
  // it. They are dispatched without waiting for an outcome, and the short pause lets the first one
  // get under way. The store is empty right after the sign-out, so what still has to be saved
  // can't be taken from there.
  async function noteAndLeave() {
    await enter('camille');
    await app.run(fetchTransactions({ accountId }));
    await app.run(getTransactionComplementaryInfo(find(notedId)));
    await app.sandbox.fail({ method: 'PUT', path: '/services/*', delay: 800, once: true });
    app.store.dispatch(updateDebitTransactionCategory(find(notedId), 'Taxi'));
    app.store.dispatch(updateTransactionNote(find(notedId), 'Gare'));
    app.store.dispatch(updateTransactionVat(find(notedId), VAT));
    await wait(50);
    app.store.dispatch(signOut());
    expect(app.getState().transactions).toEqual({});
  }
  const NOTED = { debitCategory: 'Taxi', note: 'Gare', vat: VAT };

  test('what waits for its turn is still saved, also when the same user is back at once', async () => {
    // One round stays signed out and the other signs the same user in at once. Each begins with a
    // reset, so the second can't pass on what the first has saved.
    for (const isBack of [false, true]) {
      await app.sandbox.reset();
      await noteAndLeave();
      if (isBack) await enter('camille');
      const isSaved = async () => expect(await readStored(notedId)).toMatchObject(NOTED);
      // Nothing tells when the waiting changes are through, so the server is asked again until it
      // holds all three.
      await waitFor(isSaved, { timeout: 8000 });
    }
  });

  test('nothing is sent in the name of the next user', async () => {
    await noteAndLeave();
    await enter('thomas');
    // Well beyond the 800 ms of the delayed change, so that anything that was still waiting would
    // have been sent by now.
    await wait(1500);
    const requests = (await app.sandbox.requests()).filter(({ path }) => path.endsWith(notedId));
    // A request about this transaction that was turned down would show here, as one sent for the
    // wrong user.
    expect(requests.filter(({ status }) => status !== 200)).toEqual([]);
    // What was already on its way may have been stored, but not all three changes.
    expect(await readStored(notedId)).not.toMatchObject(NOTED);
  });
});

test('a linked invoice becomes the document of the payment, and can be linked again once it is taken off', async () => {
  const account = 'account-10000004';
  await openAs('thomas', account);
  const fetchInvoices = () => app.run<Document[]>(fetchInvoicesToLinkToTransaction());
  const before = await fetchInvoices();
  const invoice = before.find(({ status }) => status === 'PAID')!;
  const payment = app.getState().transactions[account]!.data.find(({ type }) => type === 'CREDIT')!;
  await app.run(linkDocumentToTransaction(invoice, payment));
  await app.run(getTransactionComplementaryInfo(payment));

  const notes = selectTransaction(account, payment.id)(app.getState())?.complementaryInformations;
  expect(notes?.transactionAttachment?.id).toBe(invoice.id);
  // The notes hold one amount for each rate and the invoice holds a total, so the amounts are
  // added up. The comparison leaves room for rounding, less than 0.05.
  const vat = notes!.vat!.reduce((total, { amount }) => total + amount, 0);
  expect(vat).toBeCloseTo(invoice.totalVAT!, 1);
  const after = await fetchInvoices();
  // An invoice can't be offered twice: the list is shorter by exactly this one until the link is
  // removed.
  expect(after).toHaveLength(before.length - 1);
  expect(after.map(({ id }) => id)).not.toContain(invoice.id);

  // The payment is looked up again, because the variable dates from before the link and shows no
  // attachment to delete.
  await app.run(deleteTransactionAttachment(selectTransaction(account, payment.id)(app.getState())!));
  expect((await fetchInvoices()).map(({ id }) => id)).toContain(invoice.id);
});
