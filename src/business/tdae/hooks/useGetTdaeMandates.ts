import { fetchCorporateTdaeMandates } from '@/business/tdae/tdaeActions';
import type { TdaeMandate } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** Asks the agency which direct debit mandates it holds. */
export const useGetTdaeMandates = ({ onSuccess }: { onSuccess: (mandates: TdaeMandate[]) => void }) =>
  useAsync(fetchCorporateTdaeMandates, { onSuccess, leadsOn: true });
