/*
 * Offers the places to go as functions without arguments, which work outside components because
 * they use the shared `navigationRef`. Pages open inside `APP`, modals by their own route name.
 * While the navigation isn't ready a call does nothing, and it isn't repeated later.
 */
import type { RouteName } from '@/app/routes/records';
import { UrssafLinks } from '@/core/brand/externalLinks';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Page } from '@/core/navigation/openPages';
import { type TextKey, t } from '@/core/texts/I18n';

/**
 * Takes a function, so the page and its texts are built on each call and not when the module
 * loads.
 */
const toPage = (page: () => Page) => () => {
  if (navigationRef.isReady()) navigationRef.navigate('APP', page());
};

/**
 * `title` is a text key; it is translated only when the page opens.
 */
const toWebsite = (uri: string, title: TextKey) =>
  toPage(() => ({ screen: 'APP_WEBVIEW', params: { uri, title: t(title) } }));

/**
 * The intersection admits only names that are routes and also fit the pattern, so a misspelt error
 * modal doesn't compile.
 */
const toModal = (name: (RouteName & `MODAL_TDAE_${string}_ERROR`) | 'MODAL_CONTACT_SUPPORT') => () => {
  if (navigationRef.isReady()) navigationRef.navigate(name);
};

/** Where the declaration service sends its users, from any code. Pages of the main stack close all modals. */
export const tdaeNavigateTo = {
  mandateErrorModal: toModal('MODAL_TDAE_MANDATE_ERROR'),
  unknownAccountErrorModal: toModal('MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR'),
  cancelUnknownAccountErrorModal: toModal('MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR'),
  mandateAlreadyCancelledErrorModal: toModal('MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR'),
  unknownMandateErrorModal: toModal('MODAL_TDAE_UNKNOWN_MANDATE_ERROR'),
  contactSupportModal: toModal('MODAL_CONTACT_SUPPORT'),
  home: toPage(() => ({ screen: 'SERVICES_ROOT', params: { screen: 'SERVICES_TDAE' } })),
  urssafWebsite: toWebsite(UrssafLinks.AUTO_ENTREPRENEUR, 'screens.services.urssaf.details.auto'),
  socialContributionsWebsite: toWebsite(
    UrssafLinks.SOCIALS_CONTRIBUTIONS,
    'screens.services.urssaf.details.desc7.webviewTitle',
  ),
  debitMandateWebsite: toWebsite(
    UrssafLinks.DEBIT_MANDATE,
    'screens.services.urssaf.details.bottomText.webviewTitle',
  ),
  microDefinitionWebsite: toWebsite(
    UrssafLinks.MICRO_DEFINITION,
    'screens.profile.links.corporate.microEntreprise',
  ),
};
