import { modal, tab } from '@/app/routes/records';

export const homeRoutes = {
  TABBAR_HOME: tab(),
  MODAL_PRODUCT_TOUR_INVOICING: modal(),
  MODAL_PRODUCT_TOUR_ACCOUNTING: modal(),
};
