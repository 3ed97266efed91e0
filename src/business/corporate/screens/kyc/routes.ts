/*
 * Declares the screens of this area by name, together with the params each takes. The type
 * argument is what `navigate` has to be given: `MODAL_CONFIRM_OFFER`, for one, can't be opened
 * without an `offerId`. Modals and pages say how to get their component, while `inner` entries
 * carry params alone.
 */
import { type InnerScreen, inner, modal, page } from '@/app/routes/records';
import type { BeneficialOwner } from '@/business/corporate/corporateTypes';

/**
 * Four routes share this one component. As in the other entries, `require` stands inside a
 * function, so the module is loaded when that function is called and not when this table is
 * imported.
 */
const message = () => modal<undefined>(() => require('./messages/KYCMessageModal').KYCMessageModal);

/**
 * The names are used as plain strings elsewhere, as in `getNextStep` and `returnToSteps`, so a
 * renamed key has to be changed there too. `updateBO` is a function among the params, which means
 * that route's state can't be serialized.
 */
export const kycRoutes = {
  MODAL_KYC: modal<undefined>(() => require('./KYCRootScreen').KYCRootScreen),
  KYC_SUMMARY: inner<undefined>(),
  KYC_COMPANY: inner<InnerScreen>(),
  KYC_COMPANY_SOLE_PARTNER: inner<undefined>(),
  KYC_COMPANY_BENEFICIAL_OWNERS: inner<undefined>(),
  KYC_COMPANY_BENEFICIAL_OWNER: inner<{
    /** Writes an owner into the list of the screen beneath. */
    updateBO: (owner: BeneficialOwner, position: number) => void;
    /** Missing for a new one, whose position is behind the last. */
    selectedBeneficialOwner?: BeneficialOwner;
    position: number;
  }>(),
  KYC_ACTIVITY: inner<InnerScreen>(),
  KYC_ACTIVITY_PEDAGOGICAL_DETAILS: inner<undefined>(),
  KYC_ACTIVITY_TYPEFORM: inner<undefined>(),
  KYC_ACTIVITY_SUCCESS_FORM: inner<undefined>(),
  KYC_IDENTITY: inner<InnerScreen>(),
  KYC_RESIDENCE_CHOICE: inner<undefined>(),
  KYC_IDENTITY_BIRTHPLACE: inner<undefined>(),
  KYC_IDENTITY_UBBLE: inner<undefined>(),
  KYC_CARD: inner<undefined>(),
  KYC_CARD_ADDRESS: inner<undefined>(),
  KYC_CARD_CODE: inner<undefined>(),
  KYC_CARD_SUCCESS_OFFER: inner<undefined>(),
  MODAL_KYC_UNDER_REVIEW: message(),
  MODAL_KYC_CONTACT_SUPPORT: message(),
  MODAL_KYC_INFORMATIONS_REQUESTED: message(),
  KYC_ONBOARDING_REFUSED: message(),
  MODAL_REQUEST_NEW_CARD: modal<undefined>(() => require('./card/RequestNewCardScreen').RequestNewCardScreen),
  KYC_RESIDENCE_CHOICE_INFORMATION: modal<undefined>(
    () => require('./messages/ResidenceChoiceInformation').ResidenceChoiceInformation,
  ),
  MODAL_KYC_PENDING_IDENTIFICATION: modal<undefined>(
    () => require('./messages/PendingIdentification').PendingIdentification,
  ),
  MODAL_KYC_VALIDATED_IDENTIFICATION: modal<undefined>(
    () => require('./messages/IdentityValidatedRedirection').IdentityValidatedRedirection,
  ),
  MODAL_CONFIRM_OFFER: modal<{ offerId: string }>(
    () => require('./offer/ConfirmOfferScreen').ConfirmOfferScreen,
  ),
  KYC_SELECT_OFFER: page<undefined>({
    // The header's `title` is the key of a text, not the text itself.
    load: () => require('./offer/KYCSelectOfferScreen').KYCSelectOfferScreen,
    header: { title: 'screens.kyc.selectOffer.title' },
  }),
};
