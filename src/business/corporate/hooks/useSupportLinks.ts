import { useSelector } from 'react-redux';
import { type EnumOfferServiceId, EnumOfferServiceType } from '@/business/corporate/corporateConstants';
import {
  isFetchingCorporateOffer,
  selectSelectedOfferServices,
} from '@/business/corporate/corporateSelectors';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';

/**
 * The ways to get help: first those of the subscribed offer, then those of the edition. Asked for ids, it gives one
 * place for each, in their order, which is empty when there is no such way.
 */
export function useSupportLinks(): { supportLinks: OfferService[]; isLoading: boolean };
export function useSupportLinks(ids: EnumOfferServiceId[]): {
  supportLinks: (OfferService | undefined)[];
  isLoading: boolean;
};
export function useSupportLinks(ids?: EnumOfferServiceId[]) {
  const offerServices = useSelector(selectSelectedOfferServices);
  const isLoading = useSelector(isFetchingCorporateOffer);
  const links = [...offerServices, ...BRAND_CONFIG.services].filter(
    ({ type }) => type === EnumOfferServiceType.SUPPORT_ASSISTANCE,
  );
  return { supportLinks: ids ? ids.map((id) => links.find((link) => link.id === id)) : links, isLoading };
}
