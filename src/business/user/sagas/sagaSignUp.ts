import { call, delay, put, select } from 'redux-saga/effects';
import { sagaSignIn } from '@/business/user/sagas/sagaSignIn';
import { type SignupState, selectSignup, setPassword } from '@/business/user/signupSlice';
import { UserApi } from '@/business/user/UserApi';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';

/** The provider needs a moment to know a new identity everywhere. */
const SHORTEST_PAUSE = 4000;
const LONGEST_PAUSE = 6000;

function* signInNewUser(payload: { username: string; password: string }) {
  try {
    yield call(sagaSignIn, { payload });
  } catch {
    yield delay(SHORTEST_PAUSE + Math.floor(Math.random() * (LONGEST_PAUSE - SHORTEST_PAUSE)));
    yield call(sagaSignIn, { payload });
  }
}

/** Creates an identity from what was typed during the sign-up, and signs it in. */
export function* sagaSignUp() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_INIT));
  yield put(trackEvent(EnumTrackedEvents.SIGNUP_ATTEMPT));
  const signup: SignupState = yield select(selectSignup);
  const { firstname, lastname, email, password, userAcceptsCommercialSolicitation } = signup;
  const told = { firstname, lastname, email };
  if (!email || !password) {
    throw new CustomError({ message: EnumTrackedEvents.SIGN_UP_FORM_INFO_FAIL, data: told });
  }
  yield put(trackEvent({ eventType: EnumTrackedEvents.SIGN_UP_FORM_INFO_SUCCESS, eventData: told }));

  yield call(UserApi.signUp, {
    username: email,
    password,
    attributes: {
      firstname: firstname ?? undefined,
      lastname: lastname ?? undefined,
      userAcceptsCommercialSolicitation,
      signUpInformation: JSON.stringify({ platform: 'APP' }),
    },
  });
  // The account exists, and nobody needs it any more but the sign-in that follows.
  yield put(setPassword(null));
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
  yield call(signInNewUser, { username: email, password });
  yield put(trackEvent(EnumTrackedEvents.SIGN_UP_SUCCESS));
}
