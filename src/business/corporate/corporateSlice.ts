/*
 * Holds what the app knows of the company, its offer and its way to an account, and defines the
 * writes to it. Most reducers replace one field with the payload; the offer and the payment
 * methods also have one that adds to what is there. The code assigns to `state` and pushes into it
 * because Immer turns this into a new state, in which untouched branches keep their references.
 * Nothing is fetched here: callers dispatch the flags, results and errors themselves.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { EnumGlobalStatus } from '@/business/corporate/corporateConstants';
import type {
  ChecksFormUrl,
  Corporate,
  CorporateLifecycle,
  CorporateOffer,
  CorporateState,
  DeliveryAddress,
  UserSepaDetails,
} from '@/business/corporate/corporateTypes';

/**
 * Null stands for "not known yet". Only the company, the PIN and the offer can be set back to null
 * by a payload; the fetch error is cleared by the start of a new fetch.
 */
const initialState: CorporateState = {
  corporate: null,
  pin: null,
  globalStatus: null,
  deliveryAddress: null,
  subscribedOffer: null,
  lifecycle: null,
  isFetchingCorporate: false,
  isFetchingCorporateOffer: false,
  activityDetails: null,
  isActivityUnreported: false,
  isChequeFormUnreported: false,
  corporateOfferFetchError: null,
  checksFormUrl: null,
  paymentMethodIds: [],
  userSepaDetails: null,
};

const corporateSlice = createSlice({
  name: 'corporate',
  initialState,
  reducers: {
    // Replaces the whole company without merging, so subscriptions or features absent from the
    // payload are gone. The subscribed offer is a field of its own and stays.
    setCorporate(state, { payload }: PayloadAction<{ corporate: Corporate | null }>) {
      state.corporate = payload.corporate;
    },
    setCardPin(state, { payload }: PayloadAction<string | null>) {
      state.pin = payload;
    },
    setDeliveryAddress(state, { payload }: PayloadAction<DeliveryAddress>) {
      state.deliveryAddress = payload;
    },
    setFetchingCorporate(state, { payload }: PayloadAction<boolean>) {
      state.isFetchingCorporate = payload;
    },
    setFetchingCorporateOffer(state, { payload }: PayloadAction<boolean>) {
      state.isFetchingCorporateOffer = payload;
      // Only the start of a fetch clears the error. Its end keeps it, so the error and the `false`
      // may be dispatched in either order.
      if (payload) state.corporateOfferFetchError = null;
    },
    // Leaves the fetching flag as it is: a failed fetch needs `setFetchingCorporateOffer(false)`
    // too.
    setCorporateOfferFetchError(state, { payload }: PayloadAction<string>) {
      state.corporateOfferFetchError = payload;
    },
    setGlobalStatus(state, { payload }: PayloadAction<EnumGlobalStatus>) {
      state.globalStatus = payload;
    },
    /** An offer picked from the catalogue lacks the services, which stay as they were. */
    setSelectedOffer(state, { payload }: PayloadAction<Partial<CorporateOffer>>) {
      // The merge is one level deep: a new `planFee` or `offerPackages` replaces the old one
      // whole. With no offer yet, spreading null adds nothing and the payload stands alone. A
      // member given as undefined still overwrites.
      state.subscribedOffer = { ...state.subscribedOffer, ...payload };
    },
    /** Nothing stays of the offer that took its place. */
    putBackOffer(state, { payload }: PayloadAction<CorporateState['subscribedOffer']>) {
      state.subscribedOffer = payload;
    },
    setCorporateLifecycle(state, { payload }: PayloadAction<CorporateLifecycle>) {
      state.lifecycle = payload;
    },
    setCorporateActivityDetails(state, { payload }: PayloadAction<{ uri: string }>) {
      state.activityDetails = payload;
    },
    setActivityUnreported(state, { payload }: PayloadAction<boolean>) {
      state.isActivityUnreported = payload;
    },
    setChequeFormUnreported(state, { payload }: PayloadAction<boolean>) {
      state.isChequeFormUnreported = payload;
    },
    setChecksFormUrl(state, { payload }: PayloadAction<ChecksFormUrl>) {
      state.checksFormUrl = payload;
    },
    setCorporatePaymentMethodIds(state, { payload }: PayloadAction<string[]>) {
      state.paymentMethodIds = payload;
    },
    /** Adds one to them. */
    setCorporatePaymentMethodId(state, { payload }: PayloadAction<string>) {
      // Goes to the end of the list, even when the same id is there already.
      state.paymentMethodIds.push(payload);
    },
    setCorporateUserSepaDetails(state, { payload }: PayloadAction<UserSepaDetails>) {
      state.userSepaDetails = payload;
    },
  },
});

export const {
  setCorporate,
  setCardPin,
  setDeliveryAddress,
  setFetchingCorporate,
  setFetchingCorporateOffer,
  setCorporateOfferFetchError,
  setGlobalStatus,
  setSelectedOffer,
  putBackOffer,
  setCorporateLifecycle,
  setCorporateActivityDetails,
  setActivityUnreported,
  setChequeFormUnreported,
  setChecksFormUrl,
  setCorporatePaymentMethodIds,
  setCorporatePaymentMethodId,
  setCorporateUserSepaDetails,
} = corporateSlice.actions;
/**
 * Has to be mounted under the key `corporate`, where the selectors look for it.
 */
export const corporateReducer = corporateSlice.reducer;
