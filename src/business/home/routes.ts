/*
 * Declares the routes of the home tab and its two tours. Each require sits in a function, so
 * declaring a route does not load its screen.
 */
import { inner, modal, tab } from '@/app/routes/records';

export const homeRoutes = {
  TABBAR_HOME: tab(() => require('./screens/HomeNavigator').HomeNavigator),
  Home: inner<undefined>(),
  MODAL_PRODUCT_TOUR_INVOICING: modal<undefined>(
    () => require('./screens/ProductTourInvoicingScreen').ProductTourInvoicingScreen,
  ),
  MODAL_PRODUCT_TOUR_ACCOUNTING: modal<undefined>(
    () => require('./screens/ProductTourAccountingScreen').ProductTourAccountingScreen,
  ),
};
