import { createAction } from '@reduxjs/toolkit';
import type { enumCorporateChecksWalletStatus } from '@/business/corporate/corporateConstants';
import type { CompanyInformation, Corporate, CorporateRequester } from '@/business/corporate/corporateTypes';

/** The members to change; of the requester, too, only what changes. */
export type CorporateChanges = Omit<Partial<Corporate>, 'requester'> & {
  requester?: Partial<CorporateRequester>;
  offerId?: string;
};

export const fetchUserCorporate = createAction('fetchUserCorporate');
export const fetchGlobalStatus = createAction('fetchGlobalStatus');
export const fetchCorporateLifecycle = createAction('fetchCorporateLifecycle');
/** The same until it succeeds: whoever has just had their identity checked would be asked for it again. */
export const readAfterIdentityCheck = createAction('readAfterIdentityCheck');
export const updateCorporate = createAction<{ corporateId: string; corporate: CorporateChanges }>(
  'updateCorporate',
);
/** Without a `corporateId` it also makes the company, from what was picked in the search. */
export const updateCorporateInformations = createAction<{
  corporateId?: string;
  corporate: CompanyInformation;
}>('updateCorporateInformations');
/** Takes the offer's id. Resolves with the error when it fails. */
export const updateCorporateOffer = createAction<string>('updateCorporateOffer');
/** Resolves with the error when it fails. */
export const updateCorporateChecksWallet = createAction<enumCorporateChecksWalletStatus>(
  'updateCorporateChecksWallet',
);
/** Reads the company again, whose `statuses` tell what the identity check has found. */
export const checkIdentityValid = createAction('checkIdentityValid');
// Both resolve with a `CardOrderOutcome`.
/** Opens the account and orders its card, with the address, the offer and the PIN from the store. */
export const createZeltoAccount = createAction('createZeltoAccount');
/** Orders another card for the account, with the address and the PIN from the store. */
export const requestNewCard = createAction('requestNewCard');
export const submitCorporateOnboardingActivity = createAction('submitCorporateOnboardingActivity');
/** Resolves with null when it fails, as do the next two. */
export const fetchCorporateActivityDetails = createAction('fetchCorporateActivityDetails');
export const fetchCountries = createAction('fetchCountries');
export const fetchCities = createAction<{ cityName?: string; zipCode?: string }>('fetchCities');
export const fetchCorporateChecksFormUrl = createAction('fetchCorporateChecksFormUrl');
export const fetchCorporatePaymentServiceCustomer = createAction('fetchCorporatePaymentServiceCustomer');
/** Resolves in any case; the details are in the store when it succeeded. */
export const fetchCorporateUserSepaDetails = createAction('fetchCorporateUserSepaDetails');
/** Resolves with the error when it fails: only a `paymentMethodId` means success. */
export const createCorporatePaymentServiceProvider = createAction('createCorporatePaymentServiceProvider');
