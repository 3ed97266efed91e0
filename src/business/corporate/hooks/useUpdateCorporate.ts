import { updateCorporate } from '@/business/corporate/corporateActions';
import { type CompanyUpdateOptions, useCompanyUpdate } from '@/business/corporate/hooks/useCompanyUpdate';

/** Gives the function that changes some members of the company. It resolves with the new company, or null. */
export function useUpdateCorporate(options?: CompanyUpdateOptions) {
  const [update, { isLoading }] = useCompanyUpdate(updateCorporate, options);
  return { updateCorporate: update, isLoading };
}
