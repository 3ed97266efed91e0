import type { ValueOf } from '@/core/types/ValueOf';

export const ScaActionStatus = {
  PENDING: 'PENDING',
  EXPIRED: 'EXPIRED',
  VALIDATED: 'VALIDATED',
  REFUSED: 'REFUSED',
} as const;
export type ScaActionStatus = ValueOf<typeof ScaActionStatus>;

/** The operations for which a phone waits. */
export const ScaActionType = {
  CONNECTION: 'CONNECTION',
  ADD_BENEFECIARY: 'ADD_BENEFECIARY',
  NEW_TRANSFER: 'NEW_TRANSFER',
} as const;
export type ScaActionType = ValueOf<typeof ScaActionType>;

/** The operations that the main phone is asked to approve. */
export const MDMessageType = {
  CONNECTION: 'login',
  ADD_BENEFECIARY: 'addBeneficiary',
  NEW_TRANSFER: 'paymentRequest',
  ONLINE_PAYMENT: 'onlinePayment',
} as const;
export type MDMessageType = ValueOf<typeof MDMessageType>;

/** Completes the keys of the texts of the screen that waits. */
export const ScaActionTextKey = {
  [ScaActionType.CONNECTION]: 'connectionRequest',
  [ScaActionType.ADD_BENEFECIARY]: 'addBeneficiary',
  [ScaActionType.NEW_TRANSFER]: 'newTransfer',
} as const;

/** Completes the keys of the texts of a message. */
export const MDMessageTextKey = {
  [MDMessageType.CONNECTION]: 'connectionRequest',
  [MDMessageType.ADD_BENEFECIARY]: 'addBeneficiary',
  [MDMessageType.NEW_TRANSFER]: 'newTransfer',
  [MDMessageType.ONLINE_PAYMENT]: 'onlinePayment',
} as const;

/** Milliseconds between two looks for messages: at rest, and while an operation waits for its own. */
export const BASE_FETCH_MESSAGE_INTERVAL = 10_000;
export const FAST_FETCH_MESSAGE_INTERVAL = 1000;

export const EnumScaActionEvents = {
  SCA_TRANSFER_SUCCESS: 'SCA_TRANSFER_SUCCESS',
  SCA_ADD_BENEFICIARY_SUCCESS: 'SCA_ADD_BENEFICIARY_SUCCESS',
} as const;
