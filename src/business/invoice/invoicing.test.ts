/*
 * Runs the work on invoices and quotes from end to end: actions go to the store of a started
 * application, its sagas talk to a sandboxed service, and the tests compare the editor, the lists,
 * the counts and the banner with what the sandbox has stored. `app.run` gives the outcome of an
 * action, while `dispatch` sends one without waiting for it. Most tests begin with `write`, which
 * leaves the saved document in the editor, where `validate` finds its id. Delays, failures and
 * lost replies have to be ordered from the sandbox before the step they are meant for.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { addAndSelectCustomer, editCustomer } from '@/business/invoice/customerActions';
import { selectCustomersByStatus } from '@/business/invoice/customerSelectors';
import { removeCustomer } from '@/business/invoice/customerSlice';
import {
  convertToInvoice,
  deleteDocument,
  getLastDocumentNumber,
  loadDocuments,
  persistDocument,
  previewDocument,
  shareDocumentPdf,
  updateDocumentStatus,
  validateDocument,
} from '@/business/invoice/documentActions';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import {
  selectChosenStatus,
  selectDocumentEditor,
  selectDocumentsCountByStatus,
  selectEstimates,
  selectInvoices,
  selectLoadedDocuments,
} from '@/business/invoice/documentSelectors';
import {
  addDocumentEditorService,
  setDocumentEditor,
  setDocumentEditorClient,
  setDocumentEditorDiscount,
  updateDocumentEditor,
} from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor, DocumentItem } from '@/business/invoice/documentTypes';
import { buildLine } from '@/business/invoice/screens/editor/lineForm';
import { signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { shownFiles } from '@/testing/deviceFiles';
import { inTimeZone } from '@/testing/inTimeZone';
import { shareApplication } from '@/testing/startApplication';

// Jest lifts this call above the imports, so the factory has to load the module itself. The
// application and this test then share one `shownFiles` array, which collects what would have been
// shown or shared.
jest.mock('@/platform/files', () => require('@/testing/deviceFiles'));

const LOAD_FAILED = /^Les informations n'ont pas pu être chargées/;
const OTHER = { id: 'customer-1', name: 'Mairie' };
const CUSTOMER = { name: 'Galerie Lumière', email: 'compta@galerie.example', address: { city: 'Quimper' } };

/**
 * Computes amounts that agree with each other, without rounding them: `line('b', 1.5, 100)` has
 * 150 without VAT, 30 of VAT and 180 with it.
 */
const line = (id: string, quantity: number, unitPriceWithoutVAT: number): DocumentItem => {
  const totalWithoutVAT = quantity * unitPriceWithoutVAT;
  const [totalVAT, totalWithVAT] = [totalWithoutVAT * 0.2, totalWithoutVAT * 1.2];
  const amounts = { unitPriceWithoutVAT, totalWithoutVAT, totalVAT, totalWithVAT };
  return { id, name: `Ligne ${id}`, quantity, VATRate: 0.2, ...amounts };
};

// An invoice is due at noon in UTC, which is the next day in Auckland.
inTimeZone('Europe/Paris');
const app = shareApplication('camille@mail.example');
beforeEach(async () => {
  await app.run(fetchUserCorporate());
});

const dispatch = (action: UnknownAction) => app.store.dispatch(action);
const editor = () => selectDocumentEditor(app.getState());
const shownStatus = () => selectChosenStatus(app.getState());
const banner = () => selectAlert(app.getState()).title;
const countDocuments = async () => (await app.sandbox.state('documents')).filter(isMine).length;
const isMine = ({ corporateId }: { corporateId: string }) => corporateId === 'corporate-camille';
/**
 * Resolves once the sandbox has received a request for exactly this path and hasn't answered it.
 * It looks again and again without a limit of its own, so a request answered between two looks
 * would be missed: callers order a delay first.
 */
async function isRunning(path: string) {
  while (!(await app.sandbox.requests()).some((request) => request.path === path && !request.status));
}
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Waits until these statuses hold documents, and no others. */
const expectCounts = (expected: object, type: 'invoices' | 'estimates' = 'invoices') =>
  waitFor(() => {
    // Statuses without documents are dropped before the comparison, so `{}` expects that nothing
    // is left. The counts are loaded after an order has already given its outcome, hence the
    // repeated look.
    const counts = Object.entries(selectDocumentsCountByStatus(app.getState())[type]);
    expect(Object.fromEntries(counts.filter(([, count]) => count > 0))).toEqual(expected);
  });

/**
 * The order matters: `setDocumentEditor` replaces the whole record, so customer and lines have to
 * come after it, and the customer is awaited so that the save includes it.
 */
async function write(type: EnumDocumentType, ...lines: DocumentItem[]): Promise<Document> {
  dispatch(setDocumentEditor({ type }));
  await app.run(addAndSelectCustomer(CUSTOMER));
  for (const each of lines) dispatch(addDocumentEditorService(each));
  return app.run<Document>(persistDocument());
}

/**
 * Gives only the term that belongs to the type. For an invoice, 30 days from 17 December 2026 lead
 * to 16 January 2027, the due date that the first test expects.
 */
const validation = (documentNumber: string, type: EnumDocumentType = 'INVOICE') => ({
  validatedAt: '2026-12-17T09:05:07.000Z',
  documentNumber,
  ...(type === 'INVOICE' ? { invoicePaymentDays: 30 } : { estimateAcceptationDays: 15 }),
});

const validate = async (documentNumber: string) =>
  app.run(validateDocument({ documentId: editor().id!, documentValidation: validation(documentNumber) }));

test('an invoice is written, saved, previewed, validated, sent, paid and shared', async () => {
  // Uses up the number 'FA 2026/01', so that the second invoice can run into it.
  await write('INVOICE', line('a', 1, 10));
  await validate('FA 2026/01');

  dispatch(setDocumentEditor({ type: 'INVOICE' }));
  await app.run(addAndSelectCustomer(CUSTOMER));
  dispatch(addDocumentEditorService(line('a', 3, 11.11)));
  dispatch(addDocumentEditorService(line('b', 1.5, 100)));
  dispatch(setDocumentEditorDiscount(0.1));
  // The lines come to 33.33 + 150 = 183.33; less 10 % that is 164.997, rounded to 165. VAT of 20 %
  // adds 33, which makes 198.
  const totals = { totalWithoutVAT: 165, totalVAT: 33, totalWithVAT: 198 };
  expect(editor()).toMatchObject(totals);
  const { id } = await app.run<Document>(persistDocument());
  expect(editor()).toMatchObject({ id, status: 'DRAFT', dueDate: '', customer: CUSTOMER, ...totals });
  await expectCounts({ ALL: 2, DRAFT: 1, WAITING: 1 });

  expect(await app.run(getLastDocumentNumber({ documentId: id }))).toBe('FA 2026/01');
  const preview = (number: string) =>
    app.run(previewDocument({ documentId: id, documentValidation: validation(number) }));
  // A number in use is an answer and not a failure: the action resolves with this error, for a
  // preview as for a validation, and no banner appears.
  const taken = { error: 'document_number_already_taken' };
  expect(await preview('FA 2026/01')).toEqual(taken);
  expect(await validate('FA 2026/01')).toEqual(taken);
  expect(banner()).toBeNull();
  // The beginning of every PDF, in base64.
  expect(await preview('FA 2026/02')).toEqual({ base64PDF: expect.stringMatching(/^JVBERi0/) });
  // A preview leaves its number in the editor, but the document is still a draft.
  expect(editor()).toMatchObject({ status: 'DRAFT', documentNumber: 'FA 2026/02' });

  const validated = { id, status: 'WAITING', documentNumber: 'FA 2026/02', dueDate: '16/01/2027' };
  expect(await validate('FA 2026/02')).toMatchObject(validated);
  expect(editor()).toMatchObject(validated);
  await expectCounts({ ALL: 2, WAITING: 2 });
  await app.run(updateDocumentStatus({ id, status: 'SENT' }));
  await expectCounts({ ALL: 2, WAITING: 1, SENT: 1 });
  await app.run(updateDocumentStatus({ id, status: 'PAID' }));
  await expectCounts({ ALL: 2, WAITING: 1, PAID: 1 });
  // The change of status left the rest as it was.
  expect(selectInvoices(app.getState())[0]).toMatchObject({ id, status: 'PAID', ...totals });

  await app.run(shareDocumentPdf({ documentId: id }));
  // In the file's name the number loses its space and its slash becomes a dash; the subject keeps
  // the number as it was written.
  expect(shownFiles).toEqual([
    {
      name: 'Facture-FA2026-02.pdf',
      address: expect.stringMatching(/^%PDF/),
      sharedWith: { email: 'compta@galerie.example', subject: 'Facture-FA 2026/02' },
    },
  ]);
});

describe('an issued invoice', () => {
  beforeEach(async () => {
    // The array belongs to its module and outlasts each test. It is emptied in place, because a
    // new array would not be the one that the mocked module fills.
    shownFiles.splice(0);
    await write('INVOICE', line('a', 1, 10));
    await validate('2027-01');
  });
  const share = () => app.run(shareDocumentPdf({ documentId: editor().id! }));

  // The address is looked up when the document is shared, not when it was issued. An erased
  // address must not bring back the old one, but once the customer is gone from the store, the
  // address kept in the document still serves.
  test.each<[string, (id: string) => unknown, string | undefined]>([
    ['corrected', (id) => app.run(editCustomer({ id, email: 'neuf@mail.example' })), 'neuf@mail.example'],
    ['erased', (id) => app.run(editCustomer({ id, email: '' })), undefined],
    ['lost with the customer', (id) => dispatch(removeCustomer({ customerId: id })), CUSTOMER.email],
  ])('is shared with the customer’s present address: %s', async (_case, change, email) => {
    await change(editor().customer!.id);
    await share();
    expect(shownFiles).toMatchObject([{ sharedWith: { email } }]);
  });

  test.each<[string, () => DocumentEditor, number]>([
    ['isn’t offered over another one', () => ({ type: 'INVOICE' }), 0],
    ['is offered when it was opened again', editor, 1],
  ])('whose file comes late %s', async (_case, getNext, times) => {
    // The file is held up for 200 ms, so that the editor can change while it is on its way. What
    // counts is which document is in the editor on its arrival: the same one put there anew still
    // gets its file, a blank one doesn't.
    const path = '/invoice/documents/*/document.pdf';
    await app.sandbox.fail({ path, replyDelay: 200, once: true });
    const sharing = share();
    await isRunning(`/invoice/documents/${editor().id}/document.pdf`);
    dispatch(setDocumentEditor(getNext()));
    await sharing;
    expect(shownFiles).toHaveLength(times);
  });
});

test.each(['', '5,5'])(
  'half cents of two lines with a rate of "%s" come to what is invoiced',
  async (VATRate) => {
    // Each line comes to 1.5 × 33.33 = 49.995. Rounded one by one, the two make 100.00, but added
    // up first they make 99.99. The editor therefore has to round as the service does, or its
    // totals would change with the save.
    const half = { quantity: '1,5', unitPriceWithoutVAT: '33,33', VATRate };
    dispatch(setDocumentEditor({ type: 'INVOICE' }));
    for (const name of ['Pose', 'Reprise']) {
      dispatch(addDocumentEditorService(buildLine({ ...half, name, description: '', unit: '' }, name)));
    }
    const { totalWithoutVAT, totalVAT, totalWithVAT } = editor();
    await app.run(persistDocument());
    expect(editor()).toMatchObject({ totalWithoutVAT, totalVAT, totalWithVAT });
  },
);

test('a quote becomes an invoice and stays as it was', async () => {
  const quote = await write('ESTIMATE', line('a', 2, 50));
  const invoice = await app.run<Document>(convertToInvoice({ documentId: quote.id }));
  expect(invoice).toMatchObject({ type: 'INVOICE', status: 'DRAFT', totalWithoutVAT: 100 });
  // The editor moves on to the new invoice, while the list of quotes still holds the record that
  // was saved.
  expect(editor()).toEqual(invoice);
  expect(selectInvoices(app.getState())).toEqual([invoice]);
  expect(selectEstimates(app.getState())).toEqual([quote]);
  await expectCounts({ ALL: 1, DRAFT: 1 }, 'invoices');
  await expectCounts({ ALL: 1, DRAFT: 1 }, 'estimates');
});

test('a quote that was left and opened again while it became an invoice stays open', async () => {
  const quote = await write('ESTIMATE', line('a', 2, 50));
  const conversion = app.run(convertToInvoice({ documentId: quote.id }));
  // Putting even the same quote into the editor counts as having left it: the invoice that arrives
  // afterwards goes to its list and no longer replaces what is open.
  dispatch(setDocumentEditor(quote));
  await conversion;
  expect(editor()).toEqual(quote);
});

describe('a save', () => {
  test('that comes while another one is on its way changes the same document', async () => {
    dispatch(setDocumentEditor({ type: 'INVOICE', title: 'Un' }));
    const first = app.run<Document>(persistDocument());
    dispatch(updateDocumentEditor({ title: 'Deux' }));
    // Ordered before the first save has brought an id. It waits in the queue and must then use the
    // id that the first one received, or there would be two documents.
    const second = app.run<Document>(persistDocument());
    expect((await second).id).toBe((await first).id);
    expect(await countDocuments()).toBe(1);
    expect(selectInvoices(app.getState())).toMatchObject([{ title: 'Deux' }]);
  });

  test('leaves alone what was changed meanwhile', async () => {
    dispatch(setDocumentEditor({ type: 'INVOICE', title: 'Un', items: [line('a', 1, 10)] }));
    await app.sandbox.fail({ method: 'POST', path: '/invoice/documents', delay: 100 });
    const save = app.run<Document>(persistDocument());
    // Added while the save, delayed by 100 ms, is on its way. The answer knows only line 'a', so
    // the editor may take the id from it but not the lines: 10 + 5 = 15 without VAT, 12 + 6 = 18
    // with it.
    dispatch(addDocumentEditorService(line('b', 1, 5)));
    const { id } = await save;
    expect(editor()).toMatchObject({ id, title: 'Un', totalWithoutVAT: 15, totalWithVAT: 18 });
    expect(editor().items).toHaveLength(2);
  });

  test('writes nothing into another document, and still finds its own', async () => {
    await app.sandbox.fail({ method: 'POST', path: '/invoice/documents', delay: 100, once: true });
    dispatch(setDocumentEditor({ type: 'INVOICE', title: 'Un' }));
    const first = app.run<Document>(persistDocument());
    dispatch(updateDocumentEditor({ title: 'Deux' }));
    const second = app.run<Document>(persistDocument());
    // Long enough for the first save to set off and well within its delay of 100 ms, so both saves
    // are still open when the editor turns to a quote. The second one then has to find 'Deux' and
    // the id of its document elsewhere than in the editor.
    await pause(30);
    dispatch(setDocumentEditor({ type: 'ESTIMATE' }));
    expect(await second).toMatchObject({ id: (await first).id, title: 'Deux' });
    expect(editor()).toEqual({ type: 'ESTIMATE' });
    expect(await countDocuments()).toBe(1);
  });

  test('of the next user creates a document of theirs', async () => {
    dispatch(updateDocumentEditor({ type: 'INVOICE' }));
    const { id } = await app.run<Document>(persistDocument());
    dispatch(signOut());
    await app.signIn('thomas@mail.example');
    await app.run(fetchUserCorporate());
    // Unlike `setDocumentEditor`, this keeps whatever else the editor holds. An id left from the
    // previous user would turn the save into a change of that user's document.
    dispatch(updateDocumentEditor({ type: 'INVOICE' }));
    expect((await app.run<Document>(persistDocument())).id).not.toBe(id);
  });

  test('that the service answers with nothing has stored the draft', async () => {
    const { id } = await write('INVOICE', line('a', 1, 10));
    dispatch(addDocumentEditorService(line('b', 1, 90)));
    for (const method of ['PATCH', 'POST']) {
      await app.sandbox.fail({ method, path: '/invoice/documents*', lacks: '' });
    }
    // The outcome has to be complete although the service returned none: 10 + 90 = 100 for the
    // draft, and below the new status and number for the validation.
    expect(await app.run(persistDocument())).toMatchObject({ id, totalWithoutVAT: 100 });
    expect(selectInvoices(app.getState())).toMatchObject([{ id, totalWithoutVAT: 100 }]);
    expect(await validate('2027-01')).toMatchObject({ id, status: 'WAITING', documentNumber: '2027-01' });
    expect(selectInvoices(app.getState())).toMatchObject([{ id, status: 'WAITING' }]);
  });

  test('that times out rejects and keeps the editor', async () => {
    dispatch(setDocumentEditor({ type: 'INVOICE', title: 'Un' }));
    await app.sandbox.fail({ method: 'POST', path: '/invoice/documents', never: true });
    // The request is never answered, so a short timeout keeps the test from waiting for the usual
    // one. `restoreAllMocks` puts the former value back.
    jest.replaceProperty(ApiClient.defaults, 'timeout', 100);
    await expect(app.run(persistDocument())).rejects.toThrow('timeout');
    jest.restoreAllMocks();
    // The text is still there to be saved again, and the failure goes to the caller alone, without
    // a banner.
    expect(editor()).toEqual({ type: 'INVOICE', title: 'Un' });
    expect(banner()).toBeNull();
  });
});

test.each<[string, () => unknown, object]>([
  ['left', () => dispatch(setDocumentEditor({ type: 'INVOICE' })), { type: 'INVOICE' }],
  ['given another one', () => dispatch(setDocumentEditorClient(OTHER)), { type: 'INVOICE', customer: OTHER }],
  [
    'given a newer one',
    () => app.run(addAndSelectCustomer({ name: 'Atelier Neuf' })),
    { customer: { name: 'Atelier Neuf' } },
  ],
])(
  'a customer who comes late for a document that was %s is in the book alone',
  async (_case, change, document) => {
    dispatch(setDocumentEditor({ type: 'INVOICE' }));
    // Only the first creation is held up, because of `once`; the newer customer of the third case
    // gets an answer without this delay.
    await app.sandbox.fail({ method: 'POST', path: '/invoice/customers', replyDelay: 300, once: true });
    const creation = app.run(addAndSelectCustomer(CUSTOMER));
    await isRunning('/invoice/customers');
    await change();
    expect(await creation).toMatchObject(CUSTOMER);
    expect(editor()).toMatchObject(document);
    expect(editor().customer?.name).not.toBe(CUSTOMER.name);
    const names = selectCustomersByStatus(app.getState(), {}).map(({ name }) => name);
    expect(names).toContain(CUSTOMER.name);
  },
);

test('nobody waits for the lists once a document is saved, issued, cancelled or deleted', async () => {
  // From here on the lists are never answered. An order that waited for them would keep `app.run`
  // from resolving, so what the store shows at the end comes from the orders themselves.
  await app.sandbox.fail({ method: 'GET', path: '/invoice/documents*', never: true });
  const draft = await write('INVOICE', line('a', 1, 10));
  expect(await app.run(deleteDocument(draft))).toMatchObject({ id: draft.id });
  const { id } = await write('INVOICE', line('a', 1, 10));
  expect(await validate('2027-01')).toMatchObject({ status: 'WAITING' });
  expect(await app.run(updateDocumentStatus({ id, status: 'CANCELLED' }))).toMatchObject({ id });
  expect(selectInvoices(app.getState())).toMatchObject([{ id, status: 'CANCELLED' }]);
});

test('a new invoice is listed at once, though there are thousands and the lists load slowly', async () => {
  await app.sandbox.act('add-documents', { corporateId: 'corporate-camille' });
  await app.run(loadDocuments({ type: 'INVOICE' }));
  await app.sandbox.fail({ method: 'GET', path: '/invoice/documents*', never: true });
  const { id } = await write('INVOICE', line('a', 1, 10));
  // No list could be loaded since the save, so the new invoice can be first only because the save
  // itself put it there.
  const listed = selectLoadedDocuments(app.getState(), { type: 'INVOICE' })!;
  expect(listed[0].id).toBe(id);
});

test('a failed reload of the counts doesn’t undo a validation', async () => {
  await write('INVOICE', line('a', 1, 10));
  await app.sandbox.fail({ path: '/invoice/documents/countByStatus', status: 500 });
  expect(await validate('2027-01')).toMatchObject({ status: 'WAITING' });
  // The counts are loaded apart from the validation, which has already succeeded, so their failure
  // may show up later.
  await waitFor(() => expect(banner()).toMatch(LOAD_FAILED));
});

test('a failed change of status is shown, then taken back', async () => {
  const { id } = await write('INVOICE', line('a', 1, 10));
  await validate('2027-01');
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', status: 500 });
  const change = app.run(updateDocumentStatus({ id, status: 'SENT' }));
  // Nothing is awaited between the order and this line: the new status has to show before the
  // service has answered. The failure then resolves with null instead of rejecting.
  expect(shownStatus()).toBe('SENT');
  expect(await change).toBeNull();
  expect(shownStatus()).toBe('WAITING');
  expect(banner()).toMatch(LOAD_FAILED);
});

test('of two changes of status in a row the last one shows, and stays', async () => {
  const { id } = await write('INVOICE', line('a', 1, 10));
  await validate('2027-01');
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', delay: 200, once: true });
  const first = app.run(updateDocumentStatus({ id, status: 'PAID' }));
  await isRunning(`/invoice/documents/${id}`);
  const second = app.run(updateDocumentStatus({ id, status: 'SENT' }));
  // The request for PAID had left before SENT was ordered. Its answer comes while SENT waits for
  // its turn, and must not bring PAID back to the screen.
  await first;
  expect(shownStatus()).toBe('SENT');
  await second;
  const [stored] = (await app.sandbox.state('documents')).filter(isMine);
  expect([shownStatus(), stored.status]).toEqual(['SENT', 'SENT']);
});

test('a chosen status is stored, also when the user signs out before its turn', async () => {
  const { id } = await write('INVOICE', line('a', 1, 10));
  await validate('2027-01');
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', replyDelay: 200, once: true });
  dispatch(updateDocumentStatus({ id, status: 'PAID' }));
  const last = app.run(updateDocumentStatus({ id, status: 'SENT' }));
  // SENT is still queued behind PAID, whose reply takes 200 ms. `outlastsSignOut` lets both be
  // carried out, yet their answers must not fill the emptied lists again.
  dispatch(signOut());
  await last;
  const [stored] = (await app.sandbox.state('documents')).filter(isMine);
  expect(stored.status).toBe('SENT');
  expect(selectInvoices(app.getState())).toEqual([]);
});

test('two changes of status in a row that both fail leave the stored one', async () => {
  const { id } = await write('INVOICE', line('a', 1, 10));
  await validate('2027-01');
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', delay: 50, status: 500 });
  dispatch(updateDocumentStatus({ id, status: 'SENT' }));
  await app.run(updateDocumentStatus({ id, status: 'PAID' }));
  // When PAID was ordered, the screen showed SENT, which was never stored. Going back to what was
  // shown would leave that wrong status, so the way back leads to the last one the service had
  // accepted.
  expect(shownStatus()).toBe('WAITING');
  // Nor does it need the server for that.
  await app.sandbox.fail({ path: '/invoice/documents/*', status: 500 });
  await app.run(updateDocumentStatus({ id, status: 'SENT' }));
  expect(shownStatus()).toBe('WAITING');
});

test('a change of one document doesn’t end that of another', async () => {
  const invoice = await write('INVOICE', line('a', 1, 10));
  await validate('2027-01');
  const quote = await write('ESTIMATE', line('b', 1, 10));
  await app.sandbox.fail({ path: `/invoice/documents/${invoice.id}`, method: 'PATCH', replyDelay: 50 });
  const paid = app.run<Document>(updateDocumentStatus({ id: invoice.id, status: 'PAID' }));
  // Starts while the invoice's reply is held up. If all documents shared one queue or one running
  // task, the two orders could get in each other's way.
  await app.run(updateDocumentStatus({ id: quote.id, status: 'SENT' }));
  expect((await paid).status).toBe('PAID');
  expect(selectInvoices(app.getState())).toMatchObject([{ id: invoice.id, status: 'PAID' }]);
});

test('an order that was carried out has succeeded, though its reply was lost', async () => {
  const { id } = await write('INVOICE', line('a', 1, 10));
  // The service does the work but its reply is lost, once. Requests that follow get through, so
  // the application can find out that the order was carried out and report it as done.
  const lose = (method: string) =>
    app.sandbox.fail({ method, path: '/invoice/documents/*', carriedOut: true, lost: true, once: true });
  await lose('POST');
  expect(await validate('2027-01')).toMatchObject({ id, status: 'WAITING', documentNumber: '2027-01' });
  await lose('PATCH');
  expect(await app.run(updateDocumentStatus({ id, status: 'SENT' }))).toMatchObject({ id, status: 'SENT' });
  expect(editor().status).toBe('SENT');

  const draft = await write('INVOICE', line('a', 1, 10));
  await lose('DELETE');
  expect(await app.run(deleteDocument(draft))).toMatchObject({ id: draft.id });
  expect(selectInvoices(app.getState())).toMatchObject([{ id }]);
  expect(banner()).toBeNull();
});

describe('after a lost answer', () => {
  const QUOTE = { type: 'ESTIMATE', title: 'Salle de bains', items: [line('a', 2, 50)] } as const;
  const lose = async (method: string, path: string) => {
    await app.sandbox.fail({ method, path, carriedOut: true, lost: true, once: true });
  };
  const countCustomers = async () => (await app.sandbox.state('customers')).filter(isMine).length;

  // The actions are built by functions because the id of the quote exists only after the test has
  // saved it.
  test.each<[string, string, string, () => UnknownAction, () => Promise<number>]>([
    ['customer', 'customers', 'customers', () => addAndSelectCustomer(CUSTOMER), countCustomers],
    ['draft', 'documents', 'documents', persistDocument, countDocuments],
    [
      'invoice of a quote',
      'documents/*/convertToInvoice',
      'documents',
      () => convertToInvoice({ documentId: editor().id! }),
      countDocuments,
    ],
  ])('a second press makes no second %s', async (kind, path, list, getAction, count) => {
    // A draft may be saved before it has lines.
    dispatch(setDocumentEditor({ ...QUOTE, items: kind === 'draft' ? undefined : [...QUOTE.items] }));
    if (kind !== 'draft') await app.run(persistDocument());
    // Counted after the quote is saved, so that the press alone accounts for the difference of
    // one.
    const before = await count();
    await lose('POST', `/invoice/${path}`);
    // Nor can anybody tell at once. The lists that follow upon the save above may still be on their way, too.
    await app.sandbox.fail({ method: 'GET', path: `/invoice/${list}`, lost: true });
    // The creation was carried out, but neither its reply nor the list gets through, so the first
    // press has to fail. The second must find what the first one made instead of making another.
    await expect(app.run(getAction())).rejects.toThrow();
    await app.sandbox.stopFailing();
    const stored = await app.run<{ id: string }>(getAction());
    expect(await count()).toBe(before + 1);
    expect(stored.id).toBe((kind === 'customer' ? editor().customer : editor())?.id);
  });

  test('the same may be made once more', async () => {
    const { id } = await write('INVOICE', line('a', 1, 10));
    const { customer, items } = editor();
    // Same customer and same lines, but no id. A search for the lost creation that went by content
    // alone would find the earlier invoice and take it for this one.
    dispatch(setDocumentEditor({ type: 'INVOICE', customer, items }));
    await lose('POST', '/invoice/documents');
    expect((await app.run<Document>(persistDocument())).id).not.toBe(id);
    expect(await countDocuments()).toBe(2);
  });
});

test('a draft that can’t be deleted stays in its list; one without an id needs no request', async () => {
  const draft = await write('INVOICE', line('a', 1, 10));
  await app.sandbox.fail({ path: '/invoice/*', lost: true });
  // This time the service hasn't deleted anything and can't be asked either, so the outcome is
  // null and the draft stays in its list.
  expect(await app.run(deleteDocument(draft))).toBeNull();
  expect(selectInvoices(app.getState())).toEqual([draft]);
  expect(banner()).toMatch(/^Une erreur est apparue/);

  await app.sandbox.stopFailing();
  expect(await app.run(deleteDocument(draft))).toMatchObject({ id: draft.id });
  expect(selectInvoices(app.getState())).toEqual([]);
  await expectCounts({});
  // Gives null as a failure does, and not the record that a deletion carried out returns.
  expect(await app.run(deleteDocument({ type: 'INVOICE' }))).toBeNull();
});
