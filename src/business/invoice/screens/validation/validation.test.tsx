import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { loadDocuments } from '@/business/invoice/documentActions';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const app = shareApplication('thomas@mail.example');

test('while a document is issued nothing leads back, and no preview comes between', async () => {
  await app.run(fetchUserCorporate());
  const [draft] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  showNavigators(app.store);
  for (const name of ['TABBAR', 'INVOICE_DOCUMENT_MANAGER', 'INVOICE_DOCUMENT_VALIDATION']) {
    act(() => navigationRef.navigate(name as 'TABBAR'));
  }
  const preview = await screen.findByRole('button', { name: 'Prévisualiser' });
  const validate = () => screen.getAllByRole('button', { name: 'Valider la facture' }).at(-1)!;

  await app.sandbox.fail({ path: '/invoice/documents/*/preview', replyDelay: 100 });
  await app.sandbox.fail({ path: '/invoice/documents/*/validate', replyDelay: 400 });
  fireEvent.press(preview);
  fireEvent.press(validate());
  fireEvent.press(validate());
  await waitFor(() => expect(preview).toBeDisabled());
  act(() => navigationRef.goBack());
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_VALIDATION');

  const last = validate();
  const seen = new Set<string | undefined>();
  const unsubscribe = navigationRef.addListener('state', () => void seen.add(getCurrentRouteName()));
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_SUMMARY'));
  unsubscribe();
  // The page beneath can still be touched while the summary comes.
  act(() => void fireEvent.press(last));
  await pause(500);
  expect([...seen]).toEqual(['INVOICE_DOCUMENT_SUMMARY']);
  const calls = (await app.sandbox.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/validate'),
  );
  expect(calls).toHaveLength(1);
});
