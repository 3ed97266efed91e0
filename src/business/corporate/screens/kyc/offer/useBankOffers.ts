import { useSelector } from 'react-redux';
import { loadBillingOffers, selectPricedBankOffers } from '@/business/corporate/billingSlice';
import { useLoad } from '@/core/sagas/useLoad';

/** The offers with a card, for `Loaded`. Those known already show at once. */
export function useBankOffers() {
  const offers = useSelector(selectPricedBankOffers);
  return { ...useLoad(loadBillingOffers), data: offers.length > 0 ? offers : null };
}
