/*
 * Ties each action of strong authentication to the saga that does its work; the workers return a
 * result, fill the slice or do both. Registering a phone dispatches getDevices, which comes back
 * through here. Where no order is given, a newer action ends the run of the one before it.
 */
import { all } from 'redux-saga/effects';
import { sagaApproveMessage, sagaRejectMessage } from '@/business/sca/sagas/sagaAnswerMessage';
import { sagaEnrollmentSignin } from '@/business/sca/sagas/sagaEnrollmentSignin';
import { sagaFetchRegistrationCode } from '@/business/sca/sagas/sagaFetchRegistrationCode';
import { sagaGetDeviceSerialNumber } from '@/business/sca/sagas/sagaGetDeviceSerialNumber';
import { sagaGetDevices } from '@/business/sca/sagas/sagaGetDevices';
import { sagaGetMessages } from '@/business/sca/sagas/sagaGetMessages';
import { sagaGetScaAction } from '@/business/sca/sagas/sagaGetScaAction';
import { sagaRegisterDevice } from '@/business/sca/sagas/sagaRegisterDevice';
import {
  callApproveMessage,
  callRejectMessage,
  enrollmentSignin,
  fetchDeviceSerialNumber,
  fetchMessages,
  fetchRegistrationCode,
  getDevices,
  getScaAction,
  registerDevice,
} from '@/business/sca/scaActions';
import { watch } from '@/core/sagas/watch';

export function* scaSaga() {
  // The watchers run side by side. An error that got out of one would cancel the others, since all
  // fails as soon as one of its effects does.
  yield all([
    watch(fetchRegistrationCode.type, sagaFetchRegistrationCode),
    // Two screens may follow one action side by side: neither may cut off the other's request.
    watch(getScaAction.type, sagaGetScaAction, { order: 'every' }),
    // The latest alone: an older reply would bring back a request that was answered meanwhile.
    watch(fetchMessages.type, sagaGetMessages),
    watch(callApproveMessage.type, sagaApproveMessage),
    watch(callRejectMessage.type, sagaRejectMessage),
    watch(registerDevice.type, sagaRegisterDevice),
    watch(fetchDeviceSerialNumber.type, sagaGetDeviceSerialNumber),
    watch(getDevices.type, sagaGetDevices),
    watch(enrollmentSignin.type, sagaEnrollmentSignin),
  ]);
}
