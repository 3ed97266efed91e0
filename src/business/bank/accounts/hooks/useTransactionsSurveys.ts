/*
 * Works out at each render whether two surveys are due, from the given account and the store, and
 * hands each condition to useSurvicateTriggerEvent. The focus effect then triggers both events,
 * and the conditions decide what comes of them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import { selectJustUploadedComplementaryInfo } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import type { TransactionsState } from '@/business/bank/transactions/transactionsTypes';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useSurvicateTriggerEvent } from '@/business/settings/hooks/useSurvicateTriggerEvent';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { isOlderThan } from '@/core/format/dateHelpers';

const { PRO_ACCOUNT, COMPTABILITY } = BRAND_CONFIG.survicateEvents;

/** Asks for a survey once the customer knows the account, or the bookkeeping. */
export function useTransactionsSurveys({ id: accountId, source, createdAt }: BankAccount): void {
  // An account whose transactions have no state yet counts as having none, which keeps its survey
  // back.
  const transactionCount = useSelector(
    (state: { transactions: TransactionsState }) =>
      selectTransactionStateByAccountId(state, { accountId })?.data.length ?? 0,
  );
  const company = useSelector(selectCorporate);
  const hasJustUploaded = useSelector(selectJustUploadedComplementaryInfo);
  const account = useSurvicateTriggerEvent({
    actionName: PRO_ACCOUNT,
    additionalCheckCondition:
      transactionCount >= 5 && source === EnumAccountSource.internal && isOlderThan(createdAt, 90),
  });
  // The creation date is checked before it is compared, so a company that is not loaded, or has no
  // date, makes the condition false.
  const bookkeeping = useSurvicateTriggerEvent({
    actionName: COMPTABILITY,
    additionalCheckCondition: hasJustUploaded && !!company?.createdAt && isOlderThan(company.createdAt, 30),
  });
  // At every drawing in front: the conditions may have come true since. No event counts twice.
  useFocusEffect(() => {
    // The callback is a new function at each render, which is what makes useFocusEffect run it
    // again. A memoized one with fixed dependencies would miss a condition that turns true later.
    account.triggerEvent();
    bookkeeping.triggerEvent();
  });
}
