/*
 * Lists the pages shown once an account is open. `useKycCardRoutes` puts them after the order
 * pages, or uses them alone if the account existed when the step was opened.
 */
import { t } from '@/core/texts/I18n';
import type { StepRoute } from '@/ui/steps/useStepNavigatorDeprecated';
import { KYCCardDeliveryInfosScreen } from './KYCCardDeliveryInfosScreen';
import { KYCCardIbanScreen } from './KYCCardIbanScreen';
import { KYCCardSuccessOfferScreen } from './KYCCardSuccessOfferScreen';

/**
 * One title for the whole list, looked up once at import.
 */
const title = t('screens.kyc.card.validOffer.header.title');

/** What greets whoever has a new account. */
export const OPENED_ACCOUNT_PAGES: StepRoute[] = [
  { route: 'KYC_CARD_SUCCESS_OFFER', title, step: 0.8, component: KYCCardSuccessOfferScreen },
  { route: 'KYC_CARD_IBAN', title, step: 0.82, component: KYCCardIbanScreen },
  { route: 'KYC_CARD_DELIVERY_INFOS', title, step: 0.84, component: KYCCardDeliveryInfosScreen },
];
