import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import type { DocumentEditor } from '@/business/invoice/documentTypes';

/** An issued document takes no changes any more. A new one has no status before it is stored. */
export const isIssued = ({ status }: DocumentEditor): boolean =>
  Boolean(status) && status !== EnumDocumentStatus.DRAFT;
