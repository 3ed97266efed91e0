import { type InnerScreen, inner, modal, page, tab } from '@/app/routes/records';
import type { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';

/** The bank that a message is about, as far as it is known. */
type OfBank = { name?: string; logo?: string } | undefined;

/** An account that the connector has just brought, and the logo of its bank. */
type ConnectedAccount = { id: string; logo?: string };

const failure = () => modal<OfBank>(() => require('./screens/messages/TavixFailureModal').TavixFailureModal);

export const accountsRoutes = {
  TABBAR_BANK: tab(() => require('./screens/BankNavigator').BankNavigator),
  BANK_ACCOUNTS: inner<
    | {
        /** Without it, the tab's first opening begins with the first card. */
        accountId?: string;
        /** Scrolls back to the newest transaction. */
        fromTop?: boolean;
      }
    | undefined
  >(),
  MODAL_CONFIRM_DELETE_ACCOUNT: modal<{ accountId: string }>(
    () => require('./screens/details/ConfirmDeleteAccountScreen').ConfirmDeleteAccountScreen,
  ),
  MODAL_ACCOUNT_DETAILS: modal<{ accountId?: string; isEditing?: boolean } | undefined>(
    () => require('./screens/details/AccountDetailsScreen').AccountDetailsScreen,
  ),
  MODAL_ADD_AGGREGATED_ACCOUNT: modal<InnerScreen>(
    () => require('./screens/connector/AddAggregatedAccountScreen').AddAggregatedAccountScreen,
  ),
  MODAL_CHOOSE_AGGREGATED_ACCOUNT: modal<InnerScreen>(
    () => require('./screens/chooseBank/ChooseAggregatedAccountScreen').ChooseAggregatedAccountScreen,
  ),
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
  AGGREGATED_ACCOUNT_CREATION_SUCCEED: inner<ConnectedAccount>(),
  AGGREGATED_ACCOUNT_RESYNC_SUCCEED: inner<ConnectedAccount>(),
  AGGREGATED_SELECT_PROVIDER: inner<undefined>(),
  /** The branches of the bank of that name. */
  AGGREGATED_SELECT_BRANCH: inner<{ branch: string }>(),
  AGGREGATED_QUENNEL_DISCLAIMER: inner<undefined>(),
  ONBOARDING_AGGREGATION: page<undefined>({
    load: () => require('./screens/onboarding/OnboardingAggregation').OnboardingAggregation,
    header: { inBand: true },
  }),
};
