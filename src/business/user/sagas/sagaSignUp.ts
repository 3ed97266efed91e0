import { call, delay, put, select } from 'redux-saga/effects';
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
 * Creates the identity. Gives the refusal of an address that may be known since an earlier order, whose answer got
 * lost or whose sign-in failed: whoever can sign in with what was typed has that account.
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

  const refusal: unknown = yield call(createIdentity, signup, email, password);
  if (!refusal) yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
  try {
    yield call(signInNewUser, { username: email, password });
  } catch (error) {
    const isSomebodyElses = REFUSALS.includes((error as Error).name);
    throw isSomebodyElses && refusal ? refusal : error;
  }
  // Nobody needs it any more.
  yield put(setPassword(null));
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
}
