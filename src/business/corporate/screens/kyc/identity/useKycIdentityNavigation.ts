/*
 * Leads to the summary if the tdae status in the lifecycle counts as begun, otherwise to the
 * identity check, which is also the way while no lifecycle is loaded.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import { hasDoneIdentityInTdae } from './hasDoneIdentityInTdae';

/** The way on once all questions about the user are answered. */
export function useKycIdentityNavigation() {
  const navigation = useNavigation<Navigation>();
  const status = useSelector(selectCorporateLifecycle)?.services?.tdae;
  return {
    navigateToIdentityOrSummary: () =>
      navigation.navigate(hasDoneIdentityInTdae(status) ? 'KYC_SUMMARY' : 'KYC_IDENTITY_UBBLE'),
  };
}
