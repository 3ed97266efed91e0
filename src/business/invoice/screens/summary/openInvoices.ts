import { openPages, type Page } from '@/core/navigation/openPages';

const INVOICES: Page = {
  screen: 'TABBAR',
  params: { screen: 'TABBAR_INVOICE', params: { screen: 'INVOICE_MAIN' } },
};

/** Closes what is open above the tabs. */
export const openInvoices = () => openPages([INVOICES]);

/** From the editor the way back leads to the documents. */
export const openEditorOverInvoices = () => openPages([INVOICES, { screen: 'INVOICE_DOCUMENT_MANAGER' }]);
