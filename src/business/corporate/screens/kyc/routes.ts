import { modal, page } from '@/app/routes/records';

export const kycRoutes = {
  MODAL_KYC: modal(),
  MODAL_KYC_UNDER_REVIEW: modal(),
  MODAL_KYC_CONTACT_SUPPORT: modal(),
  MODAL_KYC_INFORMATIONS_REQUESTED: modal(),
  KYC_ONBOARDING_REFUSED: modal(),
  MODAL_REQUEST_NEW_CARD: modal(),
  KYC_RESIDENCE_CHOICE_INFORMATION: modal(),
  MODAL_KYC_PENDING_IDENTIFICATION: modal(),
  MODAL_KYC_VALIDATED_IDENTIFICATION: modal(),
  MODAL_CONFIRM_OFFER: modal(),
  KYC_SELECT_OFFER: page({ header: { title: 'screens.kyc.selectOffer.title' } }),
};
