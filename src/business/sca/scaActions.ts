import { createAction } from '@reduxjs/toolkit';
import type { ScaMessage } from '@/business/sca/scaTypes';

/** Either the six digits of the PIN, or the one-time code of a biometric check. */
type Answer = { message: ScaMessage } & ({ pin: string; otp?: undefined } | { pin?: undefined; otp: string });

/** Resolves with the code under which this phone may register, or an empty text. */
export const fetchRegistrationCode = createAction<{ deviceName: string }>('fetchRegistrationCode');
export const registerDevice = createAction<{ registrationCode: string; pinCode: string }>('registerDevice');
/** Completes the sign-in of a user whose phone was just registered; resolves once the user is read anew. */
export const enrollmentSignin = createAction<{ deviceName: string }>('enrollmentSignin');
/** Resolves with the `ScaAction`. */
export const getScaAction = createAction<{ actionId: string }>('getScaAction');
/** Rejects with the vendor's text, which tells a wrong PIN from a locked one and from an expired request. */
export const callApproveMessage = createAction<Answer>('callApproveMessage');
export const callRejectMessage = createAction<Answer>('callRejectMessage');
export const getDevices = createAction('getDevices');
export const fetchMessages = createAction('fetchMessages');
/** Resolves with this phone's number at the vendor, or null. */
export const fetchDeviceSerialNumber = createAction('fetchDeviceSerialNumber');
