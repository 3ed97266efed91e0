import { call, put, select } from 'redux-saga/effects';
import { BillingApi } from '@/business/corporate/BillingApi';
import { setCorporatePaymentMethodId } from '@/business/corporate/corporateSlice';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';
import { giveError, withAlert } from '@/core/sagas/withAlert';

/** Sets up the direct debit of the subscription. */
export const sagaCreateCorporatePaymentServiceProvider = withAlert(
  function* () {
    const corporateId: string = yield select(requireCorporateId);
    const created: { paymentMethodId: string } = yield call(
      BillingApi.postCorporatePaymentServiceProvider,
      corporateId,
    );
    yield put(setCorporatePaymentMethodId(created.paymentMethodId));
    return created;
  },
  { gives: giveError },
);
