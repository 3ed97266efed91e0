import { createAction, createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import type { BillingOffer } from '@/business/corporate/corporateTypes';

type BillingState = { offers: BillingOffer[] | null };
type State = { billing: BillingState };

const initialState: BillingState = { offers: null };

const billingSlice = createSlice({
  name: 'billing',
  initialState,
  reducers: {
    setBillingOffers(state, { payload }: PayloadAction<BillingOffer[]>) {
      state.offers = payload;
    },
  },
});

/** Resolves in any case; the offers are in the store when it succeeded. */
export const loadBillingOffers = createAction('loadBillingOffers');
export const { setBillingOffers } = billingSlice.actions;
export const billingReducer = billingSlice.reducer;

// One empty list for all, or their screens would redraw at every action.
const NO_OFFERS: BillingOffer[] = [];

export const selectBillingOffers = (state: State) => state.billing.offers ?? NO_OFFERS;

/** The offers that come with a card. */
export const selectBankOffers = createSelector(selectBillingOffers, (offers) =>
  offers.filter(({ offerType }) => offerType === EnumOfferType.BASIC || offerType === EnumOfferType.EXTENDED),
);
