import { modal, page } from '@/app/routes/records';

export const transfersRoutes = {
  MODAL_TRANSFER_CREATE: modal(),
  MODAL_TRANSFER_CONFIRM: modal(),
  MODAL_TRANSFER_ERROR: modal(),
  MODAL_TRANSFER_UNAVAILABLE: modal(),
  MODAL_TRANSFER_LIMIT_EXCEEDED: modal(),
  MODAL_TRANSFER_BLOCKED: modal(),
  MODAL_TRANSFER_BLOCKED_BALANCE: modal(),
  MODAL_TRANSFER_INVALID_BENEFICIARY: modal(),
  MODAL_NEW_BENEFICIARY: modal(),
  MODAL_ADD_BENEFICIARY: modal(),
  MODAL_UPDATE_TRANSFER_LIMIT_TYPEFORM_SUBMITTED: modal(),
  MODAL_TRANSFER_CEILINGS: modal(),
  MODAL_UPDATE_BENEFICIARY: modal(),
  MODAL_BENEFICIARY_DELETION_CONFIRMATION: modal(),
  MODAL_SCAN_IBAN: modal(),
  MODAL_SCAN_IBAN_FOUND: modal(),
  BENEFICIARY_LIST: page({ header: { title: 'screens.transfer.myBeneficiaries', inBand: true } }),
  APP_TRANSFER_CEILINGS: page({ header: { title: 'screens.transferCeilings.title' } }),
  UPDATE_TRANSFER_LIMIT_TYPEFORM: page({ header: { title: 'screens.cardCeilings.title' } }),
  BENEFICIARY_DETAILS: page({ header: { title: 'screens.beneficiaryDetails.title', inBand: true } }),
};
