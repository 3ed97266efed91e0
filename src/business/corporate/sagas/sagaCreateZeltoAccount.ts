/*
 * Opens the account by handing `orderCard` the two things that are special to a first card: how it
 * is sent and how its success shows. `orderCard` saves the address and the offer id with the
 * company, then runs `send`.
 */
import { call, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumCreateAccountSource } from '@/business/bank/accounts/accountsConstants';
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import { selectCorporateOfferId } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { orderCard } from '@/business/corporate/sagas/orderCard';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { sagaFetchCorporateOffer } from '@/business/corporate/sagas/sagaFetchCorporateOffer';

/** The first card comes with the account, which is opened for it. */
export function* sagaCreateZeltoAccount() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaCreateZeltoAccount');
  // Read before `send` loads the offer again, so the company is saved with the id known at this
  // point.
  const offerId: string | undefined = yield select(selectCorporateOfferId);
  return yield* orderCard({
    name: 'accounts/own',
    corporateId,
    offerId,
    *send(pinCode) {
      // Throws when the offer cannot be loaded, which stops the order before an account is opened.
      yield call(sagaFetchCorporateOffer);
      yield call(accountsApi.postAccount, { source: EnumCreateAccountSource.bankable, pinCode });
    },
    isOrdered: isInternal,
  });
}
