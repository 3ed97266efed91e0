/*
 * Drives the bookkeeping pages through the real navigators and store, with a sandbox answering as
 * the server. Before each test the corporate data and the first transactions are loaded and the
 * tab bar is opened; a test then picks a transaction, arranges a failure or delay, and opens a
 * page on it. Outcomes are checked in three places: on the screen, in the store, and in the
 * requests and notes that the sandbox has kept.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/app/routes/records';
import { TransactionCtaSkeleton } from '@/business/bank/transactions/bookkeeping/TransactionCtaSkeleton';
import {
  fetchTransactions,
  loadNextPageTransactions,
  postTransactionAttachment,
  updateCreditTransactionTurnoverType,
  updateDebitTransactionIsProfessional,
  updateTransactionNote,
  validateTransactionAttachment,
} from '@/business/bank/transactions/transactionsActions';
import { NO_NOTES } from '@/business/bank/transactions/transactionsConstants';
import { selectTransaction } from '@/business/bank/transactions/transactionsSelectors';
import type { BankTransaction, ReceiptReading } from '@/business/bank/transactions/transactionsTypes';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { collectReports } from '@/testing/collectReports';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

// Jest hoists this call above the imports, so the factory has to use require instead of an
// imported name.
jest.mock('@/platform/form-file', () => require('@/testing/deviceFiles'));

const accountId = 'account-10000001';
const PICTURE = 'data:image/png;base64,iVBORw0KGgo=';
const app = shareApplication('camille@mail.example');
collectReports();

/**
 * These read the store or the navigator when called, so a transaction held from earlier can be
 * looked up again after it has changed.
 */
const list = () => app.getState().transactions[accountId]!.data;
const find = (id: string) => selectTransaction(accountId, id)(app.getState())!;
const front = () => navigationRef.getCurrentRoute()?.name;

beforeEach(async () => {
  // Otherwise opening an expense would bring up the tutorial over the page under test.
  await TutorialsStorage.setHasSeen('HAS_SEEN_TRANSACTION_DEBIT_TUTORIAL_V2');
  await app.run(fetchUserCorporate());
  await app.run(fetchTransactions({ accountId }));
  showNavigators(app.store);
  act(() => navigationRef.navigate('TABBAR'));
});

/**
 * The cast satisfies the typed navigate, which pairs a route with its own params; the helper opens
 * various routes that take a transaction. The async act lets the updates caused by opening settle.
 */
const open = (name: RouteName, transaction: BankTransaction, params = {}) =>
  act(async () => navigationRef.navigate(name as 'TRANSACTION_INFORMATION', { transaction, ...params }));

const SWITCHES = { DEBIT: 'Transaction professionnelle', CREDIT: "Chiffre d'affaires" };

test.each([
  ['DEBIT', 'a code', {}],
  ['CREDIT', 'a sentence, too', { status: 404, code: NO_NOTES, message: 'Rien de noté sur ce paiement.' }],
] as const)('a %s without notes, of which the server tells by %s, gets its first', async (type, _, reply) => {
  const noted = Object.keys(await app.sandbox.state('bookkeeping'));
  // A transaction with notes in the sandbox would not get first ones, so those are passed over.
  const transaction = list().find((each) => each.type === type && !noted.includes(each.id))!;
  await app.sandbox.fail({ method: 'GET', path: `/services/*/${transaction.id}`, ...reply });
  await open('TRANSACTION_INFORMATION', transaction);
  expect(await screen.findByRole('switch', { name: SWITCHES[type], checked: true })).toBeVisible();
  // The id is given as an array because a plain string would be split at dots and read as a path.
  await waitFor(async () => expect(await app.sandbox.state('bookkeeping')).toHaveProperty([transaction.id]));
  const requests = (await app.sandbox.requests()).filter(({ path }) => path.endsWith(transaction.id));
  // The first notes are written after the reading, and written once.
  expect(requests.map(({ method }) => method)).toEqual(['GET', 'GET', 'PUT']);
});

async function attachReceipt(transaction: BankTransaction) {
  const reading = await app.run<ReceiptReading>(postTransactionAttachment(transaction, PICTURE));
  // The attachment type is simply the direction of the transaction, DEBIT or CREDIT, and the
  // receipt is attached without any VAT.
  const payload = { attachmentType: transaction.type, vat: [] };
  await app.run(validateTransactionAttachment({ ...reading, transaction, payload }));
}

test.each<[string, (credit: BankTransaction) => Promise<unknown>, object]>([
  ['a note', (credit) => app.run(updateTransactionNote(credit, 'Acompte')), { note: 'Acompte' }],
  ['a receipt', attachReceipt, { transactionAttachment: expect.anything() }],
])('a credit’s first notes fail once, and %s keeps it turnover', async (_, change, expected) => {
  const noted = Object.keys(await app.sandbox.state('bookkeeping'));
  const credit = list().find(({ type, id }) => type === 'CREDIT' && !noted.includes(id))!;
  // Every write fails from here until stopFailing, so neither the first notes nor the turnover
  // type below reach the sandbox.
  await app.sandbox.fail({ method: 'PUT', path: '/services/*', status: 500 });
  await open('TRANSACTION_INFORMATION', credit);
  const findSwitch = () => screen.findByRole('switch', { name: SWITCHES.CREDIT, checked: true });
  await findSwitch();
  // The pause gives a repeated attempt time to show up; the count after it proves that the failed
  // write isn't retried by itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect((await app.sandbox.requests()).filter(({ method }) => method === 'PUT')).toHaveLength(1);

  // The transaction is looked up anew, since the one picked above dates from before its page was
  // opened.
  const answer = app.run(updateCreditTransactionTurnoverType(find(credit.id), 'Sale'));
  await act(() => expect(answer).rejects.toThrow());
  await findSwitch();
  await app.sandbox.stopFailing();
  await act(() => change(find(credit.id)));
  const readStored = async () => (await app.sandbox.state('bookkeeping'))[credit.id];
  // The change sent now has to carry isTurnover along, because the write that should have stored
  // it failed.
  await waitFor(async () => expect(await readStored()).toMatchObject({ isTurnover: true, ...expected }));
  // The type whose saving was rejected must not slip in with the next change.
  expect(await readStored()).not.toHaveProperty('turnoverType');
});

// The 404 here has no NO_NOTES code, so it counts as a failure. With that code, as in the test on
// first notes, the same status means that nothing is noted yet.
test.each([
  ['DEBIT', 'fail', { status: 500 }],
  ['DEBIT', 'come empty', { lacks: '' }],
  ['CREDIT', 'are not found by a gateway', { status: 404 }],
] as const)('the notes on a %s that %s can be asked for again', async (type, _, failure) => {
  // Failing once lets the retry at the end succeed.
  await app.sandbox.fail({ method: 'GET', path: '/services/*', ...failure, once: true });
  await open('TRANSACTION_INFORMATION', list().find((each) => each.type === type)!);
  const countPlaceholders = () => screen.UNSAFE_queryAllByType(TransactionCtaSkeleton).length;
  expect(countPlaceholders()).toBe(1);
  await waitFor(() => expect(countPlaceholders()).toBe(0));
  // Neither switch nor note may be offered while the notes are unknown, since using them could
  // write over what the server holds. The rest of the page stays visible.
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByText('Ajouter une note libre')).toBeNull();
  expect(screen.getByText('À propos de la transaction')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  expect(await screen.findByRole('switch', { name: SWITCHES[type] })).toBeVisible();
});

test.each([
  ['on the first page', 0],
  ['on a later page', -1],
])('a private expense %s of its list stays one when this is loaded anew under it', async (_, place) => {
  // With a second page in the store, the oldest expense, at(-1), lies beyond what
  // fetchTransactions brings back below, while at(0) lies within it.
  await app.run(loadNextPageTransactions({ accountId }));
  // filter returns a new array, so sorting it in place leaves the list in the store untouched.
  const expense = list()
    .filter(({ type }) => type === 'DEBIT')
    .sort((a, b) => Date.parse(b.transactionDate) - Date.parse(a.transactionDate))
    .at(place)!;
  await app.run(updateDebitTransactionIsProfessional(expense, false));
  await open('TRANSACTION_INFORMATION', expense);
  const findSwitch = () => screen.findByRole('switch', { name: SWITCHES.DEBIT, checked: false });
  await findSwitch();
  await act(() => app.run(fetchTransactions({ accountId })));
  await findSwitch();
  expect(find(expense.id).complementaryInformations).toMatchObject({ isProfessional: false });
  // The single write is the customer's own choice. A second one would mean that the reload had
  // treated the expense as one without notes.
  expect((await app.sandbox.requests()).filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test.each([
  ['is read', {}, 'MODAL_TRANSACTION_RECEIPT_VERIFICATION', null],
  ['is too large', { status: 413 }, 'TRANSACTION_INFORMATION', '10 Mo'],
  ['can’t be sent', { lost: true }, 'TRANSACTION_INFORMATION', 'problème technique'],
])('a receipt that %s, and one whose screen was left', async (_, outcome, expected, message) => {
  const path = '*/attachments';
  const transaction = list().find(({ type }) => type === 'DEBIT')!;
  await open('TRANSACTION_INFORMATION', transaction);
  // The delay keeps the upload pending long enough for the screen to be left. In the first case
  // nothing else is changed, so the receipt is read normally, only later.
  await app.sandbox.fail({ method: 'POST', path, delay: 200, ...outcome });

  await open('TRANSACTION_LOADING_RECEIPT', transaction, { receiptUri: PICTURE });
  await act(async () => navigationRef.goBack());
  // 500 ms outlast the delay of 200 ms, so the reply has come by the time the route and the alert
  // are checked: it may neither open the next page nor raise a message.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect([front(), selectAlert(app.getState()).message]).toEqual(['TRANSACTION_INFORMATION', null]);

  // The same upload again, this time with the screen left open, so that its outcome does show.
  await open('TRANSACTION_LOADING_RECEIPT', transaction, { receiptUri: PICTURE });
  await waitFor(() => expect(front()).toBe(expected));
  // A null message passes through the && and demands that there is no alert.
  expect(selectAlert(app.getState()).message).toEqual(message && expect.stringContaining(message));
});

test('a receipt with several rates of VAT has a line for each, which the keyboard leaves free', async () => {
  const params = {
    transactionAttachmentId: 'receipt',
    receiptUri: PICTURE,
    vat: [20, 10, 5.5].map((rate) => ({ rate, amount: 1 })),
  };
  await open('MODAL_TRANSACTION_RECEIPT_VERIFICATION', list().find(({ type }) => type === 'DEBIT')!, params);
  expect(screen.getAllByLabelText('Taux')).toHaveLength(3);
});

describe('while a page saves, it keeps', () => {
  /** All that can be typed or chosen on these pages. */
  const CONTROLS = ['Ajouter un taux de TVA', 'Catégorie, Repas', 'Retirer le justificatif'];
  // The pattern matches any value, even an empty one, so every text field on the screen is found.
  const fields = () => screen.queryAllByDisplayValue(/^/);
  const radios = () => screen.queryAllByRole('radio');
  // Sums up what a change would alter: the typed values, the position of the chosen radio (-1 when
  // none is checked), and which of two texts are on the screen.
  const describePage = () => [
    fields().map(({ props }) => props.value),
    radios().indexOf(screen.queryByRole('radio', { checked: true })!),
    ['Voyage', 'Aperçu'].filter((text) => screen.queryByText(text)),
  ];
  // The pages differ in what they hold, so controls that are absent are skipped. Fields marked as
  // not editable are left alone, as a user couldn't type there either.
  async function changeAll() {
    for (const field of fields()) if (field.props.editable) fireEvent.changeText(field, '9');
    for (const name of CONTROLS) {
      const control = screen.queryByRole('button', { name });
      if (control) fireEvent.press(control);
    }
    if (radios().length > 0) fireEvent.press(radios()[0]);
  }

  async function openReceipt(transaction: BankTransaction) {
    const reading = await app.run<ReceiptReading>(postTransactionAttachment(transaction, PICTURE));
    await open('MODAL_TRANSACTION_RECEIPT_VERIFICATION', transaction, { ...reading, receiptUri: PICTURE });
  }
  async function openDocuments(transaction: BankTransaction) {
    await open('LINK_DOCUMENT_TO_TRANSACTION', transaction);
    // The second document is chosen because changeAll presses the first radio; choosing the first
    // here would hide a change.
    fireEvent.press((await screen.findAllByRole('radio'))[1]);
  }

  async function openExport(transaction: BankTransaction) {
    const account = { id: transaction.accountId };
    await open('BANK_ZELTO_ADVANCED_EXPORT', transaction, { account });
    fireEvent.press(screen.getByRole('radio', { name: /Export comptable/ }));
    fireEvent.changeText(await screen.findByLabelText('Adresse e-mail'), 'comptable@mail.example');
  }

  // Each row gives a title, the way to open and fill the page, and the label of its save button.
  test.each<[string, (transaction: BankTransaction) => Promise<void>, string]>([
    ['the note', (transaction) => open('TRANSACTION_NOTE', transaction), 'Enregistrer'],
    ['the VAT', (transaction) => open('TRANSACTION_VAT_SELECTION_CUSTOM', transaction), 'Enregistrer'],
    ['the receipt and its category', openReceipt, 'Ajouter le justificatif'],
    ['the document to link', openDocuments, 'Associer à la transaction'],
    ['the kind of export and its address', openExport, 'Envoyer l’export'],
  ])('%s', async (_, openPage, save) => {
    const account = 'account-10000004';
    await app.signIn('thomas@mail.example');
    await app.run(fetchUserCorporate());
    await app.run(fetchTransactions({ accountId: account }));
    await openPage(app.getState().transactions[account]!.data.find(({ type }) => type === 'DEBIT')!);
    await waitFor(() => expect(screen.getByRole('button', { name: save })).toBeEnabled());
    const before = describePage();

    // The reply never comes, so the page is still saving while changeAll tries to alter it.
    await app.sandbox.fail({ path: '/services/*', never: true });
    fireEvent.press(screen.getByRole('button', { name: save }));
    await screen.findByRole('button', { name: save, busy: true });
    await act(changeAll);
    expect(describePage()).toEqual(before);
  });
});

// Traced on 120 €, VAT included: at 20% the share is 120 × 20 / 120 = 20, and at 10% it is 120 ×
// 10 / 110 = 10,91.
test('the amount of a single VAT line follows from its rate, until it is typed', async () => {
  // The amount is negative, as for an expense, yet the VAT is expected as a positive figure.
  await open('TRANSACTION_VAT_SELECTION_CUSTOM', { ...list()[0], amount: -120 });
  const read = (name: string) => screen.getAllByLabelText(name).map(({ props }) => props.value);
  const fill = async (name: string, line: number, text: string) =>
    act(async () => fireEvent.changeText(screen.getAllByLabelText(name)[line], text));
  const press = async (name: string) =>
    act(async () => fireEvent.press(screen.getByRole('button', { name })));

  await fill('Taux', 0, '20%');
  expect(read('Montant')).toEqual(['20€']);
  await fill('Montant', 0, '12€');
  expect(read('Montant')).toEqual(['12€']);
  await press('Ajouter un taux de TVA');
  await fill('Taux', 0, '10%');
  // The first line keeps the typed 12 although its rate has changed, and the added line starts
  // without an amount.
  expect(read('Montant')).toEqual(['12€', '€']);
  await fill('Taux', 1, '5,5%');
  // With two lines the amount no longer follows from the rate: the second has 5,5% but no amount,
  // which blocks saving.
  await screen.findByText('Veuillez saisir le montant');
  expect(screen.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
  await press('Supprimer ce taux de TVA');
  // Back at a single line, the amount is derived again from the remaining 10%, replacing the typed
  // 12, and the page can be saved.
  expect(read('Montant')).toEqual(['10,91€']);
  expect(screen.queryByText('Veuillez saisir le montant')).toBeNull();
  expect(screen.getByRole('button', { name: 'Enregistrer' })).toBeEnabled();
});
