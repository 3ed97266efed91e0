import { inner, modal, page, tab } from '@/app/routes/records';
import type { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';

/** The bank that a message is about, as far as it is known. */
type OfBank = { name?: string; logo?: string } | undefined;

const failure = () => modal<OfBank>(() => require('./screens/messages/TavixFailureModal').TavixFailureModal);

export const accountsRoutes = {
  TABBAR_BANK: tab(() => require('./screens/BankNavigator').BankNavigator),
  /** Without an account, the tab's first opening begins with the first card. */
  BANK_ACCOUNTS: inner<{ accountId?: string } | undefined>(),
  MODAL_CONFIRM_DELETE_ACCOUNT: modal<{ accountId: string }>(),
  MODAL_ACCOUNT_DETAILS: modal<{ accountId?: string; isEditing?: boolean }>(),
  MODAL_ADD_AGGREGATED_ACCOUNT: modal(),
  MODAL_CHOOSE_AGGREGATED_ACCOUNT: modal(),
  MODAL_QUENNEL_INFORMATIONS: modal<undefined>(
    () => require('./screens/messages/QuennelInformationsScreen').QuennelInformationsScreen,
  ),
  MODAL_TAVIX_WIDGET_ERROR: modal<undefined>(
    () => require('./screens/messages/TavixWidgetErrorScreen').TavixWidgetErrorScreen,
  ),
  MODAL_TAVIX_TOO_MANY_ATTEMPTS: failure(),
  MODAL_TAVIX_SERVICE_UNAVAILABLE: failure(),
  MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED: modal<OfBank>(
    () => require('./screens/messages/TavixNewPasswordModal').TavixNewPasswordModal,
  ),
  MODAL_TAVIX_USER_ACTION_REQUIRED: modal<OfBank>(
    () => require('./screens/messages/TavixConfirmationNeededModal').TavixConfirmationNeededModal,
  ),
  MODAL_TAVIX_FAILED: failure(),
  MODAL_NEW_CHANNEL_AVAILABLE_INFO: modal<undefined>(
    () => require('./screens/messages/NewChannelAvailableInfo').NewChannelAvailableInfo,
  ),
  AGGREGATED_WIDGET: inner<{
    type: EnumWidgetType;
    /** Whose credentials are renewed. */
    accountId?: string;
    /** From the declaration of turnover, where the customer goes on afterwards. */
    redirectToTDAE?: boolean;
    sortKey?: string;
  }>(),
  ONBOARDING_AGGREGATION: page({ header: { inBand: true } }),
};
