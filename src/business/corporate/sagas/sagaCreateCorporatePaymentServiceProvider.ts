/*
 * Orders the direct debit through `giveOrder` and stores the id of the payment method that comes
 * of it. Besides the order itself, `giveOrder` gets a look-up that recognises the order's result
 * among the customer's payment methods.
 */
import { call, put, select } from 'redux-saga/effects';
import { BillingApi } from '@/business/corporate/BillingApi';
import { selectCorporatePaymentMethodIds } from '@/business/corporate/corporateSelectors';
import { setCorporatePaymentMethodId } from '@/business/corporate/corporateSlice';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';
import { giveOrder } from '@/core/sagas/giveOrder';
import { giveError, withAlert } from '@/core/sagas/withAlert';

/** Sets up the direct debit of the subscription. */
export const sagaCreateCorporatePaymentServiceProvider = withAlert(
  function* () {
    const corporateId: string = yield select(requireCorporateId);
    // Read before the order, as the look-up finds the new method by comparison: with "a" known and
    // "a", "b" at the customer, it gives "b".
    const known: string[] = yield select(selectCorporatePaymentMethodIds);
    // Merely describes the request; nothing is sent until the saga middleware runs this effect.
    const order = call(BillingApi.postCorporatePaymentServiceProvider, corporateId);
    const created = yield* giveOrder('payment', order, async () => {
      const customer = await BillingApi.getCorporatePaymentServiceCustomer(corporateId);
      const paymentMethodId = customer?.paymentMethodIds?.find((id) => !known.includes(id));
      return paymentMethodId ? { paymentMethodId } : undefined;
    });
    yield put(setCorporatePaymentMethodId(created.paymentMethodId));
    return created;
  },
  { gives: giveError },
);
