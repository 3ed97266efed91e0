import { dayjs } from '@/core/format/frenchDates';

/** Writes a date of the server. An absent one, such as a draft's due date, gives an empty text and not today. */
export function formatDate(date: string | null | undefined, format: string): string {
  const read = date ? dayjs(date) : undefined;
  return read?.isValid() ? read.format(format) : '';
}
