import type { Document } from '@/business/invoice/documentTypes';

/** Makes documents of what the invoicing service sends: to be filled with the invoicing data. */
export const mapFromApi = (documents: unknown[]): Document[] => documents as Document[];
