import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumTdaeAccountTypes } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import { isDeclared } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';

type Known = { accounts: BankAccount[]; tdaeRecord: TdaeRecord };

/**
 * The places that the declaration begins with: all for which an amount is saved. A period for which nothing is declared,
 * or 0 €, also begins with the own account or, without one, with the only one that there is.
 */
export function getFirstChoices({ accounts, tdaeRecord }: Known) {
  const record = tdaeDeclaration.joinGoneAccounts(tdaeRecord, accounts);
  const hasAmount = (accountType: EnumTdaeAccountTypes, accountId?: string) =>
    tdaeDeclaration.getGlobalTurnoverByAccountType({ tdaeRecord: record, accountType, accountId }) > 0;
  const isNew = !isDeclared(tdaeRecord) || tdaeDeclaration.getGlobalTurnover(tdaeRecord) === 0;
  return {
    showZeltoDeclaration: accounts.some(isInternal) && (isNew || hasAmount(EnumTdaeAccountTypes.ZELTO)),
    selectedAggregatedAccountsIds: accounts
      .filter((account) => !isInternal(account))
      .filter(({ id }) => (isNew && accounts.length === 1) || hasAmount(EnumTdaeAccountTypes.EXTERNAL, id))
      .map(({ id }) => id),
    showExternalAccountsDeclaration: hasAmount(EnumTdaeAccountTypes.OTHERS),
  };
}
