/*
 * Connects every action of `corporateActions` with the saga that does its work. Screens and tests
 * dispatch an action, `watch` hands it to the saga registered for its type, and the saga talks to
 * the server and fills the store. An action that is missing from the list would pass through the
 * store without any saga taking it up, so a new one needs its entry here.
 */
import { all } from 'redux-saga/effects';
import {
  checkIdentityValid,
  createCorporatePaymentServiceProvider,
  createZeltoAccount,
  fetchCities,
  fetchCorporateActivityDetails,
  fetchCorporateChecksFormUrl,
  fetchCorporateLifecycle,
  fetchCorporatePaymentServiceCustomer,
  fetchCorporateUserSepaDetails,
  fetchCountries,
  fetchGlobalStatus,
  fetchUserCorporate,
  readAfterIdentityCheck,
  requestNewCard,
  submitCorporateOnboardingActivity,
  updateCorporate,
  updateCorporateChecksWallet,
  updateCorporateInformations,
  updateCorporateOffer,
} from '@/business/corporate/corporateActions';
import { sagaCreateCorporatePaymentServiceProvider } from '@/business/corporate/sagas/sagaCreateCorporatePaymentServiceProvider';
import { sagaCreateZeltoAccount } from '@/business/corporate/sagas/sagaCreateZeltoAccount';
import { sagaFetchCorporateActivityDetails } from '@/business/corporate/sagas/sagaFetchCorporateActivityDetails';
import { sagaFetchCorporateChecksFormUrl } from '@/business/corporate/sagas/sagaFetchCorporateChecksFormUrl';
import {
  sagaFetchCorporateLifecycle,
  sagaReadAfterIdentityCheck,
} from '@/business/corporate/sagas/sagaFetchCorporateLifecycle';
import { sagaFetchCorporatePaymentMethods } from '@/business/corporate/sagas/sagaFetchCorporatePaymentMethods';
import { sagaFetchCorporateStatus } from '@/business/corporate/sagas/sagaFetchCorporateStatus';
import { sagaFetchCorporateUserSepaDetails } from '@/business/corporate/sagas/sagaFetchCorporateUserSepaDetails';
import { sagaFetchCities, sagaFetchCountries } from '@/business/corporate/sagas/sagaFetchPlaces';
import { sagaFetchUserCorporate } from '@/business/corporate/sagas/sagaFetchUserCorporate';
import { sagaRequestNewCard } from '@/business/corporate/sagas/sagaRequestNewCard';
import { sagaSubmitCorporateOnboardingActivity } from '@/business/corporate/sagas/sagaSubmitCorporateOnboardingActivity';
import { sagaUpdateCorporate } from '@/business/corporate/sagas/sagaUpdateCorporate';
import { sagaUpdateCorporateChecksWallet } from '@/business/corporate/sagas/sagaUpdateCorporateChecksWallet';
import { sagaUpdateCorporateInformations } from '@/business/corporate/sagas/sagaUpdateCorporateInformations';
import { sagaUpdateCorporateOffer } from '@/business/corporate/sagas/sagaUpdateCorporateOffer';
import { watch } from '@/core/sagas/watch';

/**
 * `all` starts the watchers side by side, so their order in the list has no meaning. An error that
 * escapes from one of them would cancel the others.
 */
export function* corporateSagas() {
  // The two updates of the company run one after the other. Side by side, a slow first save could
  // end after a quick second one and bring back the older data; with 'queue' the later save stays,
  // in the store and at the server. `checkIdentityValid` shares its saga with
  // `fetchUserCorporate`, because it, too, just reads the company again; a change to that saga
  // affects both.
  yield all([
    watch(fetchUserCorporate.type, sagaFetchUserCorporate),
    watch(updateCorporate.type, sagaUpdateCorporate, { order: 'queue' }),
    watch(updateCorporateInformations.type, sagaUpdateCorporateInformations, { order: 'queue' }),
    watch(updateCorporateOffer.type, sagaUpdateCorporateOffer),
    watch(updateCorporateChecksWallet.type, sagaUpdateCorporateChecksWallet),
    watch(checkIdentityValid.type, sagaFetchUserCorporate),
    watch(createZeltoAccount.type, sagaCreateZeltoAccount),
    watch(requestNewCard.type, sagaRequestNewCard),
    watch(fetchGlobalStatus.type, sagaFetchCorporateStatus),
    watch(fetchCorporateLifecycle.type, sagaFetchCorporateLifecycle),
    watch(readAfterIdentityCheck.type, sagaReadAfterIdentityCheck),
    watch(submitCorporateOnboardingActivity.type, sagaSubmitCorporateOnboardingActivity),
    watch(fetchCorporateActivityDetails.type, sagaFetchCorporateActivityDetails),
    watch(fetchCountries.type, sagaFetchCountries),
    watch(fetchCities.type, sagaFetchCities),
    watch(fetchCorporateChecksFormUrl.type, sagaFetchCorporateChecksFormUrl),
    watch(fetchCorporatePaymentServiceCustomer.type, sagaFetchCorporatePaymentMethods),
    watch(createCorporatePaymentServiceProvider.type, sagaCreateCorporatePaymentServiceProvider),
    watch(fetchCorporateUserSepaDetails.type, sagaFetchCorporateUserSepaDetails),
  ]);
}
