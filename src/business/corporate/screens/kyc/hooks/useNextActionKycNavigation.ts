import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { EnumHomePageCTAStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';

/** Every other action stands on the list of steps. */
const SCREENS = {
  [EnumHomePageCTAStatus.ONBOARDING_REFUSED]: 'KYC_ONBOARDING_REFUSED',
  [EnumHomePageCTAStatus.ACTIVATE_CARD]: 'MODAL_CARD_ACTIVATION',
  [EnumHomePageCTAStatus.UNDER_REVIEW]: 'MODAL_KYC_UNDER_REVIEW',
  [EnumHomePageCTAStatus.INFORMATIONS_REQUESTED]: 'MODAL_KYC_INFORMATIONS_REQUESTED',
} as const;

/** Gives the function that leads to the user's next step on the way to an account, once the back end has told it. */
export function useNextActionKycNavigation() {
  const { navigate } = useNavigation<Navigation>();
  const nextAction = useSelector(selectCorporateLifecycle)?.nextAction;
  const accountId = useSelector(selectInternalAccount)?.id;
  return () => {
    if (!nextAction) return;
    if (nextAction === EnumHomePageCTAStatus.CREDIT_ACCOUNT) navigate('MODAL_ACCOUNT_DETAILS', { accountId });
    else navigate(SCREENS[nextAction as keyof typeof SCREENS] ?? 'MODAL_KYC');
  };
}
