import { useSelector } from 'react-redux';
import { type EnumOfferServiceId, EnumOfferServiceType } from '@/business/corporate/corporateConstants';
import { selectCorporateOfferFetchError } from '@/business/corporate/corporateSelectors';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { useServicesOfTypes } from '@/business/corporate/hooks/useServicesOfTypes';

const TYPES = [EnumOfferServiceType.SERVICE];

type Progress = { isLoading: boolean; error: string | null };

/**
 * The partner services of the subscribed offer. Asked for ids, it gives one place for each, in their order, which is
 * empty when the offer lacks the service.
 */
export function useAdditionalServices(): Progress & { additionalServices: OfferService[] };
export function useAdditionalServices(
  ids: EnumOfferServiceId[],
): Progress & { additionalServices: (OfferService | undefined)[] };
export function useAdditionalServices(ids?: EnumOfferServiceId[]) {
  const { services, isLoading } = useServicesOfTypes(TYPES, ids);
  return { additionalServices: services, isLoading, error: useSelector(selectCorporateOfferFetchError) };
}
