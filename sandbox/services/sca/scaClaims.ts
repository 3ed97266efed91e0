import { approvalStatus, approvals } from '../../approvals';
import { findMainPhone } from './mainPhones';
import { openScaAction } from './openScaAction';
import { signInPhones } from './signInPhones';

/** What the application says in the scope of a token request. */
export interface ScaScope {
  deviceSerialNumber?: string;
  deviceName?: string;
  actionId?: string;
}

export interface ScaClaims {
  isEnrolled: boolean;
  isMainDevice: boolean;
  hasCompletedSCA: boolean;
  actionId?: string;
}

/**
 * The strong-authentication claims of a token that is being granted. On a phone other than the main one they open an
 * action for the main one to approve, unless the scope names one that still waits or was approved.
 */
export function scaClaims(userId: string, scope: ScaScope): ScaClaims {
  const { deviceSerialNumber: serial, deviceName = '' } = scope;
  if (serial) signInPhones()[userId] = { serial, deviceName };
  const phone = findMainPhone(userId);
  if (!phone) return { isEnrolled: false, isMainDevice: false, hasCompletedSCA: false };
  const isMainDevice = phone.serial === serial;
  // The main phone counts as approved, or its user would wait for himself.
  if (isMainDevice) return { isEnrolled: true, isMainDevice, hasCompletedSCA: true };

  const known = approvals().find(
    ({ id, userId: owner, operation }) =>
      id === scope.actionId && owner === userId && operation.type === 'login',
  );
  const status = known && approvalStatus(known);
  if (status === 'VALIDATED') return { isEnrolled: true, isMainDevice, hasCompletedSCA: true };
  const actionId =
    known && status === 'PENDING' ? known.id : openScaAction(userId, { type: 'login', deviceName }).id;
  return { isEnrolled: true, isMainDevice, hasCompletedSCA: false, actionId };
}
