/*
 * Picks the request by the kind of account and runs it as an order, which holds the screen
 * meanwhile.
 */
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useTdaeOrder } from '@/business/tdae/hooks/useTdaeOrder';
import { postTdaeExternalIban, postTdaeInternalIban } from '@/business/tdae/tdaeActions';
import type { TdaeMandate } from '@/business/tdae/tdaeTypes';

/** Hands the IBAN of an account over to the agency. */
export function usePostTdaeIban(onSuccess: (mandate: TdaeMandate) => void) {
  // An internal account is sent without arguments, another one by its id; the IBAN itself isn't
  // passed here.
  return useTdaeOrder(
    (account: BankAccount) =>
      isInternal(account) ? postTdaeInternalIban() : postTdaeExternalIban({ accountId: account.id }),
    { onSuccess },
  );
}
