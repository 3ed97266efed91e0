/*
 * Reads the `corporate` branch of the store for hooks and screens. Plain readers return a field as
 * it is stored, and the others build on them: offer type, price, services and packages go through
 * `selectCorporateOffer`, subscriptions and features through `selectCorporate`. Both of these can
 * be null, hence the optional chaining on top of them. Selectors that build or default a list keep
 * its reference stable, because `useSelector` compares results by reference.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EnumGlobalStatus, EnumOfferType } from '@/business/corporate/corporateConstants';
import type { CorporateState, OfferService, Subscription } from '@/business/corporate/corporateTypes';
import { isEIEIRL } from '@/business/corporate/legalForms';
import { isManagementToolsOffer, isStriclyManagementToolsOffer } from '@/business/corporate/offerTypes';

type State = { corporate: CorporateState };

// One empty list for all, or their screens would redraw at every action.
const NO_SERVICES: OfferService[] = [];

export const selectCorporate = (state: State) => state.corporate.corporate;
/**
 * Can be undefined as well as true or false, so a comparison with `false` would miss a case.
 */
export const selectCorporateIsEIEIRL = (state: State) => isEIEIRL(selectCorporate(state));
export const selectGlobalStatus = (state: State) => state.corporate.globalStatus;
export const selectValidatedGlobalStatus = (state: State) =>
  selectGlobalStatus(state) === EnumGlobalStatus.validated;
export const isFetchingCorporate = (state: State) => state.corporate.isFetchingCorporate;
export const selectCorporateLifecycle = (state: State) => state.corporate.lifecycle;
export const selectCorporateActivityDetails = (state: State) => state.corporate.activityDetails;
export const selectIsActivityUnreported = (state: State) => state.corporate.isActivityUnreported;
export const selectIsChequeFormUnreported = (state: State) => state.corporate.isChequeFormUnreported;
export const selectCorporateChecksFormUrl = (state: State) => state.corporate.checksFormUrl;
export const selectDeliveryAddress = (state: State) => state.corporate.deliveryAddress;
export const selectPinCode = (state: State) => state.corporate.pin;
export const selectCorporatePaymentMethodIds = (state: State) => state.corporate.paymentMethodIds;
export const selectCorporateUserSepaDetails = (state: State) => state.corporate.userSepaDetails;

export const selectCorporateOffer = (state: State) => state.corporate.subscribedOffer;
export const isFetchingCorporateOffer = (state: State) => state.corporate.isFetchingCorporateOffer;
export const selectCorporateOfferFetchError = (state: State) => state.corporate.corporateOfferFetchError;
export const selectCorporateOfferId = (state: State) => selectCorporateOffer(state)?.id;
/**
 * Undefined while there is no offer or it came without `planFee`, whereas a price of 0 stays 0:
 * check for undefined, not for falsiness.
 */
export const selectCorporateOfferPrice = (state: State) =>
  selectCorporateOffer(state)?.planFee?.monthly?.withoutVAT;
export const selectSelectedOfferType = (state: State) => selectCorporateOffer(state)?.offerType;
export const selectIsStriclyManagementToolsOffer = (state: State) =>
  isStriclyManagementToolsOffer(selectSelectedOfferType(state));
export const selectIsManagementToolsOffer = (state: State) =>
  isManagementToolsOffer(selectSelectedOfferType(state));
export const selectIsExtendedOffer = (state: State) =>
  selectSelectedOfferType(state) === EnumOfferType.EXTENDED;
/**
 * No offer and an offer without `services` both read as the empty list; `isFetchingCorporateOffer`
 * tells whether one is on its way.
 */
export const selectSelectedOfferServices = (state: State) =>
  selectCorporateOffer(state)?.services ?? NO_SERVICES;
/**
 * `map` builds a new array at each run, so the result is cached for as long as `offerPackages`
 * keeps its reference. The fallback to an empty list belongs in the second function: in the first
 * it would be a new input each time and defeat the cache.
 */
export const selectSelectedOfferPackagesIds = createSelector(
  (state: State) => selectCorporateOffer(state)?.offerPackages,
  (packages) => (packages ?? []).map(({ serviceId }) => serviceId),
);

/**
 * Compares moments, not texts, as the dates may carry different time zones. Equal moments give
 * false, which lets the reduce below move on to the later entry.
 */
const isAfter = (one: Subscription, other: Subscription) =>
  Date.parse(one.startedAt) > Date.parse(other.startedAt);

/** The subscription that began last; of two that began together, the later one in the list. */
export const selectCorporateActiveSubscription = (state: State) =>
  selectCorporate(state)?.subscriptions?.reduce<Subscription | undefined>(
    (last, next) => (last && isAfter(last, next) ? last : next),
    undefined,
  );

export const selectFlippableFeatures = (state: State) => selectCorporate(state)?.featureFlipping?.features;
/**
 * Returns a selector for one name, as in `useSelector(selectFlippableFeature(name))`. Without a
 * company or a list of features the answer is false.
 */
export const selectFlippableFeature = (name: string) => (state: State) =>
  !!selectFlippableFeatures(state)?.includes(name);
