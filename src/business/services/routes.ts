/*
 * Declares the routes of the services area, with the way each one is presented and the parameters
 * it takes. The tab and the root page share one navigator, the inner routes name screens within
 * it, and each modal loads a component of its own. Components are required inside functions, so
 * reading this table doesn't load them.
 */
import { type InnerScreen, inner, modal, page, tab } from '@/app/routes/records';
import type { OfferDetailsParams } from './servicesTypes';

/**
 * Must stay a function: a plain import would load the navigator and all that it imports along with
 * the routes.
 */
const loadNavigator = () => require('./screens/ServicesNavigator').ServicesNavigator;

/**
 * Inner routes carry no loader, so a new one also needs a `Stack.Screen` of the same name in
 * `ServicesNavigator`. From outside they are reached through the root, as in
 * `navigate('SERVICES_ROOT', { screen: 'FINANCING' })`.
 */
export const servicesRoutes = {
  TABBAR_SERVICES: tab(loadNavigator),
  SERVICES_ROOT: page<InnerScreen>({ load: loadNavigator }),

  SERVICES_MAIN: inner<undefined>(),
  SERVICES_ZETTLE: inner<undefined>(),
  SERVICES_INSURANCES: inner<undefined>(),
  SIMPLIS_DECADE_GUARANTEE: inner<undefined>(),
  SIMPLIS_PROFESSIONAL_RESPONSABILTY: inner<undefined>(),
  SIMPLIS_HEALTHCARE: inner<undefined>(),
  SIMPLIS_PREVOYANCE: inner<undefined>(),
  SIMPLIS_MULTIRISK: inner<undefined>(),
  SERVICES_CCPM: inner<undefined>(),
  SERVICES_LEGAL: inner<undefined>(),
  SERVICES_AFFACTURAGE: inner<undefined>(),
  SERVICES_MANSA: inner<undefined>(),
  FINANCING: inner<undefined>(),
  OTHER_SERVICES_OMBREL: inner<undefined>(),
  WEBSITE_CREATION: inner<undefined>(),
  DIGITAL_VISIBILITY: inner<undefined>(),

  MODAL_SERVICES_OFFER_DETAILS: modal<OfferDetailsParams>(
    () => require('./screens/details/ServicesDetailsScreen').ServicesDetailsScreen,
  ),
  AFFACTURAGE_DETAILS: modal<OfferDetailsParams>(
    () => require('./screens/details/FundaraDetails').FundaraDetails,
  ),
  MANSA_DETAILS: modal<OfferDetailsParams>(() => require('./screens/details/MansaDetails').MansaDetails),
  SIMPLIS_OFFER_DETAILS: modal<OfferDetailsParams>(
    () => require('./screens/details/SimplisOfferDetails').SimplisOfferDetails,
  ),
  CCPM_SIGNUP_FORM_MODAL: modal<undefined>(
    () => require('./screens/contact/CcpmSignupFormModal').CcpmSignupFormModal,
  ),
  MODAL_LEGAL_PLACE: modal<undefined>(() => require('./screens/legalPlace/LegalPlaceModal').LegalPlaceModal),
  MODAL_LEGAL_PLACE_DETAILS: modal<undefined>(
    () => require('./screens/legalPlace/LegalPlaceDetailsScreen').LegalPlaceDetailsScreen,
  ),
};
