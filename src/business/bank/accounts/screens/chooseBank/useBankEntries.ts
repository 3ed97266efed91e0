import { useSelector } from 'react-redux';
import { EnumProviderType } from '@/business/bank/accounts/aggregationConstants';
import { selectMainProviders, selectProvidersFromName } from '@/business/bank/accounts/aggregationSelectors';
import type { AggregationState } from '@/business/bank/accounts/aggregationTypes';

/** The branches of the bank of that name, or else the banks. The branches of the only bank take its place. */
export function useBankEntries(bankName?: string) {
  const banks = useSelector(selectMainProviders);
  const onlyBank = banks.length === 1 && banks[0].type === EnumProviderType.branch ? banks[0] : undefined;
  const name = bankName ?? onlyBank?.name;
  const branches = useSelector((state: { aggregation: AggregationState }) =>
    name === undefined ? undefined : selectProvidersFromName(state, { name }),
  );
  return branches ?? banks;
}

/** A branch may lack its name. */
export type BankEntry = ReturnType<typeof useBankEntries>[number];
