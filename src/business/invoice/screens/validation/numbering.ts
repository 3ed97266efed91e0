import type { Dayjs } from 'dayjs';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { DocumentValidationBody } from '@/business/invoice/documentTypes';
import { readDays } from '@/business/invoice/readDays';
import { dayjs } from '@/core/format/frenchDates';

/** What the user may still choose when a document is validated. */
export type Numbering = { documentNumber: string; days: string };

export const isNumberingValid = ({ documentNumber, days }: Numbering, lastNumber?: string | null): boolean =>
  documentNumber !== '' && documentNumber !== lastNumber && !Number.isNaN(readDays(days));

/** The day of issue is never moved by the time zone: the local clock goes out as if it were UTC. */
export function buildValidation(
  type: EnumDocumentType,
  { documentNumber, days }: Numbering,
  issuedOn: Dayjs,
): DocumentValidationBody {
  const validatedAt = `${issuedOn.format('YYYY-MM-DD')}T${dayjs().format('HH:mm:ss')}.000Z`;
  return {
    validatedAt,
    documentNumber,
    [type === 'INVOICE' ? 'invoicePaymentDays' : 'estimateAcceptationDays']: readDays(days),
  };
}
