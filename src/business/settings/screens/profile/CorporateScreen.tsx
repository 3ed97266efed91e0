/*
 * Shows the company from the store as the lines that describeCompany makes of it, or an empty page
 * without one.
 */
import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { InformationsPage } from '@/business/settings/components/InformationsPage';
import { describeCompany } from '@/business/settings/describeCompany';

export function CorporateScreen() {
  const company = useSelector(selectCorporate);
  return <InformationsPage data={company ? describeCompany(company) : []} />;
}
