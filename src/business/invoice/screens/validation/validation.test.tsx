/*
 * Runs the validation page inside the application's navigators against a sandbox back end. The
 * tests cover the number that is offered, what can be touched while an order runs, and what the
 * user is told after an order that failed. Each starts with a draft invoice in the editor;
 * failures and delays are set on the sandbox by path, and its list of requests tells how many
 * orders were sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { loadDocuments, validateDocument } from '@/business/invoice/documentActions';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { selectAlert } from '@/core/alerts/alertSlice';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const NUMBER = 'N° de la nouvelle facture (obligatoire)';
const app = shareApplication('thomas@mail.example');

let otherDraft: Document;
beforeEach(async () => {
  await app.run(fetchUserCorporate());
  // The tests need two drafts: one for the editor, and another that can take a number without
  // changing the first.
  const [draft, other] = await app.run<Document[]>(loadDocuments({ type: 'INVOICE', status: 'DRAFT' }));
  app.store.dispatch(setDocumentEditor(draft));
  otherDraft = other;
});

const countOrders = async () =>
  (await app.sandbox.requests()).filter(({ method, path }) => method === 'POST' && path.endsWith('/validate'))
    .length;

/**
 * Opens the pages one on top of the other, so that goBack has a page to lead to.
 */
function open() {
  showNavigators(app.store);
  for (const name of ['TABBAR', 'INVOICE_DOCUMENT_MANAGER', 'INVOICE_DOCUMENT_VALIDATION']) {
    act(() => navigationRef.navigate(name as 'TABBAR'));
  }
}

test('the number follows the last one, or none is offered', async () => {
  // Sent without the form, so nothing trims the space behind FA-0199. The number offered next
  // still has to be FA-0200.
  const documentValidation = {
    validatedAt: '2027-01-01T12:00:00.000Z',
    documentNumber: 'FA-0199 ',
    invoicePaymentDays: 30,
  };
  await app.run(validateDocument({ documentId: otherDraft.id, documentValidation }));
  // Fails once, so the page opens with an error and the retry gets through.
  await app.sandbox.fail({ path: '/invoice/documents/*/validate', status: 500, once: true });
  open();
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.queryByLabelText(NUMBER)).toBeNull();
  fireEvent.press(retry);
  expect(await screen.findByLabelText(NUMBER)).toHaveDisplayValue('FA-0200');
});

test('while a document is issued nothing leads back, and no preview comes between', async () => {
  open();
  const preview = await screen.findByRole('button', { name: 'Prévisualiser' });
  const validate = () => screen.getAllByRole('button', { name: 'Valider la facture' }).at(-1)!;

  // The preview answers after 100 ms and the validation after 400, so the file arrives while the
  // order is still running.
  await app.sandbox.fail({ path: '/invoice/documents/*/preview', replyDelay: 100 });
  await app.sandbox.fail({ path: '/invoice/documents/*/validate', replyDelay: 400 });
  fireEvent.press(preview);
  fireEvent.press(validate());
  fireEvent.press(validate());
  await waitFor(() => expect(preview).toBeDisabled());
  act(() => navigationRef.goBack());
  expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_VALIDATION');

  // Found before the page changes, so that this very button can be pressed once the summary is
  // there.
  const last = validate();
  // Collects each route reached on the way: a file viewer that opened only for a moment would be
  // found here too.
  const seen = new Set<string | undefined>();
  const unsubscribe = navigationRef.addListener('state', () => void seen.add(getCurrentRouteName()));
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_SUMMARY'));
  unsubscribe();
  // The page beneath can still be touched while the summary comes.
  act(() => void fireEvent.press(last));
  // Longer than the delay of 400 ms, so a late page or a second order would have time to show.
  await pause(500);
  expect([...seen]).toEqual(['INVOICE_DOCUMENT_SUMMARY']);
  expect(await countOrders()).toBe(1);
});

const LOST = { carriedOut: true, lost: true };

// After a lost answer one order is expected, and the title depends on whether the days were
// changed since. After a 500 nothing was carried out: the changed order is a second one and gets
// the usual title.
test.each([
  ['repeated', LOST, undefined, 'Votre document a bien été validé', 1],
  ['changed', LOST, '45', 'Votre document était déjà validé', 1],
  ['changed', { status: 500 }, '45', 'Votre document a bien été validé', 2],
])('an order that is %s after %j', async (_case, failure, days, title, orders) => {
  open();
  const period = await screen.findByLabelText('Délai de paiement (en jours)');
  const validate = screen.getAllByRole('button', { name: 'Valider la facture' }).at(-1)!;
  await app.sandbox.fail({ path: '/invoice/documents/*', ...failure });
  fireEvent.press(validate);
  await waitFor(() => expect(selectAlert(app.getState()).type).toBe('error'));
  await app.sandbox.stopFailing();
  if (days) fireEvent.changeText(period, days);
  await waitFor(() => expect(validate).toBeEnabled());
  fireEvent.press(validate);
  await waitFor(() => expect(getCurrentRouteName()).toBe('INVOICE_DOCUMENT_SUMMARY'));
  expect(selectAlert(app.getState()).title).toBe(title);
  expect(await countOrders()).toBe(orders);
});
