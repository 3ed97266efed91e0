import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { EnumOfferServiceId, EnumOfferServiceType } from '@/business/corporate/corporateConstants';
import {
  isFetchingCorporateOffer,
  selectSelectedOfferServices,
} from '@/business/corporate/corporateSelectors';

/**
 * What the subscribed offer includes of these types, given as one list for all drawings. Asked for ids, it gives one
 * place for each, in their order, which is empty when the offer lacks the service.
 */
export function useServicesOfTypes(types: EnumOfferServiceType[], ids?: EnumOfferServiceId[]) {
  const included = useSelector(selectSelectedOfferServices);
  const isLoading = useSelector(isFetchingCorporateOffer);
  // Callers write their list of ids inline: only what it holds counts.
  const wanted = ids?.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const services = useMemo(() => {
    const found = included.filter(({ type }) => types.includes(type));
    return ids ? ids.map((id) => found.find((service) => service.id === id)) : found;
  }, [included, types, wanted]);
  return { services, isLoading };
}
