/*
 * Ties the ending of a link to the pages that it opens. The tab constants form the bottom page, so
 * a page opened above one has its tab to go back to. `useUniversalLinkRedirection` takes the first
 * key that the link ends with, and uses the pages of `/services` as the base for a partner
 * service.
 */
import type { Page } from '@/core/navigation/openPages';

const HOME: Page = { screen: 'TABBAR', params: { screen: 'TABBAR_HOME' } };
const BANK: Page = { screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } };
const SERVICES: Page = { screen: 'TABBAR', params: { screen: 'TABBAR_SERVICES' } };
/**
 * Nested twice, since INVOICE_MAIN lies in the stack of its own tab.
 */
const invoicing = (params?: ReactNavigation.RootParamList['INVOICE_MAIN']): Page => ({
  screen: 'TABBAR',
  params: { screen: 'TABBAR_INVOICE', params: { screen: 'INVOICE_MAIN', params } },
});

/** Where a link leads that ends in this way: the pages to open, each above the one before. */
export const LINK_TARGETS: Record<string, Page[]> = {
  '/accueil': [HOME],
  '/comptes': [BANK],
  '/comptes/carte': [BANK, { screen: 'CARD_MAIN' }],
  '/comptes/prelevements': [BANK, { screen: 'MANDATES' }],
  '/comptes/cheque': [BANK, { screen: 'CHEQUE_ROOT', params: { screen: 'CHEQUE_ONBOARDING' } }],
  '/facturation/documents': [invoicing({ initialTab: 'INVOICE' })],
  '/facturation/clients': [invoicing({ initialTab: 'CUSTOMER' })],
  '/facturation/parametres/mentions-generales': [
    invoicing(),
    { screen: 'INVOICE_PARAMETERS' },
    { screen: 'INVOICE_PARAMETERS_GENERAL_INFORMATION' },
  ],
  '/services': [SERVICES],
};
