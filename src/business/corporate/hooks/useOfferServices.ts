import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { type EnumOfferServiceId, EnumOfferServiceType } from '@/business/corporate/corporateConstants';
import {
  isFetchingCorporateOffer,
  selectSelectedOfferServices,
} from '@/business/corporate/corporateSelectors';
import type { OfferService } from '@/business/corporate/corporateTypes';

const TYPES: EnumOfferServiceType[] = [
  EnumOfferServiceType.INSURANCE_GUARANTEE,
  EnumOfferServiceType.BANKING,
];

/**
 * The insurances and banking services of the subscribed offer. Asked for ids, it gives one place for each, in their
 * order, which is empty when the offer lacks the service.
 */
export function useOfferServices(): { offerServices: OfferService[]; isLoading: boolean };
export function useOfferServices(ids: EnumOfferServiceId[]): {
  offerServices: (OfferService | undefined)[];
  isLoading: boolean;
};
export function useOfferServices(ids?: EnumOfferServiceId[]) {
  const services = useSelector(selectSelectedOfferServices);
  const isLoading = useSelector(isFetchingCorporateOffer);
  // Callers write their list inline: only what it holds counts.
  const wanted = ids?.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const offerServices = useMemo(() => {
    const included = services.filter(({ type }) => TYPES.includes(type));
    return ids ? ids.map((id) => included.find((service) => service.id === id)) : included;
  }, [services, wanted]);
  return { offerServices, isLoading };
}
