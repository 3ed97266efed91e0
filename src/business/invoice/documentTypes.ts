import type { EnumDocumentType } from '@/business/invoice/documentConstants';

/** A quote or an invoice. */
export type Document = { id: string; type: EnumDocumentType };
