import { useMemo, useState } from 'react';
import { EnumOfferServiceCategory } from '@/business/corporate/corporateConstants';
import type { ServicesCategory, ServicesFilter } from '@/business/services/servicesTypes';
import { t } from '@/core/texts/I18n';

type FiltersOptions = {
  servicesCategories: ServicesCategory[];
  /** Gets the place of the chip that was pressed, and stays the same for all drawings. */
  onFilterClick: (position: number) => void;
};

/** The chips over the list of services, one for each category. */
export function useServicesFilters({ servicesCategories, onFilterClick }: FiltersOptions) {
  const [activeFilter, setActiveFilter] = useState<EnumOfferServiceCategory>(
    EnumOfferServiceCategory.FINANCING_PAYMENT,
  );
  const filters = useMemo(
    () =>
      servicesCategories.map(({ category, index }): ServicesFilter => {
        return {
          id: category,
          label: t(
            `screens.services.categories.${category}` as 'screens.services.categories.DIGITAL_PRESENCE',
          ),
          onChange() {
            setActiveFilter(category);
            onFilterClick(index);
          },
        };
      }),
    [servicesCategories, onFilterClick],
  );
  return { filters, activeFilter, setActiveFilter };
}
