import type { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import type { DocumentEditor } from '@/business/invoice/documentTypes';

type Shown = Pick<DocumentEditor, 'type' | 'status'>;

/** The statuses that the user may set. A cancelled document keeps its own. */
export function getStatusChoices({ type, status }: Shown): EnumDocumentStatus[] {
  if (status === 'CANCELLED') return ['CANCELLED'];
  return ['WAITING', 'SENT', type === 'INVOICE' ? 'PAID' : 'ACCEPTED'];
}

export type DocumentOption = 'cancel' | 'convertToInvoice' | 'duplicate';

/** What can be done with the document, from top to bottom. */
export function getDocumentOptions({ type, status }: Shown): DocumentOption[] {
  if (status === 'CANCELLED') return ['duplicate'];
  return ['cancel', ...(type === 'ESTIMATE' ? (['convertToInvoice'] as const) : []), 'duplicate'];
}
