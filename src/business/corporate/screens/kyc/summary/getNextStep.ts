import { EnumHomePageCTAStatus } from '@/business/corporate/corporateConstants';
import type { Corporate, CorporateLifecycle, KycStepStatus } from '@/business/corporate/corporateTypes';

/** The first question about the user that has no answer yet, or else the check of their identity. */
function getIdentityPage({ requester }: Partial<Corporate>) {
  const { isFRPerson, isUSPerson, hasOtherFiscalResidences, birthplace } = requester ?? {};
  const hasResidence = [isFRPerson, isUSPerson, hasOtherFiscalResidences].some((answer) => answer != null);
  if (!hasResidence) return 'KYC_RESIDENCE_CHOICE';
  return birthplace ? 'KYC_IDENTITY_UBBLE' : 'KYC_IDENTITY_BIRTHPLACE';
}

const isOpen = (status?: KycStepStatus) => status === 'todo' || status === 'in_progress';

/** Where the button of the list leads to, as `navigate` takes it. A step that was refused, or isn't open to the user, is passed over. */
export function getNextStep(lifecycle: CorporateLifecycle | null, corporate: Corporate | null) {
  if (!lifecycle?.KYCStepStatus || !lifecycle.nextAction) return undefined;
  if (lifecycle.nextAction === EnumHomePageCTAStatus.ONBOARDING_REFUSED) {
    return ['KYC_ONBOARDING_REFUSED'] as const;
  }
  const { company, activity, identity, card } = lifecycle.KYCStepStatus;
  if (isOpen(company)) {
    return ['KYC_COMPANY', { screen: 'KYC_COMPANY_SOLE_PARTNER' }] as const;
  }
  if (activity === 'todo') {
    return ['KYC_ACTIVITY', { screen: 'KYC_ACTIVITY_PEDAGOGICAL_DETAILS' }] as const;
  }
  if (isOpen(identity)) {
    return ['KYC_IDENTITY', { screen: getIdentityPage(corporate ?? {}) }] as const;
  }
  if (card === 'todo') return ['KYC_CARD'] as const;
  if (identity === 'under_review') return ['MODAL_KYC_UNDER_REVIEW'] as const;
  if (identity === 'additional_information_requested') {
    return ['MODAL_KYC_INFORMATIONS_REQUESTED'] as const;
  }
  if (lifecycle.nextAction === EnumHomePageCTAStatus.ACTIVATE_CARD) {
    return ['MODAL_CARD_ACTIVATION'] as const;
  }
  return undefined;
}
