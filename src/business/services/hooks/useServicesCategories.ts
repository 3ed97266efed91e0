import type { EnumOfferServiceCategory } from '@/business/corporate/corporateConstants';

type ServicesCategory = { category: EnumOfferServiceCategory };

const CATEGORIES: ServicesCategory[] = [{ category: 'FINANCING_PAYMENT' }];

/** STAND-IN useServicesCategories: one section, as the services tab is there only when there is any. */
export const useServicesCategories = (): ServicesCategory[] => CATEGORIES;
