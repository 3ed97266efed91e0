import { EnumScanIbanTrackedEvents } from '@/business/bank/beneficiaries/beneficiariesConstants';
import { EnumScaActionEvents } from '@/business/sca/scaConstants';
import { EnumTdaeTrackedEvents } from '@/business/tdae/tdaeConstants';
import { EnumProductTourTrackedEvents } from '@/core/analytics/EnumProductTourTrackedEvents';
import { EnumSignupTrackedEvents, EnumSignupV2TrackedEvents } from '@/core/analytics/EnumSignupTrackedEvents';

/** Names of the events that several flows share. */
export const EnumTrackedEvents = {
  OPEN_ACTION_MENU: 'OPEN_ACTION_MENU',
  CLOSE_ACTION_MENU: 'CLOSE_ACTION_MENU',
  TAVIX_PROVIDER_SELECTED: 'TAVIX_PROVIDER_SELECTED',
  CORPORATE_NON_DIFFUSIBLE: 'CORPORATE_NON_DIFFUSIBLE',
  STORE_RATING_WAITING: 'STORE_RATING_WAITING',
  STORE_RATING_OK: 'STORE_RATING_OK',
  ZELTO_SATISFACTION_WAITING: 'ZELTO_SATISFACTION_WAITING',
  ZELTO_NOT_SATISFIED: 'ZELTO_NOT_SATISFIED',
  INIT_LINK_ZELTO_DOCUMENT_TO_TRANSACTION_FLOW: 'INIT_LINK_ZELTO_DOCUMENT_TO_TRANSACTION_FLOW',
  START_TUTO_CONFIG_INVOICE: 'START_TUTO_CONFIG_INVOICE',
  VALIDATE_TUTO_CONFIG_INVOICE: 'VALIDATE_TUTO_CONFIG_INVOICE',
  ...EnumSignupTrackedEvents,
  ...EnumSignupV2TrackedEvents,
  ...EnumProductTourTrackedEvents,
  ...EnumTdaeTrackedEvents,
  ...EnumScanIbanTrackedEvents,
  ...EnumScaActionEvents,
} as const;
