import type { Document } from '@/business/invoice/documentTypes';
import { formatMonthNumberToString } from '@/core/format/dateFormatters';

export type DocumentsMonth = { title: string; data: Document[] };

/** DD/MM/YYYY HH:mm:ss in the order of time. Thousands of dates take too long to be read as dates. */
const toSortable = (date: string) => date.slice(6, 10) + date.slice(3, 5) + date.slice(0, 2) + date.slice(10);

function startMonth({ createdAtMonth }: Document): DocumentsMonth {
  const [month, year] = createdAtMonth.split('/').map(Number);
  return { title: formatMonthNumberToString(month, year), data: [] };
}

/** The documents by the month of their creation, the newest first. */
export function groupByMonth(documents: readonly Document[]): DocumentsMonth[] {
  const dated = documents.map((document) => ({ document, date: toSortable(document.createdAt) }));
  dated.sort((one, other) => Number(one.date < other.date) - Number(one.date > other.date));
  const months = new Map<string, DocumentsMonth>();
  for (const { document } of dated) {
    const month = months.get(document.createdAtMonth) ?? startMonth(document);
    month.data.push(document);
    months.set(document.createdAtMonth, month);
  }
  return [...months.values()];
}
