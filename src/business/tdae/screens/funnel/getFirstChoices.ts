import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumTdaeAccountTypes } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';

type Known = { accounts: BankAccount[]; tdaeRecord: TdaeRecord };

/** The places that the declaration begins with: the own account, and all for which an amount is saved already. */
export function getFirstChoices({ accounts, tdaeRecord }: Known) {
  const hasAmount = (accountType: EnumTdaeAccountTypes, accountId?: string) =>
    tdaeDeclaration.getGlobalTurnoverByAccountType({ tdaeRecord, accountType, accountId }) > 0;
  const showZeltoDeclaration = accounts.some(isInternal);
  return {
    showZeltoDeclaration,
    selectedAggregatedAccountsIds: accounts
      .filter((account) => !isInternal(account))
      .filter(({ id }) => accounts.length === 1 || hasAmount(EnumTdaeAccountTypes.EXTERNAL, id))
      .map(({ id }) => id),
    showExternalAccountsDeclaration: hasAmount(EnumTdaeAccountTypes.OTHERS),
  };
}
