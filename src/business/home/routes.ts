import { modal } from '@/app/routes/records';

export const homeRoutes = {
  MODAL_PRODUCT_TOUR_INVOICING: modal(),
  MODAL_PRODUCT_TOUR_ACCOUNTING: modal(),
};
