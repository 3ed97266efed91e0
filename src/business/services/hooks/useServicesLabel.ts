import { useSelector } from 'react-redux';
import { selectCorporateOffer } from '@/business/corporate/corporateSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { useAdditionalServices } from './useAdditionalServices';

/** What the tab is called: whoever has nothing but management tools may have a single service. */
export function useServicesLabel(key: 'layout.tabbar.services' | 'headers.services'): string {
  const { t } = useTranslation();
  const { additionalServices } = useAdditionalServices();
  const isToolsOnly = useSelector(selectCorporateOffer)?.offerType === 'STRICTLY_MANAGEMENT_TOOLS';
  return t(key, { count: isToolsOnly ? additionalServices.length : 2 });
}
