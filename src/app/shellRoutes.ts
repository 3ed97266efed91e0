/*
 * Records which stack each of the shell's own screens belongs to.
 */
import { modal, page } from '@/app/routes/records';

export const shellRoutes = {
  APP: modal(),
  MODAL_UPDATE_AVAILABLE: modal(),
  TABBAR: page(),
  APP_WEBVIEW: page(),
};
