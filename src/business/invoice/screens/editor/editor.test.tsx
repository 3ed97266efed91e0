import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { deleteDocument, loadDocuments, loadSettings } from '@/business/invoice/documentActions';
import { selectDocumentEditor, selectInvoices } from '@/business/invoice/documentSelectors';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

/** Chooses in the sheet that is open. */
let choose: (label: string) => void;
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({
    showActionSheetWithOptions({ options }: { options: string[] }, onChoice: (index: number) => void) {
      choose = (label) => onChoice(options.indexOf(label));
    },
  }),
}));

const app = shareApplication('thomas@mail.example');
let draft: Document;

const press = (name: string) => void fireEvent.press(screen.getByRole('button', { name }));
const navigate = (name: string) => act(() => navigationRef.navigate(name as 'TABBAR'));

beforeEach(async () => {
  await app.run(fetchUserCorporate());
  await app.run(loadSettings());
  [draft] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  showNavigators(app.store);
  navigate('TABBAR');
  navigate('INVOICE_DOCUMENT_MANAGER');
  await app.sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', replyDelay: 200, once: true });
});

/** Until the lists know of the save, too: a deletion takes its turn behind it, also one of nothing. */
const settled = () => act(() => app.run(deleteDocument({ type: 'INVOICE' })));

const save = () => press('Valider la facture');
const leave = (choice: string) => {
  press('Fermer');
  act(() => choose(choice));
};

test.each([
  ['Valider la facture', save, 'INVOICE_DOCUMENT_VALIDATION'],
  ['Enregistrer et quitter', () => leave('Enregistrer et quitter'), 'Home'],
])('"%s" leads on only with all that was changed', async (_case, order, end) => {
  order();
  fireEvent.changeText(screen.getByLabelText('Titre de votre facture (facultatif)'), 'Cuisine');
  await settled();
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  order();
  await waitFor(() => expect(getCurrentRouteName()).toBe(end));
  const stored: Document[] = await app.sandbox.state('documents');
  expect(stored.find(({ id }) => id === draft.id)?.title).toBe('Cuisine');
});

describe('while a save runs', () => {
  beforeEach(save);

  test('"Quitter" leaves, and the save leads nowhere', async () => {
    leave('Quitter');
    await settled();
    expect(getCurrentRouteName()).toBe('Home');
    expect(selectDocumentEditor(app.getState())).toEqual({});
  });

  test('a deletion waits for it, and the document stays away', async () => {
    press('Actions sur le document');
    act(() => choose('Supprimer le document'));
    press('Ajouter une prestation');
    await waitFor(() => expect(getCurrentRouteName()).toBe('Home'));
    expect(selectInvoices(app.getState()).some(({ id }) => id === draft.id)).toBe(false);
    const stored: Document[] = await app.sandbox.state('documents');
    expect(stored.some(({ id }) => id === draft.id)).toBe(false);
  });

  test('a line being typed stays open, then and when it is done', async () => {
    press('Ajouter une prestation');
    fireEvent.changeText(await screen.findByLabelText('Titre de la prestation'), 'Pose');
    await settled();
    expect(getCurrentRouteName()).toBe('MODAL_DOCUMENT_MANAGER_SERVICE');
    act(() => navigationRef.goBack());
    await act(async () => {});
    expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_MANAGER');
  });
});
