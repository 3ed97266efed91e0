/*
 * Keeps the document settings of companies in one state record, keyed by corporateId. The record
 * starts with one company filled in; settingsOf adds others on first use. Callers get the stored
 * object itself, so what they assign to its fields is kept.
 */
import { defineState } from '../../world';

/** What the company's documents look like and say. */
export interface DocumentSettings {
  corporateId: string;
  header: string;
  footer: string;
  /** The name of the stored picture. */
  logo: string;
  mainColor: string;
  hasVAT: boolean;
  exonerationVAT: string;
  /**
   * A fraction, not a percentage: 0.2 means 20 %.
   */
  VATRate: number;
  invoicePaymentDays: number;
  invoicePaymentTerms: string;
  invoiceAdditionnalMention: string;
  estimateAcceptationDays: number;
  estimateAcceptationTerms: string;
  estimateAdditionnalMention: string;
}

const newSettings = (corporateId: string): DocumentSettings => ({
  corporateId,
  header: '',
  footer: '',
  logo: '',
  mainColor: '',
  hasVAT: false,
  exonerationVAT: 'TVA non applicable, art. 293 B du CGI',
  VATRate: 0.2,
  invoicePaymentDays: 30,
  invoicePaymentTerms: '',
  invoiceAdditionnalMention: '',
  estimateAcceptationDays: 30,
  estimateAcceptationTerms: '',
  estimateAdditionnalMention: '',
});

const documentSettings = defineState('documentSettings', (): Record<string, DocumentSettings> => {
  // The defaults are spread first so that the fields below override them; exonerationVAT keeps its
  // default text although hasVAT is true.
  const thomas: DocumentSettings = {
    ...newSettings('corporate-thomas'),
    header: 'Plombier chauffagiste à Marseille',
    footer: 'Assurance décennale n° 000 000, valable en France',
    mainColor: '#1F6F8B',
    hasVAT: true,
    invoicePaymentTerms: 'Paiement par virement, sans escompte.',
    invoiceAdditionnalMention: 'Indemnité forfaitaire de retard : 40 €',
    estimateAcceptationTerms: 'Un acompte de 30 % est demandé à la commande.',
  };
  return { [thomas.corporateId]: thomas };
});

export function settingsOf(corporateId: string): DocumentSettings {
  // A mere read is enough to create the entry, and an id without one gets defaults instead of an
  // error.
  documentSettings()[corporateId] ??= newSettings(corporateId);
  return documentSettings()[corporateId];
}
