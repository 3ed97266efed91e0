/*
 * Runs the actions for documents, customers and settings in an application that talks to a sandbox
 * server, then reads the outcome through the selectors. A test awaits app.run to get an action's
 * result or its failure, and leaves it unawaited to let something else happen meanwhile. Faults
 * and delays are registered with the sandbox before the request they are meant for. Many cases are
 * about order: a reply that comes late must not bring back what was changed, deleted, closed or
 * signed out of since.
 */
import { waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { addCustomer, deleteCustomer, editCustomer, loadCustomers } from '@/business/invoice/customerActions';
import {
  selectCustomerById,
  selectCustomersByStatus,
  selectCustomersCountByStatus,
} from '@/business/invoice/customerSelectors';
import { setCustomers } from '@/business/invoice/customerSlice';
import type { Customer } from '@/business/invoice/customerTypes';
import { DocumentsConfigurationStorage } from '@/business/invoice/DocumentsConfigurationStorage';
import {
  deleteDocument,
  fetchDocumentsHistory,
  loadCount,
  loadDocuments,
  loadDocumentsByCustomer,
  loadNextDocuments,
  loadSettings,
  patchSettings,
  previewDocumentSettingsPdf,
  updateDocumentStatus,
  viewDocumentPdf,
} from '@/business/invoice/documentActions';
import {
  hasFetchedAllEstimates,
  hasFetchedAllInvoices,
  selectCanStartValidation,
  selectCanSubmitDocumentEditor,
  selectChosenStatus,
  selectDocumentsCountByStatus,
  selectDocumentsHistory,
  selectDocumentsSettings,
  selectEstimates,
  selectHasLoadedDocumentsSettings,
  selectInvoices,
  selectInvoicesByCustomer,
} from '@/business/invoice/documentSelectors';
import { addDocuments, clearDocumentsByCustomer, setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { signInSuccess, signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { shareApplication } from '@/testing/startApplication';
import { sendRequest } from '../../../sandbox/sendRequest';

// Jest lifts this call above the imports, so the replacement is in place before they load the
// module. That is why the factory calls require itself instead of using an import.
jest.mock('@/platform/form-file', () => require('@/testing/deviceFiles'));

/** A PNG of one point. */
const LOGO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const app = shareApplication('thomas@mail.example');
beforeEach(async () => {
  await app.run(fetchUserCorporate());
});

const banner = () => selectAlert(app.getState()).title;
/**
 * Both slices whole, so that a comparison also catches leftovers that no selector shows.
 */
const readSlices = () => [app.getState().documents, app.getState().customers];
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test('the sign-in loads the book, and signing out meanwhile leaves nothing behind', async () => {
  // Taken before anything of the book is loaded; the end of the test has to come back to exactly
  // this.
  const initial = readSlices();
  await app.run(signInSuccess());
  const state = app.getState();
  // One page holds 100 documents and there are 130 invoices, so the flag must stay false. The 14
  // quotes fit into a first page, which is therefore the whole list.
  expect([selectInvoices(state).length, hasFetchedAllInvoices(state)]).toEqual([100, false]);
  expect([selectEstimates(state).length, hasFetchedAllEstimates(state)]).toEqual([14, true]);
  expect(selectCustomersCountByStatus(state)).toEqual({ active: 6, archived: 1 });
  expect([state.documents.documentsReady, selectHasLoadedDocumentsSettings(state)]).toEqual(['READY', true]);

  app.store.dispatch(signOut());
  await app.signIn('thomas@mail.example');
  // The hook before each test ran for the earlier session only, so the company has to be loaded
  // again for this one.
  await app.run(fetchUserCorporate());
  await app.sandbox.fail({ path: '/invoice/*', delay: 200 });
  // Dispatched without waiting: the replies are held for 200 ms and the sign-out comes after about
  // 100, while they are still under way. The second pause lasts until about 300, when late replies
  // would have shown up in the store.
  app.store.dispatch(signInSuccess());
  await pause(100);
  app.store.dispatch(signOut());
  await pause(200);
  expect(readSlices()).toEqual(initial);
});

test('pages follow each other until the last one, after which nothing is asked', async () => {
  await app.run(loadDocuments({ type: 'INVOICE' }));
  expect(await app.run(loadNextDocuments({ type: 'INVOICE' }))).toHaveLength(30);
  expect(selectInvoices(app.getState())).toHaveLength(130);
  // The second page came with a null token, which marks the end of the list. Counting the requests
  // proves that the empty result below comes from that knowledge and not from another question to
  // the server.
  const count = (await app.sandbox.requests()).length;
  expect(await app.run(loadNextDocuments({ type: 'INVOICE' }))).toEqual([]);
  expect(await app.sandbox.requests()).toHaveLength(count);
});

test('a page token is refused for any other list', async () => {
  const authorization = `Bearer ${await app.sandbox.token('thomas@mail.example')}`;
  // Asks the sandbox directly, past the app, because the rule under test is the server's own.
  const getPage = async (query: string) => {
    const address = `${app.sandbox.url}/invoice/documents?resultsPerPage=5&${query}`;
    const { status, text } = await sendRequest('GET', address, { headers: { authorization } });
    return { status, ...JSON.parse(text) };
  };
  const { nextPageToken: token } = await getPage('type=INVOICE');
  expect((await getPage(`type=INVOICE&pageToken=${token}`)).data).toHaveLength(5);
  // Each query departs from the token's list in a single respect: the type, the status or the
  // customer.
  for (const other of ['type=ESTIMATE', 'type=INVOICE&status=PAID', 'type=INVOICE&customerId=customer-1']) {
    expect((await getPage(`${other}&pageToken=${token}`)).status).toBe(400);
  }
});

test('a short page of one status is not the whole book, and a failed one is no empty one', async () => {
  const sent = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'SENT' }));
  // Comparing sets also fails for an empty reply, which would otherwise pass as having no wrong
  // status.
  expect(new Set(sent.map(({ status }) => status))).toEqual(new Set(['SENT']));
  // Fewer than 100 documents came, but only of one status. Were the flag set,
  // selectLoadedDocuments would take the store for complete and show the other statuses as empty.
  expect(hasFetchedAllInvoices(app.getState())).toBe(false);
  await app.sandbox.fail({ path: '/invoice/documents', status: 500 });
  await expect(app.run(loadDocuments({ type: 'INVOICE' }))).rejects.toThrow();
  // The failed load must neither empty the list nor add to it: what the first request brought is
  // still all there is.
  expect(selectInvoices(app.getState())).toEqual(sent);
  expect(banner()).toMatch(/^Les informations n'ont pas pu être chargées/);
});

test('a late page of one status leaves the other list its next page', async () => {
  await app.run(loadDocuments({ type: 'INVOICE', status: 'PAID' }));
  // Holds back one reply only, that to the next page of paid invoices. The loads after it are
  // answered at once and overtake it.
  await app.sandbox.fail({ path: '/invoice/documents', replyDelay: 300, once: true });
  const late = app.run(loadNextDocuments({ type: 'INVOICE', status: 'PAID' }));
  await app.run(loadDocuments({ type: 'INVOICE' }));
  await late;
  // The slice keeps pages and tokens by type and status. If the late page had replaced the token
  // of the list without a status, this call would go on from the wrong place and the total would
  // miss 130.
  await app.run(loadNextDocuments({ type: 'INVOICE' }));
  expect(selectInvoices(app.getState())).toHaveLength(130);
});

/**
 * A function, because the rows of the tables below are built before any test runs: they can hold
 * ways to read the store, but no values from it.
 */
const state = () => app.getState();
const CHANGE = { id: 'invoice-127', status: 'PAID' } as const;

// Each row gives a name, the path whose reply is held back, the load that asks for it, the changes
// made meanwhile, and a reader for what the load and the changes both touch.
test.each([
  [
    'documents',
    '/invoice/documents',
    loadDocuments({ type: 'INVOICE' }),
    [deleteDocument({ id: 'invoice-129', type: 'INVOICE' }), updateDocumentStatus(CHANGE)],
    () => Object.fromEntries(selectInvoices(state()).map(({ id, status }) => [id, status])),
  ],
  [
    'counts',
    '/invoice/documents/countByStatus',
    loadCount(),
    [updateDocumentStatus(CHANGE)],
    () => selectDocumentsCountByStatus(state()).invoices,
  ],
  [
    'the document that is open',
    `/invoice/documents/${CHANGE.id}`,
    viewDocumentPdf({ documentId: CHANGE.id }),
    [updateDocumentStatus(CHANGE)],
    () => selectChosenStatus(state()),
  ],
  [
    'customers',
    '/invoice/customers',
    loadCustomers(),
    [deleteCustomer({ customerId: 'customer-1' }), editCustomer({ id: 'customer-2', name: 'Nouveau nom' })],
    () => Object.fromEntries(selectCustomersByStatus(state(), {}).map(({ id, name }) => [id, name])),
  ],
  [
    'settings',
    '/invoice/settings',
    loadSettings(),
    [patchSettings({ hasVAT: false })],
    () => selectDocumentsSettings(state()).hasVAT,
  ],
])('%s asked for before a change don’t undo it', async (_case, path, load, changes, read) => {
  const invoices = await app.run<Document[]>(loadDocuments({ type: 'INVOICE' }));
  // Needed for the row about the open document: selectChosenStatus reads the editor, and takes a
  // pending change for that id before the editor's own status.
  app.store.dispatch(setDocumentEditor(invoices.find(({ id }) => id === CHANGE.id)!));
  // A first load without delay, so that the value noted as the one before is real data and not the
  // initial state.
  await app.run(load);
  const before = read();
  await app.sandbox.fail({ method: 'GET', path, replyDelay: 1000, once: true });
  const late = app.run(load);
  const isRunning = async () =>
    (await app.sandbox.requests()).some((each) => each.path === path && !each.status);
  // Waits until the sandbox lists the request as received but not answered. If a change got there
  // first, the reply could already contain it, and the test would pass without proving anything.
  while (!(await isRunning()));
  for (const change of changes) await app.run(change);
  // Makes sure that the changes are visible before the late reply lands; otherwise the last
  // comparison could hold because nothing had happened at all.
  await waitFor(() => expect(read()).not.toEqual(before));
  const after = read();
  await late;
  expect(read()).toEqual(after);
});

test('one customer’s documents never show up under another one', async () => {
  const load = (customerId: string) => app.run(loadDocumentsByCustomer({ customerId, type: 'INVOICE' }));
  const shown = () => new Set(selectInvoicesByCustomer(app.getState()).map(({ customer }) => customer?.id));
  // Each of these two faults is used up by one request, so two requests are slowed down.
  await app.sandbox.fail({ path: '/invoice/documents*', delay: 100, once: true });
  await app.sandbox.fail({ path: '/invoice/documents*', delay: 100, once: true });
  const late = load('customer-1');
  // Long enough for the first customer's load to be under way, and far shorter than the delay of
  // 100 ms. When its replies come, the store is kept for customer-2, and bookOf finds no place for
  // them.
  await pause(30);
  await load('customer-2');
  await late;
  expect(shown()).toEqual(new Set(['customer-2']));
  const { count } = app.getState().documents.documentsByCustomer;
  // The count is kept per customer as well: its sum has to match the documents shown, which it
  // wouldn't if the other customer's count had got in.
  expect(count.invoices.ALL).toBe(selectInvoicesByCustomer(app.getState()).length);

  const left = load('customer-2');
  // Closing sets the customer to null, so a reply for the very customer who was last in view must
  // be dropped, too.
  app.store.dispatch(clearDocumentsByCustomer());
  await left;
  expect(shown()).toEqual(new Set());
});

test('a customer who is deleted while a change of theirs is saved stays away', async () => {
  await app.run(loadCustomers());
  const [{ id }] = selectCustomersByStatus(app.getState(), {});
  await app.sandbox.fail({ method: 'PATCH', path: `/invoice/customers/${id}`, replyDelay: 300, once: true });
  // Not awaited: the server's answer to this change is held for 300 ms, so the deletion is over
  // before it arrives. Storing the customer from that answer would bring them back.
  const change = app.run(editCustomer({ id, isArchived: true }));
  await app.run(deleteCustomer({ customerId: id }));
  await change;
  expect(selectCustomerById(app.getState(), { id })).toBeUndefined();
});

test.each([
  [
    'customer',
    deleteCustomer({ customerId: 'customer-1' }),
    () => selectCustomerById(state(), { id: 'customer-1' }),
  ],
  [
    'draft',
    deleteDocument({ id: 'invoice-130', type: 'INVOICE' }),
    () => selectInvoices(state()).find(({ id }) => id === 'invoice-130'),
  ],
])('a %s that another phone has deleted can be deleted here, too', async (_case, deletion, find) => {
  const load = async () => {
    await app.run(loadCustomers());
    await app.run(loadDocuments({ type: 'INVOICE' }));
  };
  await load();
  // Copies from before the deletion. Putting them back below leaves the phone with an entry that
  // the server no longer has, just as if another phone had deleted it.
  const [customers, documents] = [selectCustomersByStatus(state(), {}), selectInvoices(state())];
  expect(find()).toBeDefined();
  await app.run(deletion);
  app.store.dispatch(setCustomers(customers));
  app.store.dispatch(addDocuments(documents));
  // Without this check the second deletion might run on a store that had lost the entry anyway.
  expect(find()).toBeDefined();
  await app.run(deletion);
  // The server no longer knows the entry, yet the deletion has to succeed: it disappears here and
  // no alert is raised.
  expect([find(), banner()]).toEqual([undefined, null]);
});

test('a draft follows its customer; what was issued stays as it was sent', async () => {
  await app.run(loadDocuments({ type: 'INVOICE' }));
  const names = () => {
    const ofCustomer = selectInvoices(state()).filter(({ customer }) => customer?.id === 'customer-1');
    // Splits the customer's invoices into drafts and all others. An empty group would give an
    // empty set and fail the first comparison, so both kinds are known to exist.
    const [drafts, issued] = [true, false].map((isDraft) =>
      ofCustomer
        .filter(({ status }) => (status === 'DRAFT') === isDraft)
        .map(({ customer }) => customer?.name),
    );
    return [new Set(drafts), new Set(issued)];
  };
  expect(names()).toEqual([new Set(['Galerie Lumière']), new Set(['Galerie Lumière'])]);
  // The new name reaches the store through setCustomers, on which the document slice replaces the
  // customer in drafts alone.
  await app.run(editCustomer({ id: 'customer-1', name: 'Galerie Aurore' }));
  expect(names()).toEqual([new Set(['Galerie Aurore']), new Set(['Galerie Lumière'])]);
});

test('customers are added in front, archived, deleted, and kept as they were after a failure', async () => {
  await app.run(loadCustomers());
  const { id } = await app.run<Customer>(addCustomer({ name: 'Atelier Neuf' }));
  const list = (status: 'active' | 'archived') =>
    selectCustomersByStatus(app.getState(), { status }).map((customer) => customer.name);
  expect(list('active')[0]).toBe('Atelier Neuf');
  await app.run(editCustomer({ id, isArchived: true }));
  // The customer archived just now comes before the one who was archived from the start.
  expect(list('archived')).toEqual(['Atelier Neuf', 'Boulangerie Fournil d’Or']);

  // No method is named and the fault isn't limited to one request, so the change and the deletion
  // both fail until stopFailing is called.
  await app.sandbox.fail({ path: `/invoice/customers/${id}`, status: 500 });
  await expect(app.run(editCustomer({ id, name: 'Autre' }))).rejects.toThrow();
  expect(banner()).toMatch(/^Les informations n'ont pas pu être chargées/);
  await expect(app.run(deleteCustomer({ customerId: id }))).rejects.toThrow();
  // Neither failure may leave a trace: the customer is still there, under the old name.
  expect(selectCustomerById(app.getState(), { id })?.name).toBe('Atelier Neuf');
  await app.sandbox.stopFailing();
  await app.run(deleteCustomer({ customerId: id }));
  expect(selectCustomerById(app.getState(), { id })).toBeUndefined();
});

test('the settings are the company’s own once loaded, and a sample shows another look', async () => {
  expect(selectHasLoadedDocumentsSettings(app.getState())).toBe(false);
  // Sent through the API and not by an action, so the logo can only reach the store with the load
  // that follows.
  const { logo } = await InvoiceApi.postLogo(LOGO);
  expect(await app.run(loadSettings())).toMatchObject({ corporateId: 'corporate-thomas', logo });
  await app.run(patchSettings({ invoicePaymentDays: 45 }));
  // By default hasVAT is false, so true comes from the server: changing the days alone has kept
  // the loaded values.
  expect(selectDocumentsSettings(app.getState())).toMatchObject({ invoicePaymentDays: 45, hasVAT: true });

  const look = { logo, mainColor: '#C2185B' };
  const { file } = await app.run<{ file: { url: string } }>(previewDocumentSettingsPdf(look));
  // The picture is in it, though it was sent as a JPEG.
  expect((await sendRequest('GET', file.url)).text).toMatch(/^%PDF.*\/Subtype \/Image/s);
});

test('what was changed shows, though the service answers nothing', async () => {
  const [customer] = await app.run<Customer[]>(loadCustomers());
  const settings = await app.run<object>(loadSettings());
  // Only changes lose their answer. Reads still work, which lets the loads below fetch what the
  // server has stored.
  for (const method of ['PATCH', 'POST']) {
    await app.sandbox.fail({ method, path: '/invoice/*', lacks: '' });
  }
  const renamed = { ...customer, name: 'Atelier Neuf' };
  // With no answer to copy from, the result has to be the customer held so far with the change
  // laid over it, not just the two fields that were sent.
  expect(await app.run(editCustomer({ id: customer.id, name: renamed.name }))).toEqual(renamed);
  expect(selectCustomerById(app.getState(), customer)).toEqual(renamed);
  await app.run(patchSettings({ invoicePaymentDays: 45 }));
  expect(selectDocumentsSettings(app.getState())).toEqual({ ...settings, invoicePaymentDays: 45 });
  const { logo } = await InvoiceApi.postLogo(LOGO);
  expect(await app.run(loadSettings())).toMatchObject({ logo: expect.stringMatching('http') });
  // The address that postLogo gave must be the one the server stores, even though the upload
  // itself was answered with nothing.
  expect(selectDocumentsSettings(app.getState())).toMatchObject({ logo });
  // Up to here a missing answer counts as success, so no alert may have come up.
  expect(banner()).toBeNull();
  // Without its address a sample can't be shown.
  await expect(app.run(previewDocumentSettingsPdf({ logo, mainColor: '#C2185B' }))).rejects.toThrow();
  expect(banner()).toMatch(/^Les informations n'ont pas pu être chargées/);
});

test('each invoice for the subscription has a file', async () => {
  await app.run(fetchDocumentsHistory());
  const [invoice] = selectDocumentsHistory(app.getState());
  const url = await InvoiceApi.getDocumentHistoryUrl(invoice);
  // Follows the address instead of only checking its form, which proves that there is a PDF behind
  // it.
  expect((await sendRequest('GET', url)).headers['content-type']).toBe('application/pdf');
});

test('the set-up of the documents goes on behind the last step done', async () => {
  expect(await DocumentsConfigurationStorage.getStep()).toBe(0);
  await DocumentsConfigurationStorage.setStepDone(2);
  // Stored is the step that was done, read is the one to go on with: 2 gives 3, and nothing stored
  // gives 0.
  expect(await DocumentsConfigurationStorage.getStep()).toBe(3);
});

// An erased title can be saved because the key is there, whereas an empty list of lines adds
// nothing. An empty customer object is enough to save but not to validate, which takes a customer
// with at least one field and at least one line. The lines are bare objects, since only their
// number matters.
test.each<[DocumentEditor, boolean, boolean]>([
  [{ type: 'INVOICE' }, false, false],
  [{ type: 'INVOICE', items: [] }, false, false],
  [{ type: 'INVOICE', title: '' }, true, false],
  [{ customer: { id: '1', name: 'Un' }, items: [] }, true, false],
  [{ customer: {} as Customer, items: [{} as never] }, true, false],
  [{ customer: { id: '1', name: 'Un' }, items: [{} as never] }, true, true],
])('%j can be saved: %s, validated: %s', (document, canSave, canValidate) => {
  app.store.dispatch(setDocumentEditor(document));
  expect(selectCanSubmitDocumentEditor(app.getState())).toBe(canSave);
  expect(selectCanStartValidation(app.getState())).toBe(canValidate);
});
