import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectHasInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { selectSelectedOfferType } from '@/business/corporate/corporateSelectors';
import { isManagementToolsOffer } from '@/business/corporate/offerTypes';
import { t } from '@/core/texts/I18n';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { KYCCardValidOfferScreen } from './KYCCardValidOfferScreen';
import { KYCSelectOfferScreen } from './KYCSelectOfferScreen';
import { OPENED_ACCOUNT_PAGES } from './openedAccountPages';
import { getOrderPages } from './orderPages';

const OFFER_PAGE: StepRoute = {
  route: 'KYC_CARD_SELECT_OFFER',
  title: t('screens.kyc.card.selectOffer.header.title'),
  step: 0.6,
  component: KYCSelectOfferScreen,
  withTitle: true,
  withProgressBar: true,
};
const ORDER_PAGES = getOrderPages({ steps: [0.66, 0.72, 0.72, 0.78], recap: KYCCardValidOfferScreen });

/** The pages of the card step. A list that stays the same is one and the same, or all pages would be drawn anew. */
export function useKycCardRoutes(): StepRoute[] {
  const offerType = useSelector(selectSelectedOfferType);
  const isOfferMissing = !offerType || isManagementToolsOffer(offerType);
  // As the step was opened. The account that it opens itself must not turn the recap into a congratulation before it
  // is known whether there is something to celebrate.
  const [hadAccount] = useState(useSelector(selectHasInternalAccount));
  return useMemo(() => {
    if (hadAccount) return OPENED_ACCOUNT_PAGES;
    return [...(isOfferMissing ? [OFFER_PAGE] : []), ...ORDER_PAGES, ...OPENED_ACCOUNT_PAGES];
  }, [hadAccount, isOfferMissing]);
}
