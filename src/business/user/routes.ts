/*
 * Maps the names of the user's routes to records made by modal, page and inner. The type argument
 * of each tells which parameters the route takes, undefined standing for none. Screens are
 * required inside functions, so a module is loaded when its function is first called and not when
 * this table is read. The paths have to stay literal strings, as the bundler resolves them while
 * it builds.
 */
import { inner, modal, page } from '@/app/routes/records';

export const userRoutes = {
  MODAL_RESET_PASSWORD_EMAIL: modal<undefined>(
    () => require('./screens/resetPassword/ResetPasswordEmailScreen').ResetPasswordEmailScreen,
  ),
  MODAL_RESET_PASSWORD_CONFIRM: modal<undefined>(
    () => require('./screens/resetPassword/ResetPasswordConfirm').ResetPasswordConfirm,
  ),
  MODAL_RESET_PASSWORD_SUCCESS: modal<undefined>(
    () => require('./screens/resetPassword/ResetPasswordSuccess').ResetPasswordSuccess,
  ),
  MODAL_SIGN_UP_SUCCESS: modal<undefined>(() => require('./screens/signup/SignUpSuccess').SignUpSuccess),
  MODAL_SIGN_UP_VALIDATE: modal<undefined>(() => require('./screens/signup/ValidateAccount').ValidateAccount),
  MODAL_SIGNIN_TOO_MANY_ATTEMPTS: modal<undefined>(
    () => require('./screens/SignInTooManyAttemptsScreen').SignInTooManyAttemptsScreen,
  ),
  APP_LANDING: page<{ isLogOut?: boolean } | undefined>({
    // Both this route and SIGNIN_EMAIL start with isLogOut false, for a visit that passes no
    // parameters.
    load: () => require('./screens/landing/AppLandingScreen').AppLandingScreen,
    gestureEnabled: false,
    initialParams: { isLogOut: false },
  }),
  APP_SIGNUP: page<undefined>({ load: () => require('./screens/signup/SignUpScreen').SignUpScreen }),
  SIGN_UP_EMAIL: inner<undefined>(),
  SIGN_UP_VALIDATION: inner<undefined>(),
  SIGNIN_EMAIL: page<{ isLogOut?: boolean } | undefined>({
    load: () => require('./screens/SignInEmailScreen').SignInEmailScreen,
    header: 'transparent',
    initialParams: { isLogOut: false },
  }),
  APP_BIOMETRICS: page<{ screenPostSignIn?: string }>({
    load: () => require('./screens/Biometrics').Biometrics,
  }),
  PHONE_NUMBER_VERIFICATION: page<undefined>({
    load: () => require('./screens/phone/PhoneNumberVerificationScreen').PhoneNumberVerificationScreen,
    header: { inBand: true },
  }),
};
