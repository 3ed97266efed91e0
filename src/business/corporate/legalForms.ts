import type { Corporate } from '@/business/corporate/corporateTypes';
import { LEGAL_FORM_CODES } from '@/core/company/getLegalFormLabel';

/** The official code of a kind of legal form; "OTHER" has none. */
export const GetLegalFormCode = (kind: string): string | undefined =>
  LEGAL_FORM_CODES[kind as keyof typeof LEGAL_FORM_CODES];

/** Gives no answer while the company or its legal form is unknown. */
const hasLegalForm =
  (...codes: string[]) =>
  (corporate?: Corporate | null): boolean | undefined =>
    corporate?.legalFormCode ? codes.includes(corporate.legalFormCode) : undefined;

export const isEIEIRL = hasLegalForm('1000');
export const isEURLSASU = hasLegalForm('5498', '5720');
export const isSARLSAS = hasLegalForm('5499', '5710');
