/*
 * Subscribes the company in the store to the offer named by the payload, then brings the store in
 * line with the answer. The order is handed to `giveOrder` with a lookup that can tell from the
 * back end whether it was carried out. The returned company is stored first, the selected offer
 * after it, and the details last under `attempt`, while the fetching flag frames the whole run.
 */
import { call, put, select } from 'redux-saga/effects';
import { selectBillingOffers } from '@/business/corporate/billingSlice';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporateOffer } from '@/business/corporate/corporateActions';
import { setCorporate, setFetchingCorporate, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { BillingOffer, Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { sagaFetchCorporateOffer } from '@/business/corporate/sagas/sagaFetchCorporateOffer';
import { attempt } from '@/core/sagas/attempt';
import { giveOrder } from '@/core/sagas/giveOrder';
import { giveError, withAlert } from '@/core/sagas/withAlert';

export const sagaUpdateCorporateOffer = withAlert(
  function* ({ payload: offerId }: ReturnType<typeof updateCorporateOffer>) {
    try {
      yield put(setFetchingCorporate(true));
      const known: Corporate = yield select(requireCorporate, 'sagaUpdateCorporateOffer');
      /** The same offer may have been taken before. */
      const count = ({ subscriptions }: Corporate) =>
        (subscriptions ?? []).filter((each) => each.offerId === offerId).length;
      // `call` only describes the request here; it is sent when the effect is run.
      const order = call(CorporateApi.patchCorporateOffer, offerId, known.id);
      const corporate = yield* giveOrder(`offers/${offerId}`, order, async () => {
        const found = await CorporateApi.getCorporate(known.id);
        // One earlier subscription to this offer and two in the fetched company mean that the
        // order went through; one and one give `undefined`.
        return count(found) > count(known) ? found : undefined;
      });
      yield put(setCorporate({ corporate }));
      // The offer is taken, also when its details don't load: whoever is asked again would subscribe it twice.
      const offers: BillingOffer[] = yield select(selectBillingOffers);
      // An offer that isn't in the loaded list leaves the selected one as it was.
      const taken = offers.find(({ id }) => id === offerId);
      if (taken) yield put(setSelectedOffer(taken));
      yield* attempt(call(sagaFetchCorporateOffer));
    } finally {
      // Runs after a failure or a cancellation too, so the flag doesn't stay on.
      yield put(setFetchingCorporate(false));
    }
  },
  { gives: giveError },
);
