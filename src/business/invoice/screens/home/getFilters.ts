import type { DocumentsCountByStatus } from '@/business/invoice/documentTypes';
import { EnumTab } from './tabs';

type Counts = DocumentsCountByStatus & { customers: Record<string, number> };

/** The statuses that a tab can be narrowed to: those that something has. */
export function getFilters(tab: EnumTab, { invoices, estimates, customers }: Counts): string[] {
  const counts = {
    [EnumTab.invoice]: invoices,
    [EnumTab.estimate]: estimates,
    [EnumTab.customer]: customers,
  };
  return Object.entries(counts[tab])
    .filter(([, count]) => count > 0)
    .map(([status]) => status);
}
