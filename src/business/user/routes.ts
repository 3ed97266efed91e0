import { modal, page } from '@/app/routes/records';

export const userRoutes = {
  MODAL_RESET_PASSWORD_EMAIL: modal(),
  MODAL_RESET_PASSWORD_CONFIRM: modal(),
  MODAL_RESET_PASSWORD_SUCCESS: modal(),
  MODAL_SIGN_UP_SUCCESS: modal(),
  MODAL_SIGN_UP_VALIDATE: modal(),
  MODAL_SIGNIN_TOO_MANY_ATTEMPTS: modal(),
  APP_LANDING: page({ gestureEnabled: false, initialParams: { isLogOut: false } }),
  APP_SIGNUP: page(),
  SIGNIN_EMAIL: page({ header: 'transparent', initialParams: { isLogOut: false } }),
  APP_BIOMETRICS: page(),
  PHONE_NUMBER_VERIFICATION: page({ header: { inBand: true } }),
};
