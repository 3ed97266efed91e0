import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { useOfferServices } from '@/business/corporate/hooks/useOfferServices';
import { useSupportLinks } from '@/business/corporate/hooks/useSupportLinks';
import { visibleInsuranceServices } from '@/business/corporate/visibleInsuranceServices';

/** By id, what the subscribed offer tells of its insurances and of the legal assistance, which counts as support. */
export function useInsuranceServices(): Partial<Record<EnumOfferServiceId, OfferService>> {
  const { offerServices } = useOfferServices(visibleInsuranceServices);
  const { supportLinks } = useSupportLinks([EnumOfferServiceId.ADMINISTRATIVE_ASSISTANCE]);
  const included = [...offerServices, ...supportLinks].filter((service) => service !== undefined);
  return Object.fromEntries(included.map((service) => [service.id, service]));
}
