/*
 * Asks for a store review and, when that fails, logs the error, shows an alert and falls back to
 * the store's web address from the settings.
 */
import { Platform } from 'react-native';
import { call, put } from 'redux-saga/effects';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { logUnlessReported } from '@/core/errors/logging';
import { openURL } from '@/core/navigation/navigationHelpers';
import { t } from '@/core/texts/I18n';
import { requestStoreReview } from '@/platform/store-review';
import { SETTINGS } from '@/settings';

/** Where the phone can't ask for the review, the application's page in the store can. */
export function* sagaRequestReview() {
  try {
    yield call(requestStoreReview);
  } catch (error) {
    logUnlessReported(error);
    yield put(setAlertMessage({ title: t('errors.front.unknown_error'), type: EnumTypeAlert.Error }));
    const storePage = Platform.OS === 'ios' ? SETTINGS.APP_STORE : SETTINGS.PLAY_STORE;
    // Without an address the alert is all the user gets. This call is outside the `try`, so an
    // error it throws goes on to the caller.
    if (storePage) yield call(openURL, storePage);
  }
}
