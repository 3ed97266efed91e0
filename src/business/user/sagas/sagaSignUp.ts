import { call, delay, put, select } from 'redux-saga/effects';
import { IdentityError } from '@/business/user/identity/IdentityError';
import { sagaSignIn } from '@/business/user/sagas/sagaSignIn';
import { type SignupState, selectSignup, setOrderedEmail, setPassword } from '@/business/user/signupSlice';
import { UserApi } from '@/business/user/UserApi';
import { INVALID_SIGNUP_ERROR, SIGNIN_ERRORS } from '@/business/user/userConstants';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';

/** The provider needs a moment to know a new identity everywhere. */
const SHORTEST_PAUSE = 4000;
const LONGEST_PAUSE = 6000;

/** How the provider says that a password is wrong. */
const REFUSALS: string[] = Object.values(SIGNIN_ERRORS);

function* signInNewUser(payload: { username: string; password: string }) {
  try {
    yield call(sagaSignIn, { payload });
  } catch {
    yield delay(SHORTEST_PAUSE + Math.floor(Math.random() * (LONGEST_PAUSE - SHORTEST_PAUSE)));
    yield call(sagaSignIn, { payload });
  }
}

/**
 * Creates the identity. Gives the failure when there may be an account all the same: no answer came, or the address is
 * known since an earlier order. Whoever can sign in with what was typed has that account.
 */
function* createIdentity(signup: SignupState, username: string, password: string) {
  const { firstname, lastname, userAcceptsCommercialSolicitation } = signup;
  const attributes = {
    firstname: firstname ?? undefined,
    lastname: lastname ?? undefined,
    userAcceptsCommercialSolicitation,
    signUpInformation: JSON.stringify({ platform: 'APP' }),
  };
  try {
    yield call(UserApi.signUp, { username, password, attributes });
  } catch (error) {
    const isKnown = (error as Error).name === INVALID_SIGNUP_ERROR;
    if (isKnown && signup.orderedEmail === username) return error;
    if (!isKnown) yield put(setOrderedEmail(username));
    if (!(error instanceof IdentityError)) return error;
    throw error;
  }
  yield put(setOrderedEmail(username));
}

/** Creates an identity from what was typed during the sign-up, and signs it in. */
export function* sagaSignUp() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_INIT));
  yield put(trackEvent(EnumTrackedEvents.SIGNUP_ATTEMPT));
  const signup: SignupState = yield select(selectSignup);
  const { firstname, lastname, email, password } = signup;
  const told = { firstname, lastname, email };
  if (!email || !password) {
    throw new CustomError({ message: EnumTrackedEvents.SIGN_UP_FORM_INFO_FAIL, data: told });
  }
  yield put(trackEvent({ eventType: EnumTrackedEvents.SIGN_UP_FORM_INFO_SUCCESS, eventData: told }));

  const failure: unknown = yield call(createIdentity, signup, email, password);
  if (!failure) yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
  try {
    yield call(signInNewUser, { username: email, password });
  } catch (error) {
    const isRefused = REFUSALS.includes((error as Error).name);
    throw isRefused && failure ? failure : error;
  }
  // Nobody needs it any more.
  yield put(setPassword(null));
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
}
