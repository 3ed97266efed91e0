import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';

type Complete = Pick<AccountLimit, 'parametersRule'>;
type Limit = { parametersRule?: { [Name in keyof AccountLimit['parametersRule']]?: unknown } };

/** Whether the bank has told all of a limit: none of its amounts is made up. */
export function hasAmounts<Given extends Limit>(limit?: Given): limit is Given & Complete {
  const { value, maximum, remaining } = limit?.parametersRule ?? {};
  return [value, maximum, remaining].every((amount) => typeof amount === 'number');
}
