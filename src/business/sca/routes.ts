/*
 * Maps the names of the strong authentication screens to their loaders and to the parameters they
 * take. A screen's module is required inside a function, so it is evaluated when its loader first
 * runs and not when this table is imported. Several outcomes share one screen: successes and
 * refusals load the result modal, expiries the expired one.
 */
import { modal, page } from '@/app/routes/records';
import type { ScaMessage } from '@/business/sca/scaTypes';

/**
 * Optional, as a transfer may have no receiver to take the name from when its modal is opened.
 */
type Beneficiary = { beneficiaryName?: string };

/**
 * A connection's success and its refusal carry no parameters, so these alone can't tell the shared
 * screen which of the two to show.
 */
const loadResult = () => require('./screens/ScaResultModal').ScaResultModal;
const loadExpired = () => require('./screens/ScaExpiredModal').ScaExpiredModal;

export const scaRoutes = {
  MODAL_ENROLL_DEVICE: modal<undefined>(
    () => require('./screens/enrolment/SCAEnrollmentStepNavigator').SCAEnrollmentStepNavigator,
  ),
  MODAL_SCA_DEVICE: modal<undefined>(() => require('./screens/settings/ScaDeviceScreen').ScaDeviceScreen),
  MODAL_SCA_ACTION_VALIDATION: modal<{ modirumMessage: ScaMessage }>(
    () => require('./screens/approval/ScaActionValidationStepNavigator').ScaActionValidationStepNavigator,
  ),
  MODAL_SCA_CODE_FORGOT: modal<undefined>(
    () => require('./screens/settings/ScaCodeForgotScreen').ScaCodeForgotScreen,
  ),
  MODAL_CONNECTION_SUCCESS: modal<undefined>(loadResult),
  MODAL_CONNECTION_REQUEST: modal<undefined>(
    () => require('./screens/ConnectionRequestScreen').ConnectionRequestScreen,
  ),
  MODAL_CONNECTION_EXPIRED: modal<undefined>(loadExpired),
  MODAL_CONNECTION_REJECTED: modal<undefined>(loadResult),
  MODAL_ADD_BENEFICIARY_SUCCESS: modal<Beneficiary>(loadResult),
  MODAL_ADD_BENEFICIARY_REJECTED: modal<Beneficiary>(loadResult),
  MODAL_ADD_BENEFICIARY_EXPIRED: modal<undefined>(loadExpired),
  MODAL_TRANSFER_SUCCESS: modal<undefined>(loadResult),
  MODAL_TRANSFER_REJECTED: modal<Beneficiary & { amount?: string }>(loadResult),
  MODAL_TRANSFER_EXPIRED: modal<undefined>(loadExpired),
  MODAL_ONLINE_PAYMENT_SUCCESS: modal<undefined>(loadResult),
  MODAL_ONLINE_PAYMENT_REJECTED: modal<undefined>(loadResult),
  MODAL_ONLINE_PAYMENT_EXPIRED: modal<undefined>(loadExpired),
  MODAL_SCA_BLOCKED: modal<undefined>(() => require('./screens/ScaBlockedScreen').ScaBlockedScreen),
  ENROLLMENT_START: page<undefined>({
    load: () => require('./screens/enrolment/EnrollmentStartScreen').EnrollmentStartScreen,
    header: { inBand: true },
  }),
};
