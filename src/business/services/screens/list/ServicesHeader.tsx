/*
 * Draws the small navigation bar with the services label as its title, which is left out when
 * fetching the corporate offer has failed.
 */
import { useSelector } from 'react-redux';
import { selectCorporateOfferFetchError } from '@/business/corporate/corporateSelectors';
import { useServicesLabel } from '@/business/services/hooks/useServicesLabel';
import { NavBarSmall } from '@/ui/headers/NavBarSmall';

export function ServicesHeader() {
  const title = useServicesLabel('headers.services');
  const hasFailed = Boolean(useSelector(selectCorporateOfferFetchError));
  return <NavBarSmall flat title={hasFailed ? undefined : title} />;
}
