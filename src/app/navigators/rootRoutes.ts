import { type InnerScreen, modal } from '@/app/routes/records';

/** The shell's own screens in the root stack. */
export const rootRoutes = {
  APP: modal<InnerScreen>(() => require('./AppNavigator').AppNavigator),
  MODAL_UPDATE_AVAILABLE: modal<undefined>(() => require('../updates/UpdateAvailable').UpdateAvailable),
};
