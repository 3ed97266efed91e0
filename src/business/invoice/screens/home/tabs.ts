/*
 * Names the tabs of the invoicing home and builds their translated items. The values for invoices
 * and estimates double as document types, while the row of tabs uses separate ids. A press only
 * reports its tab through onChange, so the caller has to hold the selection.
 */
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { useTranslation } from '@/core/texts/I18n';
import type { TabItem } from '@/ui/tabs/TabItem';

export const EnumTab = { invoice: 'INVOICE', estimate: 'ESTIMATE', customer: 'CUSTOMER' } as const;
export type EnumTab = (typeof EnumTab)[keyof typeof EnumTab];

/** What the row of tabs knows them by. */
export const EnumTabIndex = { INVOICE: '1', ESTIMATE: '2', CUSTOMER: '3' } as const;

export const getActiveDocumentType = (tab: EnumTab): EnumDocumentType | undefined =>
  tab === EnumTab.customer ? undefined : tab;

type TabsOptions = { onChange: (tab: EnumTab) => void };

/**
 * Puts the customers after the two document tabs, so that both rows of tabs share the same first
 * items and ids.
 */
export function useTabs({ onChange }: TabsOptions): TabItem[] {
  const { t } = useTranslation();
  return [
    ...useTabsWithoutCustomerList({ onChange }),
    { id: EnumTabIndex.CUSTOMER, label: t('customer.name'), onChange: () => onChange(EnumTab.customer) },
  ];
}

/** For the documents of one customer. */
export function useTabsWithoutCustomerList({ onChange }: TabsOptions): TabItem[] {
  const { t } = useTranslation();
  return [
    { id: EnumTabIndex.INVOICE, label: t('invoice.name'), onChange: () => onChange(EnumTab.invoice) },
    { id: EnumTabIndex.ESTIMATE, label: t('estimate.name'), onChange: () => onChange(EnumTab.estimate) },
  ];
}
