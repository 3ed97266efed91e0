import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { fetchCorporateActivityDetails } from '@/business/corporate/corporateActions';
import { selectCorporate, selectCorporateActivityDetails } from '@/business/corporate/corporateSelectors';
import { useAsync } from '@/core/sagas/useAsync';

/** Loads the address of the questionnaire, which is the company's own. */
export function useFetchCorporateActivityDetails() {
  const corporate = useSelector(selectCorporate);
  const activityDetails = useSelector(selectCorporateActivityDetails);
  const [fetch, { isLoading }] = useAsync(fetchCorporateActivityDetails, {
    initialLoading: true,
    newestWins: true,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another company has another questionnaire
  useEffect(() => void fetch(), [fetch, corporate]);
  return { activityDetails, isFetchingCorporateActivityDetails: isLoading, reload: fetch };
}
