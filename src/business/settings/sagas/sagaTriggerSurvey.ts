import { call, put, select } from 'redux-saga/effects';
import type { triggerSurvey } from '@/business/settings/settingsActions';
import { selectHasAlreadyDisplayedSurvey } from '@/business/user/userSelectors';
import { setHasAlreadyDisplayedSurvey } from '@/business/user/userSlice';
import { UserStorage } from '@/core/storage/UserStorage';
import { surveys } from '@/platform/surveys';

/** One survey at most until the user signs out, and each only once on this phone. */
export function* sagaTriggerSurvey({ payload: eventName }: ReturnType<typeof triggerSurvey>) {
  const isEnough: boolean = yield select(selectHasAlreadyDisplayedSurvey());
  if (isEnough) return;
  const shown: string[] = yield call(UserStorage.getSurvicateDisplayedSurveys);
  if (shown.includes(eventName)) return;

  yield call(surveys.invoke, eventName);
  // Before the phone remembers it, which may fail: the user has been asked all the same.
  yield put(setHasAlreadyDisplayedSurvey());
  yield call(UserStorage.setSurvicateDisplayedSurveys, eventName);
}
