import type { EnumDocumentType } from '@/business/invoice/documentConstants';

/** The names of the terms that each type has in the settings. */
export const TERMS_SETTINGS = {
  INVOICE: {
    validity: 'invoicePaymentDays',
    terms: 'invoicePaymentTerms',
    mention: 'invoiceAdditionnalMention',
  },
  ESTIMATE: {
    validity: 'estimateAcceptationDays',
    terms: 'estimateAcceptationTerms',
    mention: 'estimateAdditionnalMention',
  },
} as const satisfies Record<EnumDocumentType, object>;

export type TermsOf = { type: EnumDocumentType };
