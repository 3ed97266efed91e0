import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { MissingZeltoAccountError } from '@/core/errors/MissingZeltoAccountError';

/** For a saga's `select`: the customer's own account, or the failure of an operation that can't do without it. */
export function requireInternalAccount(state: Parameters<typeof selectInternalAccount>[0]): BankAccount {
  const account = selectInternalAccount(state);
  if (!account) throw new MissingZeltoAccountError();
  return account;
}
