import { useMemo } from 'react';
import { EnumOfferServiceCategory } from '@/business/corporate/corporateConstants';
import { getServiceImageById } from '@/business/services/getServiceImageById';
import type { ServiceCardItem, ServicesCategory } from '@/business/services/servicesTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { type TextKey, t } from '@/core/texts/I18n';
import { useAdditionalServices } from './useAdditionalServices';
import { useServiceScreenRoute } from './useServiceScreenRoute';

/** In the order in which they are shown. Services of other categories aren't shown at all. */
const SHOWN = [
  EnumOfferServiceCategory.FINANCING_PAYMENT,
  EnumOfferServiceCategory.ADMINISTRATIVE_ACCOUNTING,
  EnumOfferServiceCategory.DIGITAL_PRESENCE,
  EnumOfferServiceCategory.INSURRANCE_ASSISTANCE,
];

/** The partner services of the offer by category. Without any, there is no services tab. */
export function useServicesCategories(): ServicesCategory[] {
  const { additionalServices } = useAdditionalServices();
  const { getServiceScreenRouteById } = useServiceScreenRoute();
  return useMemo(() => {
    const cards = additionalServices.map(({ id, category }): ServiceCardItem => {
      // The back end may name a service that has no texts yet.
      const text = (name: string) => t(`screens.services.${id}.${name}` as TextKey);
      return {
        category,
        title: text('title').toUpperCase(),
        label: text('label'),
        desc: text('desc'),
        image: getServiceImageById(id),
        onPress() {
          const screen = getServiceScreenRouteById(id);
          // One of many, which the compiler doesn't tell apart.
          if (screen) navigationRef.navigate('SERVICES_ROOT', { screen: screen as 'SERVICES_MAIN' });
        },
      };
    });
    return SHOWN.map((category) => ({ category, data: cards.filter((card) => card.category === category) }))
      .filter(({ data }) => data.length > 0)
      .map((section, index) => ({ ...section, index }));
  }, [additionalServices, getServiceScreenRouteById]);
}
