import { createAction } from '@reduxjs/toolkit';
import { FORGET_FORMER_USER, SIGN_OUT } from '@/business/user/userConstants';
import type { MfaChallenge } from '@/business/user/userTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

type Device = { deviceSerialNumber?: string; deviceName?: string };
type TypedCode = { codeConfirm: string };

export const signIn = createTrackedAction<{ username: string; password: string } & Device>(
  'signIn',
  'SIGN_IN_ATTEMPT',
);
export const signInWithBiometrics = createTrackedAction<Device>(
  'signInWithBiometrics',
  'SIGN_IN_ATTEMPT_BIOMETRICS',
);
/** Starts the loads that wait until the user is let in. */
export const signInSuccess = createTrackedAction('signInSuccess', 'SIGN_IN_SUCCESS');
/** Empties the store before any saga hears of it. */
export const signOut = createTrackedAction(SIGN_OUT, 'SIGN_OUT');
/**
 * Does the same when a sign-in brings another user than the store holds, or nobody in the end, but leaves the screens
 * and what was typed.
 */
export const forgetFormerUser = createAction(FORGET_FORMER_USER);
export const signUp = createTrackedAction('signUp', 'SIGN_UP_ATTEMPT');
/** Ends a way in that leads nowhere any more, and forgets whom it has brought. */
export const abandonSignIn = createAction('abandonSignIn');
export const getUser = createAction('getUser');
/** Asks for the permission to send push notifications. */
export const getAuthorization = createAction('getAuthorization');
export const sendValidationEmail = createAction('sendValidationEmail');
/** Has an e-mail sent with a link for a new password, and confirms it to the user when `successFeedback` says so. */
export const initResetPassword = createAction<{ email: string; successFeedback: boolean }>(
  'initResetPassword',
);

/** Sends an SMS code; a user without a registered number gets it at this one. Resolves with an `MfaChallenge`. */
export const startSmsMfa = createAction<{ phoneNumber: string }>('startSmsMfa');
/** Sends an SMS code to the registered number, and fails when there is none. Resolves with an `MfaChallenge`. */
export const askToValidatePhoneNumber = createAction('askToValidatePhoneNumber');
/** Resolves with `{access_token}`, which is empty when no token was granted. */
export const validateMfaCode = createAction<Omit<MfaChallenge, 'phoneNumber'> & TypedCode>('validateMfaCode');
export const confirmPhoneNumber = createTrackedAction<Required<MfaChallenge> & TypedCode>(
  'confirmPhoneNumber',
  'CONFIRM_PHONE_NUMBER',
);
export const updatePhoneNumber = createAction<{ mfaToken: string; phoneNumber: string; accessToken: string }>(
  'updatePhoneNumber',
);

export const setupCorporate = createAction('setupCorporate');
export const fetchCorporateOffer = createAction('fetchOffer');
export const exportNoticeAssurances = createAction<{ url: string }>('exportNoticeAssurances');
