import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { TdaeMandate } from '@/business/tdae/tdaeTypes';

type Known = { sortKey: string; mandates: TdaeMandate[]; accounts: BankAccount[] };

/** Where the way to a debit begins. A mandate that the agency holds goes before a new one; nobody chooses from one. */
export function getFirstPaymentStep({ sortKey, mandates, accounts }: Known) {
  const [mandate] = mandates;
  const [account] = accounts;
  if (mandates.length > 1) {
    return { screen: 'TDAE_DECLARATION_FUNNEL_RIB_SELECTION', params: { sortKey } } as const;
  }
  if (mandate) {
    return { screen: 'TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED', params: { sortKey, mandate } } as const;
  }
  if (!account) return { screen: 'TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT', params: { sortKey } } as const;
  if (accounts.length === 1) {
    return { screen: 'TDAE_DECLARATION_FUNNEL_ADD_RIB', params: { sortKey, account } } as const;
  }
  return { screen: 'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', params: { sortKey } } as const;
}
