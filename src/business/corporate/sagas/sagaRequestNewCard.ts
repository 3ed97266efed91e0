/*
 * Orders a further card on the internal account through `orderCard`, with an alert around it. The
 * company and the account must both be in the store, or the saga fails before anything is ordered.
 */
import { call, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { orderCard } from '@/business/corporate/sagas/orderCard';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { withAlert } from '@/core/sagas/withAlert';

/**
 * Wrapped once for the module; the alert takes this text as its fallback.
 */
const orderWithAlert = withAlert(orderCard, { fallbackText: 'errors.front.unknown_error' });

/** Another card is ordered by saving the account with a new PIN. */
export function* sagaRequestNewCard() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaRequestNewCard');
  const account: BankAccount = yield select(requireInternalAccount);
  return yield* orderWithAlert({
    name: 'accounts/card',
    corporateId,
    *send(pinCode) {
      // Sends the whole account as read before the order, with the PIN laid over it.
      yield call(accountsApi.patchAccount, { ...account, pinCode });
    },
    // The internal account exists before this order, so its presence proves nothing, unlike with a
    // first card; the preorder mark has to be there as well.
    isOrdered: (each) => isInternal(each) && !!each.isCardPreordered,
  });
}
