import { createAction, createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import type { BankOffer, BillingOffer } from '@/business/corporate/corporateTypes';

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

const isBankOffer = (offer: BillingOffer): offer is BankOffer =>
  offer.offerType === EnumOfferType.BASIC || offer.offerType === EnumOfferType.EXTENDED;

export const selectBankOffers = createSelector(selectBillingOffers, (offers) => offers.filter(isBankOffer));

/** Those that can be chosen: nobody takes an offer without knowing its price. */
export const selectPricedBankOffers = createSelector(selectBankOffers, (offers) =>
  offers.filter(({ planFee }) => typeof planFee.monthly.withoutVAT === 'number'),
);
