/*
 * Picks the screen that a signed-in user has to see next, from the situation passed in and the
 * brand's settings. The checks run in a fixed order and the first unmet one wins, so a later check
 * may count on the earlier ones having passed. useHandleSignin asks after a sign-in and again
 * after each funnel, and goes on towards the application when it gets undefined.
 */
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumBasicKycStepStatus, EnumFlippableFeature } from '@/business/corporate/corporateConstants';
import type { Corporate, CorporateLifecycle, CorporateOffer } from '@/business/corporate/corporateTypes';
import { isStriclyManagementToolsOffer } from '@/business/corporate/offerTypes';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { BRAND, EnumBrands } from '@/core/brand/brand';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';

/** What is known of a user after signing in; a new one has no company, and nothing that comes with it. */
export type SigninSituation = {
  user?: AuthenticatedUser | null;
  corporate?: Corporate | null;
  lifecycle?: CorporateLifecycle | null;
  corporateOffer?: Partial<CorporateOffer> | null;
  accounts?: BankAccount[];
  paymentMethodIds?: string[];
};

function isEnrolmentDue({ user, corporate, lifecycle }: SigninSituation): boolean {
  // Without a lifecycle the three statuses are undefined, which is not DONE, so enrolment is not
  // yet due.
  const { company, identity, card } = lifecycle?.KYCStepStatus ?? {};
  return (
    BRAND === EnumBrands.ZELTO &&
    !user?.isEnrolled &&
    !!corporate?.featureFlipping?.features?.includes(EnumFlippableFeature.SCA) &&
    [company, identity, card].every((status) => status === EnumBasicKycStepStatus.DONE)
  );
}

/** The screen of the first thing that the user still has to do; nothing once they may enter the application. */
export function getNextStep(situation: SigninSituation) {
  const { user, corporate, corporateOffer, accounts = [], paymentMethodIds = [] } = situation;
  const hasToolsAlone = isStriclyManagementToolsOffer(corporateOffer?.offerType);

  if (!user?.emailVerified) return 'MODAL_SIGN_UP_VALIDATE';
  if (user.phoneNumber == null) return 'PHONE_NUMBER_VERIFICATION';
  if (isEnrolmentDue(situation)) return 'ENROLLMENT_START';
  if (user.isEnrolled && !user.hasCompletedSCA) return 'MODAL_CONNECTION_REQUEST';
  // A user without a company stops here when the brand has subbanks, and at ONBOARDING_CORPORATE
  // when it has none.
  if (BRAND_CONFIG.hasSubbanks && !corporate?.subBankId && !hasToolsAlone) return 'SUBBANK_VALIDATION';
  if (!corporate?.siren) return 'ONBOARDING_CORPORATE';
  // Other offers end here; the tools-only one still needs an external account and then a payment
  // method. A list left undefined counts as empty.
  if (!hasToolsAlone) return;
  if (!accounts.some(({ source }) => source === EnumAccountSource.external)) return 'ONBOARDING_AGGREGATION';
  if (paymentMethodIds.length === 0) return 'ONBOARDING_SEPA';
}
