import { modal, page } from '@/app/routes/records';
import type { ScaMessage } from '@/business/sca/scaTypes';

export const scaRoutes = {
  MODAL_ENROLL_DEVICE: modal(),
  MODAL_SCA_DEVICE: modal(),
  MODAL_SCA_ACTION_VALIDATION: modal<{ modirumMessage: ScaMessage }>(),
  MODAL_SCA_CODE_FORGOT: modal(),
  MODAL_CONNECTION_SUCCESS: modal(),
  MODAL_CONNECTION_REQUEST: modal(),
  MODAL_CONNECTION_EXPIRED: modal(),
  MODAL_CONNECTION_REJECTED: modal(),
  MODAL_ADD_BENEFICIARY_SUCCESS: modal<{ beneficiaryName?: string }>(),
  MODAL_ADD_BENEFICIARY_REJECTED: modal<{ beneficiaryName?: string }>(),
  MODAL_ADD_BENEFICIARY_EXPIRED: modal(),
  MODAL_TRANSFER_SUCCESS: modal(),
  MODAL_TRANSFER_REJECTED: modal<{ beneficiaryName?: string; amount?: string }>(),
  MODAL_TRANSFER_EXPIRED: modal(),
  MODAL_ONLINE_PAYMENT_SUCCESS: modal(),
  MODAL_ONLINE_PAYMENT_REJECTED: modal(),
  MODAL_ONLINE_PAYMENT_EXPIRED: modal(),
  MODAL_SCA_BLOCKED: modal(),
  ENROLLMENT_START: page({ header: { inBand: true } }),
};
