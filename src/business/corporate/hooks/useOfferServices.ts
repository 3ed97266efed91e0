import { type EnumOfferServiceId, EnumOfferServiceType } from '@/business/corporate/corporateConstants';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { useServicesOfTypes } from '@/business/corporate/hooks/useServicesOfTypes';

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
  const { services, isLoading } = useServicesOfTypes(TYPES, ids);
  return { offerServices: services, isLoading };
}
