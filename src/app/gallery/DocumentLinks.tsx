/*
 * Draws a link for each entry of a table, and a press opens a document screen on what that entry
 * finds. The press reads the documents from the store, puts the match in the editor's state, then
 * navigates by its status.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { type State, selectEstimates, selectInvoices } from '@/business/invoice/documentSelectors';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { Typography } from '@/design-system/components/typography/Typography';

type Entry = { text: string; find: (documents: Document[]) => DocumentEditor | undefined };

const ENTRIES: Entry[] = [
  { text: 'Document : nouvelle facture', find: () => ({ type: 'INVOICE' }) },
  { text: 'Document : brouillon', find: (documents) => documents.find(({ status }) => status === 'DRAFT') },
  {
    text: 'Document : facture en retard avec remise',
    // Both conditions must hold: a late document with a discountRate of 0 is passed over.
    find: (documents) => documents.find(({ isLate, discountRate }) => isLate && discountRate > 0),
  },
  {
    text: 'Document : devis accepté',
    find: (documents) => documents.find(({ status }) => status === 'ACCEPTED'),
  },
];

/** Until the invoicing tab exists: the screens of a document, opened on one. */
export function DocumentLinks() {
  const navigation = useNavigation<Navigation>();
  const store = useStore<State>();

  function open({ find }: Entry) {
    // Read at the press, not subscribed to, so changes in the store neither redraw the links nor
    // leave them with old documents.
    const state = store.getState();
    // Invoices come first, so an entry that matches both kinds opens an invoice.
    const document = find([...selectInvoices(state), ...selectEstimates(state)]);
    // Without a match the press does nothing.
    if (!document) return;
    // Goes before the navigation, so that the screen finds its document in the store when it
    // opens.
    store.dispatch(setDocumentEditor(document));
    // The new invoice is just a type without a status, and counts as a draft.
    const isDraft = !document.status || document.status === 'DRAFT';
    navigation.navigate(isDraft ? 'INVOICE_DOCUMENT_MANAGER' : 'INVOICE_DOCUMENT_SUMMARY');
  }
  return ENTRIES.map((entry) => (
    <Typography.Link key={entry.text} text={entry.text} onPress={() => open(entry)} />
  ));
}
