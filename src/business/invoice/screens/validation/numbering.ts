import type { Dayjs } from 'dayjs';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { DocumentValidationBody } from '@/business/invoice/documentTypes';
import { readDays } from '@/business/invoice/readDays';
import { dayjs } from '@/core/format/frenchDates';

/** What the user may still choose when a document is validated. */
export type Numbering = { documentNumber: string; days: string };

/** Keyboards leave a space behind a word: the outer ones are no part of a number. */
export const readNumber = ({ documentNumber }: Numbering): string => documentNumber.trim();

export const isNumberingValid = (numbering: Numbering, lastNumber: string): boolean =>
  readNumber(numbering) !== '' &&
  readNumber(numbering) !== lastNumber &&
  !Number.isNaN(readDays(numbering.days));

/** The day of issue is never moved by the time zone: the local clock goes out as if it were UTC. */
export function buildValidation(
  type: EnumDocumentType,
  numbering: Numbering,
  issuedOn: Dayjs,
): DocumentValidationBody {
  const validatedAt = `${issuedOn.format('YYYY-MM-DD')}T${dayjs().format('HH:mm:ss')}.000Z`;
  return {
    validatedAt,
    documentNumber: readNumber(numbering),
    [type === 'INVOICE' ? 'invoicePaymentDays' : 'estimateAcceptationDays']: readDays(numbering.days),
  };
}
