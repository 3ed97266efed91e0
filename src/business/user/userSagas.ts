/*
 * Ties each action of the user flows to the saga that carries it out and runs all the watchers
 * side by side. The ways in, and the abandoning of a sign-in, share one watcher, whose worker
 * finds the right saga in a table by the action's type. If that saga throws, the user it may have
 * brought is forgotten before the error goes on to the watcher.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { all, call, put, select } from 'redux-saga/effects';
import { sagaFetchCorporateOffer } from '@/business/corporate/sagas/sagaFetchCorporateOffer';
import { LocalNotificationsStorage } from '@/business/notifications/LocalNotificationsStorage';
import { sagaAuthorizeNotification } from '@/business/notifications/sagas/sagaAuthorizeNotification';
import { sagaAskToValidatePhoneNumber } from '@/business/user/sagas/sagaAskToValidatePhoneNumber';
import { sagaConfirmPhoneNumber } from '@/business/user/sagas/sagaConfirmPhoneNumber';
import { sagaExportNoticeAssurances } from '@/business/user/sagas/sagaExportNoticeAssurances';
import { sagaRefreshUser } from '@/business/user/sagas/sagaGetUser';
import { sagaSendValidationEmail } from '@/business/user/sagas/sagaSendValidationEmail';
import { sagaSetUpCorporate } from '@/business/user/sagas/sagaSetUpCorporate';
import { sagaSignInAndLoadUserData } from '@/business/user/sagas/sagaSignInAndLoadUserData';
import { sagaSignInSuccess } from '@/business/user/sagas/sagaSignInSuccess';
import { sagaSignInWithBiometrics } from '@/business/user/sagas/sagaSignInWithBiometrics';
import { sagaSignOut } from '@/business/user/sagas/sagaSignOut';
import { sagaSignUp } from '@/business/user/sagas/sagaSignUp';
import { sagaStartMfa } from '@/business/user/sagas/sagaStartMfa';
import { sagaUpdatePhoneNumber } from '@/business/user/sagas/sagaUpdatePhoneNumber';
import { sagaValidateMfaCode } from '@/business/user/sagas/sagaValidateMfaCode';
import {
  abandonSignIn,
  askToValidatePhoneNumber,
  confirmPhoneNumber,
  exportNoticeAssurances,
  fetchCorporateOffer,
  forgetFormerUser,
  getAuthorization,
  getUser,
  sendValidationEmail,
  setupCorporate,
  signIn,
  signInSuccess,
  signInWithBiometrics,
  signOut,
  signUp,
  startSmsMfa,
  updatePhoneNumber,
  validateMfaCode,
} from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { updateLocalNotification } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { clearLogContext } from '@/core/errors/logging';
import type { Worker } from '@/core/sagas/promiseHandlingSaga';
import { watch } from '@/core/sagas/watch';

/** A card of the home page, once dismissed, stays away on this phone. */
function* sagaKeepDismissal({ payload }: ReturnType<typeof updateLocalNotification>) {
  // An update with `deleted: false` changes the store alone; the phone is touched only for a
  // dismissal.
  if (payload.deleted) yield call(LocalNotificationsStorage.delete, payload.key);
}

/** Whoever is still on the sign-in screen is nobody, for the next person there and for the links of e-mails. */
function* sagaAbandonSignIn() {
  // `yield` gives `any` in a saga, so the type is stated by hand.
  const user: AuthenticatedUser | null = yield select(selectAuthenticatedUser);
  // With nobody in the store there is nothing to forget, so a sign-in that failed early dispatches
  // nothing here.
  if (!user) return;
  yield put(forgetFormerUser());
  clearLogContext();
}

/**
 * Keyed by action type, because `sagaBringUser` gets only the action. The keys are also the list
 * that its watcher listens to, so an entry added here is watched without further change.
 */
const SIGN_INS: Record<string, Worker> = {
  [signIn.type]: sagaSignInAndLoadUserData,
  [signInWithBiometrics.type]: sagaSignInWithBiometrics,
  [signUp.type]: sagaSignUp,
  [abandonSignIn.type]: sagaAbandonSignIn,
};

/** Of several ways in, the one taken last counts: two would mix their users. */
function* sagaBringUser(action: UnknownAction) {
  // A saga that is cancelled skips the `catch`: redux-saga ends it through `finally` blocks only.
  try {
    // The lookup finds a saga as long as the watcher is given the keys of this same table.
    return (yield call(SIGN_INS[action.type], action)) as unknown;
  } catch (error) {
    // A sign-in can put its user in the store and fail at a later step; without this, that user
    // would stay there after a failed sign-in.
    yield call(sagaAbandonSignIn);
    // Thrown again, since a failure swallowed here would look like a success to the caller.
    throw error;
  }
}

/**
 * `all` gives up at the first failure: an error that escapes one watcher cancels the others. Each
 * dismissal bears the key of its own card, so leaving one out would lose it on the phone; hence
 * the order `every`.
 */
export function* userSagas() {
  yield all([
    watch(startSmsMfa.type, sagaStartMfa),
    watch(validateMfaCode.type, sagaValidateMfaCode),
    watch(Object.keys(SIGN_INS), sagaBringUser, { bringsUser: true }),
    watch(signOut.type, sagaSignOut),
    watch(signInSuccess.type, sagaSignInSuccess),
    watch(getAuthorization.type, sagaAuthorizeNotification),
    watch(getUser.type, sagaRefreshUser),
    watch(sendValidationEmail.type, sagaSendValidationEmail),
    watch(confirmPhoneNumber.type, sagaConfirmPhoneNumber),
    watch(fetchCorporateOffer.type, sagaFetchCorporateOffer),
    watch(askToValidatePhoneNumber.type, sagaAskToValidatePhoneNumber),
    watch(setupCorporate.type, sagaSetUpCorporate),
    watch(updatePhoneNumber.type, sagaUpdatePhoneNumber),
    watch(exportNoticeAssurances.type, sagaExportNoticeAssurances),
    watch(updateLocalNotification.type, sagaKeepDismissal, { order: 'every' }),
  ]);
}
