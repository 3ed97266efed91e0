/*
 * Drives whole invoice pages through the real navigators, with one signed-in application shared by
 * the tests and a sandbox standing in for the server. A test usually prepares the store or makes
 * the sandbox fail, opens a route, types and presses by the French labels, then reads the outcome
 * from the page, the current route, the store or the recorded requests. Before each test the
 * editor is reset, so lines and customers of an earlier one don't count. Much of the timing is
 * deliberate: replies are delayed or withheld to catch a page while it is saving.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { loadCustomers } from '@/business/invoice/customerActions';
import { loadDocuments, loadSettings } from '@/business/invoice/documentActions';
import { selectDocumentEditor, selectDocumentsSettings } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setSettings } from '@/business/invoice/documentSlice';
import type { Document, DocumentsSettings } from '@/business/invoice/documentTypes';
import { signOut } from '@/business/user/userActions';
import { deleteAlertMessage, selectAlert } from '@/core/alerts/alertSlice';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { choosePicture } from '@/platform/pictures';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

/** How often customers and lines are drawn. */
const mockDraw = jest.fn();
jest.mock('@/business/invoice/takeInitials', () => ({ takeInitials: () => mockDraw('customer') ?? 'GL' }));
jest.mock('@/business/invoice/components/DocumentLine', () => ({
  DocumentLine: () => mockDraw('line') ?? null,
}));

// The module is required inside the factory because the lifted call runs before the imports are
// ready.
jest.mock('@/platform/form-file', () => require('@/testing/deviceFiles'));
jest.mock('@/platform/pictures', () => ({
  mayReadPictures: async () => true,
  choosePicture: jest.fn(async () => ({ uri: 'data:image/png;base64,iVBORw0KGgo=' })),
}));

const app = shareApplication('thomas@mail.example');
// The corporate data is fetched and the editor is set to a bare invoice without customer or items.
// Tests that need a draft or the settings load them on their own.
beforeEach(async () => {
  await app.run(fetchUserCorporate());
  app.store.dispatch(setDocumentEditor({ type: 'INVOICE' }));
});

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const field = (name: string) => screen.getByLabelText(name);
/**
 * Waits for the field, so it can be the first step after `open`, whereas `button` and `field`
 * throw when their element isn't there yet.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Goes through the names one after the other, each in its own `act`, so that the earlier pages lie
 * beneath the last and going back leads to them. The cast merely satisfies the route types.
 */
function open(...names: string[]) {
  showNavigators(app.store);
  for (const name of ['TABBAR', ...names]) act(() => navigationRef.navigate(name as 'TABBAR'));
}

test('no document can go out to its former customer while a new one is being created', async () => {
  open('INVOICE_DOCUMENT_MANAGER', 'INVOICE_CUSTOMER_SELECTION');
  act(() => navigationRef.navigate('MODAL_ADD_EDIT_CUSTOMER', { fromDocumentCreation: true }));
  await type('Adresse (obligatoire)', '1 rue du Modèle');
  await type('Code postal (obligatoire)', '29000');
  await type('Ville (obligatoire)', 'Quimper');
  // A name of spaces must count as missing, although the field isn't empty.
  await type('Nom ou Raison sociale (obligatoire)', '   ');
  // Lets pending promises settle first, so that the button is judged after the form has dealt with
  // the spaces.
  await act(async () => {});
  expect(button('Enregistrer')).toBeDisabled();
  await type('Nom ou Raison sociale (obligatoire)', 'Atelier Neuf');
  // As keyboards complete it.
  await type('E-mail (facultatif)', 'atelier@mail.example ');
  expect(field('E-mail (facultatif)').props).toMatchObject({ autoCapitalize: 'none', autoCorrect: false });
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  // The delayed reply keeps the creation under way while the test tries to leave the page.
  await app.sandbox.fail({ method: 'POST', path: '/invoice/customers', replyDelay: 1000 });
  await act(async () => void fireEvent.press(button('Enregistrer')));
  // Going back must have no effect during the save: the route stays the same until the reply, and
  // the page then leads to the document by itself.
  act(() => navigationRef.goBack());
  expect(getCurrentRouteName()).toBe('MODAL_ADD_EDIT_CUSTOMER');
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER'));
  // The address was typed with a trailing space and is expected without it.
  const created = { name: 'Atelier Neuf', email: 'atelier@mail.example' };
  expect(selectDocumentEditor(app.getState()).customer).toMatchObject(created);
});

// Each row gives a page, its parameters, the label of its saving button and one control. The
// control is a function because it can be looked up only once the page is drawn, and it is looked
// up anew for each check.
test.each([
  ['MODAL_ADD_EDIT_CUSTOMER', { id: 'customer-1' }, 'Enregistrer', () => field('Ville (obligatoire)')],
  [
    'MODAL_DOCUMENTS_CONFIGURATION_TERMS',
    { type: 'INVOICE' },
    'Valider',
    () => field('Conditions de paiement*'),
  ],
  ['INVOICE_PARAMETERS_GENERAL_INFORMATION', undefined, 'Valider', () => field('Pied de page*')],
  ['INVOICE_PARAMETERS_TVA', undefined, 'Enregistrer', () => screen.getByRole('switch')],
  [
    'INVOICE_PARAMETERS_LOOK',
    undefined,
    'Valider',
    () => screen.getByRole('radio', { name: 'Couleur #FF5E5E' }),
  ],
])('what %s saves can’t be changed meanwhile', async (page, params, name, getControl) => {
  await app.run(loadSettings());
  await app.run(loadCustomers());
  open();
  act(() => navigationRef.navigate(page as 'MODAL_ADD_EDIT_CUSTOMER', params as { id: string }));
  await waitFor(() => expect(getControl()).toBeEnabled());
  // A request that is never answered holds the page in its saving state, so the checks for busy
  // and disabled can't come too late.
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/*', never: true });
  await act(async () => void fireEvent.press(button(name)));
  await waitFor(() => expect(button(name)).toBeBusy());
  expect(getControl()).toBeDisabled();
});

test('the customers to choose from are loaded when the sign-in missed them', async () => {
  // The failure is set before the pages open, so they find no customers and offer a retry instead
  // of an empty list.
  await app.sandbox.fail({ path: '/invoice/customers', status: 500 });
  open('INVOICE_DOCUMENT_MANAGER', 'INVOICE_CUSTOMER_SELECTION');
  await screen.findByRole('button', { name: 'Réessayer' });
  await app.sandbox.stopFailing();
  fireEvent.press(button('Réessayer'));
  await screen.findByText('Galerie Lumière');
});

test('VAT settings that never came are loaded first, and a failed save keeps what was typed', async () => {
  await app.sandbox.fail({ path: '/invoice/settings', status: 500 });
  open('INVOICE_PARAMETERS_TVA');
  await screen.findByRole('button', { name: 'Réessayer' });
  // Without the settings there is no form at all, which keeps defaults from being saved over
  // unknown values.
  expect(screen.queryByText('Enregistrer')).toBeNull();
  await app.sandbox.stopFailing();
  fireEvent.press(button('Réessayer'));

  // The field shows a percent sign of its own, so a lone '%' has to be treated as empty.
  await type('Taux de TVA par défaut', '%');
  fireEvent(screen.getByLabelText('Taux de TVA par défaut'), 'blur');
  await screen.findByText('Veuillez remplir ce champ');
  expect(button('Enregistrer')).toBeDisabled();
  await type('Taux de TVA par défaut', '5,5%');
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  // Fails a single time: the first press gets the error and the second goes through with the same
  // text.
  await app.sandbox.fail({ path: '/invoice/settings', status: 500, once: true });
  // Removes any earlier alert, such as one from the failed loading, so that the title awaited
  // below belongs to the save.
  app.store.dispatch(deleteAlertMessage());
  fireEvent.press(button('Enregistrer'));
  await waitFor(() => expect(selectAlert(app.getState()).title).not.toBeNull());
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  expect(screen.getByLabelText('Taux de TVA par défaut')).toHaveDisplayValue('5,5%');
  fireEvent.press(button('Enregistrer'));
  await waitFor(() => expect(getCurrentRouteName()).toBe('Home'));
  // The typed '5,5%' is kept as a fraction: comma read as decimal sign, 5.5 divided by 100, 0.055.
  expect(selectDocumentsSettings(app.getState())).toMatchObject({ hasVAT: true, VATRate: 0.055 });
});

// One setting is left out of the reply for each row. The field must then show no number: a 0 put
// in its place could be saved unnoticed, as a rate without VAT or a payment due at once. The
// default rate still shows its '%'.
test.each([
  ['INVOICE_DOCUMENT_VALIDATION', 'invoicePaymentDays', 'Délai de paiement (en jours)', ''],
  ['MODAL_DOCUMENT_MANAGER_SERVICE', 'VATRate', 'TVA (%)', ''],
  ['INVOICE_PARAMETERS_TVA', 'VATRate', 'Taux de TVA par défaut', '%'],
])('on %s, what the settings lack is left to the user: %s', async (page, lacks, label, shown) => {
  const [draft] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  await app.sandbox.fail({ path: '/invoice/settings', lacks });
  open(page);
  expect(await screen.findByLabelText(label)).toHaveDisplayValue(shown);
});

test('a logo that is only chosen after the sign-out isn’t stored', async () => {
  // Replaced by the promise's `resolve`, which lets the test decide when the picture is chosen.
  let choose = () => {};
  const chosen = new Promise<void>((resolve) => {
    choose = resolve;
  });
  // Takes the mock's usual picture before the next line overrides the following call, which is the
  // one the page makes.
  const picture = await choosePicture();
  jest.mocked(choosePicture).mockReturnValueOnce(chosen.then(() => picture));
  open('INVOICE_PARAMETERS_LOOK');
  fireEvent.press(await screen.findByRole('button', { name: /Ajouter votre logo/ }));
  // Gives the press time to get past the asynchronous permission and on to choosing.
  await act(async () => {});
  // An iPhone shows its pictures above the application, where nothing closes them.
  await act(() => app.run(signOut()));
  // The choice comes back after the sign-out, and whatever would follow from it has to be dropped.
  await act(async () => choose());
  await act(() => app.signIn('thomas@mail.example'));
  const paths = (await app.sandbox.requests()).map(({ path }) => path);
  expect(paths).not.toContain('/invoice/settings/logo');
});

test('a logo that can’t be stored is told of', async () => {
  await app.run(loadSettings());
  open('INVOICE_PARAMETERS_LOOK');
  await app.sandbox.fail({ path: '/invoice/settings/logo', status: 413 });
  fireEvent.press(await screen.findByRole('button', { name: /Ajouter votre logo/ }));
  await waitFor(() => expect(selectAlert(app.getState()).title).toMatch(/^Une erreur est apparue/));
  // The button must be usable again after the refusal, so that another picture can be tried.
  expect(button(/Ajouter votre logo/)).toBeEnabled();
});

test('a second tap on "Enregistrer" adds no second line', async () => {
  await app.run(loadSettings());
  open('INVOICE_DOCUMENT_MANAGER', 'MODAL_DOCUMENT_MANAGER_SERVICE');
  await type('Titre de la prestation', 'Pose');
  await type('Quantité', '2');
  await type('Prix unitaire (HT)', '50');
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  // The element is held on to, so the presses below reach the same button, even after its page has
  // been left.
  const save = button('Enregistrer');
  fireEvent.press(save);
  fireEvent.press(save);
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER'));
  // A third tap, when the editor is already in front, must neither add a line nor go back once
  // more.
  fireEvent.press(save);
  await act(async () => {});
  // `toMatchObject` also compares the length of an array, so a second line would fail here. The
  // total is 2 × 50 = 100, and 120 with the 20 % that the settings filled in.
  expect(selectDocumentEditor(app.getState()).items).toMatchObject([{ name: 'Pose', totalWithVAT: 120 }]);
});

test('a line without its rate can be saved once VAT is switched off', async () => {
  const settings = await app.run<DocumentsSettings>(loadSettings());
  open('INVOICE_DOCUMENT_MANAGER', 'MODAL_DOCUMENT_MANAGER_SERVICE');
  await type('Titre de la prestation', 'Pose');
  await type('Quantité', '2');
  await type('Prix unitaire (HT)', '50');
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  await type('TVA (%)', '');
  // With VAT on, the line's schema requires a rate, so clearing it blocks the save. Switching VAT
  // off while the page is open has to bring in the schema that accepts an empty one.
  await waitFor(() => expect(button('Enregistrer')).toBeDisabled());
  act(() => void app.store.dispatch(setSettings({ ...settings, hasVAT: false })));
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
  // The keyboard's key would lead to the rate, which can't be typed any more.
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  fireEvent(field('Prix unitaire (HT)'), 'submitEditing');
  expect(closeKeyboard).toHaveBeenCalled();
});

test('a letter in the title draws neither the customer nor the lines anew', async () => {
  const [draft] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  await app.run(loadSettings());
  open('INVOICE_DOCUMENT_MANAGER');
  expect(new Set(mockDraw.mock.calls.flat())).toEqual(new Set(['customer', 'line']));
  // Forgets the drawings of the opening, so that what is counted from here on comes from the
  // typing.
  mockDraw.mockClear();
  await type('Titre de votre facture (facultatif)', 'Cuisine');
  expect(selectDocumentEditor(app.getState()).title).toBe('Cuisine');
  expect(mockDraw).not.toHaveBeenCalled();
});
