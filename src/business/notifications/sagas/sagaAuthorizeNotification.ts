import { call, select } from 'redux-saga/effects';
import { EnumFlippableFeature } from '@/business/corporate/corporateConstants';
import { selectFlippableFeature } from '@/business/corporate/corporateSelectors';
import { enrollPushNotification } from '@/business/sca/scaSdkBridge';
import { selectIsEnrolled, selectIsMainDevice } from '@/business/sca/scaSelectors';
import { UserApi } from '@/business/user/UserApi';
import { logUnlessReported } from '@/core/errors/logging';
import { pushNotifications } from '@/platform/push-notifications';

/** Registers this phone for push notifications. A failure is reported, and nothing waits for it. */
export function* sagaAuthorizeNotification() {
  try {
    const token: string = yield call(pushNotifications.setup);
    const hasMainPhone: boolean | undefined = yield select(selectIsEnrolled);
    const isMainPhone: boolean | undefined = yield select(selectIsMainDevice);
    // The notifications of a user with a main phone go to that one alone.
    if (!token || (hasMainPhone && !isMainPhone)) return;
    yield call(UserApi.setNotificationDeviceToken, token);
    const hasSca: boolean = yield select(selectFlippableFeature(EnumFlippableFeature.SCA));
    if (hasSca) yield call(enrollPushNotification, token);
  } catch (error) {
    logUnlessReported(error);
  }
}
