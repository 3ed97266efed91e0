/*
 * Runs the editor within the app's navigators and store against a simulated server, and checks
 * what happens when saving, leaving, deleting and typing overlap. Before each test a draft invoice
 * is loaded, put into the editor and opened, and the next update of a document is set to answer
 * late. That delay gives the tests time to act while a save runs. Most of them then wait through
 * the settled helper before they look at the route, the store or the server's documents.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { deleteCustomer, loadCustomers } from '@/business/invoice/customerActions';
import type { Customer } from '@/business/invoice/customerTypes';
import {
  deleteDocument,
  loadDocuments,
  loadSettings,
  validateDocument,
} from '@/business/invoice/documentActions';
import { selectDocumentEditor, selectInvoices } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setDocumentEditorClient } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { selectAlert } from '@/core/alerts/alertSlice';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

/** Chooses in the sheet that is open. */
let choose: (label: string) => void;
// The native sheet is replaced by one that only remembers how to answer. Each opening overwrites
// choose, so a test has to open the sheet before it chooses.
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({
    showActionSheetWithOptions({ options }: { options: string[] }, onChoice: (index: number) => void) {
      // Turns the label into the index that the sheet's callback expects. A label that is not
      // offered gives -1.
      choose = (label) => onChoice(options.indexOf(label));
    },
  }),
}));

const app = shareApplication('thomas@mail.example');
/**
 * Loaded anew before each test, and the reference against which the results are compared.
 */
let draft: Document;

const press = (name: string) => void fireEvent.press(screen.getByRole('button', { name }));
/**
 * The cast only satisfies the types; any route name can be passed.
 */
const navigate = (name: string) => act(() => navigationRef.navigate(name as 'TABBAR'));

beforeEach(async () => {
  await app.run(fetchUserCorporate());
  await app.run(loadSettings());
  [draft] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  showNavigators(app.store);
  // The tab bar goes below the editor, so that leaving the editor ends on 'Home'.
  navigate('TABBAR');
  navigate('INVOICE_DOCUMENT_MANAGER');
  // Without a status this only delays: the first PATCH is answered after 200 ms, later ones as
  // usual.
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', replyDelay: 200, once: true });
});

/** Until the lists know of the save, too: a deletion takes its turn behind it, also one of nothing. */
const settled = () => act(() => app.run(deleteDocument({ type: 'INVOICE' })));

const save = () => press('Valider la facture');
/**
 * The cross only opens the sheet, so the choice has to follow as a second step.
 */
const leave = (choice: string) => {
  press('Fermer');
  act(() => choose(choice));
};

const saveAndLeave = () => leave('Enregistrer et quitter');
const typeTitle = () =>
  fireEvent.changeText(screen.getByLabelText('Titre de votre facture (facultatif)'), 'Cuisine');
const chooseCustomer = () => act(() => void app.store.dispatch(setDocumentEditorClient(draft.customer!)));

// Each row changes a different field, so a change by typing and one by dispatching are both
// covered.
test.each([
  ['Valider la facture', save, 'title', typeTitle, 'INVOICE_DOCUMENT_VALIDATION'],
  ['Enregistrer et quitter', saveAndLeave, 'customer', chooseCustomer, 'Home'],
] as const)('"%s" leads on only with all that was changed', async (_case, order, field, change, end) => {
  const { type, customer, items } = draft;
  // Without an id the document is new, so the save is a POST, and the field under test starts out
  // missing.
  act(() => void app.store.dispatch(setDocumentEditor({ type, customer, items, [field]: undefined })));
  await app.sandbox.fail({ method: 'POST', path: '/invoice/documents', replyDelay: 200, once: true });
  order();
  // Comes while the first save waits for its answer, so that save does not contain the change.
  change();
  await settled();
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  // The first save has given the document its id by now, and the change made meanwhile must still
  // be there.
  const changed = selectDocumentEditor(app.getState());
  // The second save carries the change, and only this one may lead on.
  order();
  await waitFor(() => expect(getCurrentRouteName()).toBe(end));
  const [stored]: Document[] = await app.sandbox.state('documents');
  expect(stored).toMatchObject({ id: changed.id, [field]: changed[field] });
});

test.each([
  ['Valider la facture', save],
  ['Enregistrer et quitter', saveAndLeave],
])('when "%s" fails the user learns of it', async (_case, order) => {
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', status: 500 });
  order();
  await waitFor(() => expect(getCurrentRouteName()).toBe('MODAL_TECHNICAL_ERROR'));
});

test.each([
  ['Valider la facture', save, 'INVOICE_DOCUMENT_VALIDATION'],
  ['Enregistrer et quitter', saveAndLeave, 'Home'],
])('when the customer is gone, "%s" asks for another one', async (_case, order, end) => {
  const { type, items, customer } = draft;
  // Any customer but the draft's own will do as the replacement.
  const [other] = (await app.run<Customer[]>(loadCustomers())).filter(({ id }) => id !== customer!.id);
  // Hides the outer choose: here it puts a customer into the editor and has nothing to do with the
  // sheet.
  const choose = (chosen: Customer) => act(() => void app.store.dispatch(setDocumentEditorClient(chosen)));
  await app.run(deleteCustomer({ customerId: customer!.id }));
  // Puts the deleted customer back into a document without an id, as if the editor had not heard
  // of the deletion.
  act(() => void app.store.dispatch(setDocumentEditor({ type, items, customer })));
  order();
  await waitFor(() =>
    expect(selectAlert(app.getState()).title).toBe("Ce client n'existe plus. Choisissez-en un autre."),
  );
  // The button to add a customer is shown only without one, so this proves that the editor dropped
  // the deleted customer.
  expect(screen.getByRole('button', { name: 'Ajouter un client' })).toBeVisible();

  // One who is chosen while the save still runs stays.
  choose(customer!);
  // Delays the refusal, so that the other customer is chosen before it arrives. Clearing the
  // customer blindly at that point would lose the new choice.
  await app.sandbox.fail({ method: 'POST', path: '/invoice/documents', replyDelay: 200, once: true });
  order();
  choose(other);
  await settled();
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  expect(selectDocumentEditor(app.getState()).customer).toEqual(other);
  order();
  await waitFor(() => expect(getCurrentRouteName()).toBe(end));
});

test('a draft that was issued without the phone’s knowledge opens as what it is', async () => {
  // The server carries the request out but its answer is lost, so the draft is issued there and
  // still a draft on the phone.
  const lose = { path: '/invoice/documents/*', carriedOut: true, lost: true };
  await app.sandbox.fail(lose);
  const documentValidation = {
    validatedAt: '2027-01-01T12:00:00.000Z',
    documentNumber: '2027-01',
    invoicePaymentDays: 30,
  };
  await app.run(validateDocument({ documentId: draft.id, documentValidation }));
  // Ends the delay set up before each test as well, so the save below is answered normally.
  await app.sandbox.stopFailing();
  typeTitle();
  save();
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_SUMMARY'));
  expect(selectAlert(app.getState()).title).toBe('Votre document était déjà validé');
  // Expects the title from before typing: an issued document replaces what was typed, in the
  // editor and in the list of invoices.
  const issued = { id: draft.id, status: 'WAITING', documentNumber: '2027-01', title: draft.title };
  expect(selectDocumentEditor(app.getState())).toMatchObject(issued);
  expect(selectInvoices(app.getState())[0]).toMatchObject(issued);
});

test('a line opened during a save is the one that changes, though the server names the lines anew', async () => {
  // The answer comes without the ids of the lines, and late enough for the line to be opened
  // first.
  const lacks = { lacks: 'items.id', replyDelay: 200 };
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', ...lacks });
  save();
  fireEvent.press(screen.getByText(/^\(.*Recherche de fuite/));
  const price = await screen.findByLabelText('Prix unitaire (HT)');
  // The ids change here, while the form is already open with the old one.
  await settled();
  fireEvent.changeText(price, '200');
  await act(async () => press('Enregistrer'));
  // Had the form kept the old id, the update would have found no line and the price would be
  // unchanged.
  expect(selectDocumentEditor(app.getState()).items?.[0].unitPriceWithoutVAT).toBe(200);
});

test('a double tap on the bin of a line leaves the next one', () => {
  const [line, ...others] = draft.items;
  act(() => navigationRef.navigate('MODAL_DOCUMENT_MANAGER_SERVICE', line));
  const bin = screen.getByRole('button', { name: 'Supprimer' });
  // One act around both presses lets the second arrive before the screen has reacted to the first.
  act(() => {
    fireEvent.press(bin);
    fireEvent.press(bin);
  });
  expect(selectDocumentEditor(app.getState()).items).toEqual(others);
});

describe('while a save runs', () => {
  // Runs after the outer setup, so each test here starts with a save whose answer is still 200 ms
  // away.
  beforeEach(save);

  test('"Quitter" leaves, and the save leads nowhere', async () => {
    leave('Quitter');
    await settled();
    expect(getCurrentRouteName()).toBe('Home');
    // An empty editor shows that the late answer did not bring the document back.
    expect(selectDocumentEditor(app.getState())).toEqual({});
  });

  test('a deletion waits for it, and the document stays away', async () => {
    press('Actions sur le document');
    act(() => choose('Supprimer le document'));
    // The page takes no touches during the deletion, so this press must not open the modal of a
    // line.
    press('Ajouter une prestation');
    await waitFor(() => expect(getCurrentRouteName()).toBe('Home'));
    expect(selectInvoices(app.getState()).some(({ id }) => id === draft.id)).toBe(false);
    // Checks the server as well, since a save that came after the deletion could have stored the
    // document again.
    const stored: Document[] = await app.sandbox.state('documents');
    expect(stored.some(({ id }) => id === draft.id)).toBe(false);
  });

  test('a line being typed stays open, then and when it is done', async () => {
    press('Ajouter une prestation');
    fireEvent.changeText(await screen.findByLabelText('Titre de la prestation'), 'Pose');
    await settled();
    expect(getCurrentRouteName()).toBe('MODAL_DOCUMENT_MANAGER_SERVICE');
    act(() => navigationRef.goBack());
    // Lets pending work finish, so that a navigation the save had merely put off would show up
    // here.
    await act(async () => {});
    expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  });
});
