import { useSelector } from 'react-redux';
import { selectSelectedOfferServices } from '@/business/corporate/corporateSelectors';
import type { OfferService } from '@/business/corporate/corporateTypes';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';

type TermsLink = { name: string; url: string };

/** The documents that bind the customer. One that several services share comes as often. */
export function useTermsLinks(): TermsLink[] {
  const services: Pick<OfferService, 'termsOfUse'>[] = [
    ...useSelector(selectSelectedOfferServices),
    ...BRAND_CONFIG.services,
  ];
  return services.flatMap(({ termsOfUse }) => {
    const { name, url } = termsOfUse ?? {};
    return name && url ? { name, url } : [];
  });
}
