import {
  deleteTransactionAttachment,
  fetchInvoicesToLinkToTransaction,
  fetchTransactions,
  getTransactionComplementaryInfo,
  linkDocumentToTransaction,
  postTransactionAttachment,
  updateDebitTransactionCategory,
  updateDebitTransactionIsProfessional,
  updateTransactionNote,
  updateTransactionVat,
  validateTransactionAttachment,
} from '@/business/bank/transactions/transactionsActions';
import { selectTransaction } from '@/business/bank/transactions/transactionsSelectors';
import type {
  BankTransaction,
  ComplementaryInformations,
  ReceiptReading,
} from '@/business/bank/transactions/transactionsTypes';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import type { Document } from '@/business/invoice/documentTypes';
import { selectAlert } from '@/core/alerts/alertSlice';
import { type Application, startApplication } from '@/testing/startApplication';
import { sendRequest } from '../../../../sandbox/sendRequest';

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

async function openAs(name: string, account: string) {
  await app.signIn(`${name}@mail.example`);
  await app.run(fetchUserCorporate());
  await app.run(fetchTransactions({ accountId: account }));
}
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await app.sandbox.reset();
  await openAs('camille', accountId);
  const noted = Object.keys(await app.sandbox.state('bookkeeping'));
  const debits = app.getState().transactions[accountId]!.data.filter(({ type }) => type === 'DEBIT');
  [notedId] = noted;
  newId = debits.findLast(({ id }) => !noted.includes(id))!.id;
});

const find = (id: string): BankTransaction => selectTransaction(accountId, id)(app.getState())!;
const readStored = async (id: string) => (await app.sandbox.state('bookkeeping'))[id];
const countChanges = async () =>
  (await app.sandbox.requests()).filter(({ method }) => method === 'PUT').length;

test('a note saved after a reload of the list keeps what else the server holds', async () => {
  const before = await readStored(notedId);
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  await app.run(fetchTransactions({ accountId }));
  expect(find(notedId).complementaryInformations).toBeUndefined();

  await app.run(updateTransactionNote(find(notedId), 'Rentrée'));
  expect(await readStored(notedId)).toMatchObject({ ...before, note: 'Rentrée' });
  expect(find(notedId).complementaryInformations).toEqual(await readStored(notedId));
});

test('the first note on a transaction brings its date, type and amount along', async () => {
  const { transactionDate, amount } = find(newId);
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

test('nothing is sent while the server’s notes can’t be read', async () => {
  await app.sandbox.fail({ method: 'GET', path: '/services/*', status: 500 });
  await expect(app.run(updateTransactionNote(find(notedId), 'Rentrée'))).rejects.toThrow();
  expect(await countChanges()).toBe(0);
  expect(selectAlert(app.getState())).toMatchObject({
    title: 'Une erreur est survenue',
    message: expect.stringContaining('informations de votre transaction'),
  });
});

test('a change made while another one still reads the notes is not lost', async () => {
  await app.sandbox.fail({ method: 'GET', path: '/services/*', delay: 150, status: 404, once: true });
  const note = app.run(updateTransactionNote(find(newId), 'Gare'));
  await new Promise((resolve) => setTimeout(resolve, 50));
  await app.run(updateDebitTransactionCategory(find(newId), 'Taxi'));
  await note;
  expect(await readStored(newId)).toMatchObject({
    debitCategory: 'Taxi',
    note: 'Gare',
    isProfessional: true,
  });
});

/** Sends the picture of a receipt, and confirms what is read on it. */
async function validate() {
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
        const changes = [
          app.run(updateTransactionNote(find(notedId), 'Gare')),
          app.run(updateDebitTransactionCategory(find(notedId), 'Taxi')),
        ];
        await app.run(fetchTransactions({ accountId }));
        expect(find(notedId).complementaryInformations).toBeUndefined();
        await app.run(getTransactionComplementaryInfo(find(notedId)));
        await Promise.all(changes);
      },
      { isProfessional: true, note: 'Gare', debitCategory: 'Taxi' },
    ],
  ])('%s', async (_, change, expected) => {
    await app.run(getTransactionComplementaryInfo(find(notedId)));
    await app.sandbox.fail({ method: 'PUT', path: '/services/*', delay: 300, once: true });
    flip(false);
    // By then it has been carried out, whatever came before or after it.
    const isOver = new Promise((resolve) => setTimeout(resolve, 500));
    expect(find(notedId).complementaryInformations?.isProfessional).toBe(false);
    await change();
    await isOver;
    const stored = await readStored(notedId);
    expect(stored).toMatchObject(expected);
    expect(find(notedId).complementaryInformations).toEqual(stored);
  });
});

test('notes on two transactions are both saved, though the first one’s record is still being read', async () => {
  await app.sandbox.fail({ method: 'GET', path: '/services/*', delay: 200, once: true });
  const first = app.run(updateTransactionNote(find(notedId), 'Gare'));
  await app.run(updateTransactionNote(find(newId), 'Port'));
  await first;
  expect([await readStored(notedId), await readStored(newId)]).toMatchObject([
    { note: 'Gare', debitCategory: 'Achat' },
    { note: 'Port' },
  ]);
});

test('a note that can’t be saved stays on the screen', async () => {
  await app.run(getTransactionComplementaryInfo(find(notedId)));
  await app.sandbox.fail({ method: 'PUT', path: '/services/*', status: 500 });
  await expect(app.run(updateTransactionNote(find(notedId), 'Rentrée'))).rejects.toThrow();
  expect(find(notedId).complementaryInformations?.note).toBe('Rentrée');
});

describe('a receipt', () => {
  test('is read, then attached with the other notes kept, and can be taken off again', async () => {
    // The list was reloaded, so that the store holds no notes.
    await validate();
    const notes = find(notedId).complementaryInformations!;
    expect(notes).toMatchObject({ debitCategory: 'Repas', note: 'Cahiers pour l’atelier' });
    const { url } = notes.transactionAttachment!.file;
    expect(url).toMatch(/\.png$/);
    expect((await sendRequest('GET', url)).headers['content-type']).toBe('image/png');
    expect(app.getState().accounts.justUploadedComplementaryInfo).toBe(true);
    await app.run(fetchTransactions({ accountId }));
    expect(find(notedId).missing).toBeUndefined();

    await app.run(getTransactionComplementaryInfo(find(notedId)));
    await app.run(deleteTransactionAttachment(find(notedId)));
    expect(find(notedId).complementaryInformations).toMatchObject({ debitCategory: 'Repas' });
    expect(find(notedId).complementaryInformations?.transactionAttachment).toBeUndefined();
    expect(await readStored(notedId)).not.toHaveProperty('transactionAttachment');
  });

  test('that can’t be read is refused with its code', async () => {
    await app.sandbox.act('next-receipt', { outcome: 'foreign currency' });
    await expect(app.run(postTransactionAttachment(find(notedId), PICTURE))).rejects.toMatchObject({
      message: 'jenji_currency_not_supported',
    });
  });

  test('that isn’t there can’t be deleted', async () => {
    const before = await app.sandbox.requests();
    await expect(app.run(deleteTransactionAttachment(find(newId)))).rejects.toThrow('not attachment found');
    expect(await app.sandbox.requests()).toEqual(before);
  });
});

test('a linked invoice becomes the document of the payment and can’t be linked again', async () => {
  const account = 'account-10000004';
  await openAs('thomas', account);
  const fetchInvoices = () => app.run<Document[]>(fetchInvoicesToLinkToTransaction());
  const before = await fetchInvoices();
  const invoice = before.find(({ status }) => status === 'PAID')!;
  const payment = app.getState().transactions[account]!.data.find(({ type }) => type === 'CREDIT')!;
  await app.run(linkDocumentToTransaction(invoice, payment));

  const notes = selectTransaction(account, payment.id)(app.getState())?.complementaryInformations;
  expect(notes?.transactionAttachment?.id).toBe(invoice.id);
  const vat = notes!.vat!.reduce((total, { amount }) => total + amount, 0);
  expect(vat).toBeCloseTo(invoice.totalVAT!, 1);
  const after = await fetchInvoices();
  expect(after).toHaveLength(before.length - 1);
  expect(after.map(({ id }) => id)).not.toContain(invoice.id);
});
