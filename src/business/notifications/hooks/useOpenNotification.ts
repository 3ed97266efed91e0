/*
 * Decides where a press on an in-app notification leads, by its event type and by what the store
 * holds at that moment. Some destinations need the internal account, a validated status or a card
 * in the right state; without it the press leads to MODAL_KYC or does nothing. Payments and card
 * changes also dispatch to the store before navigating, so that the page finds the right account
 * or soon gets fresh cards.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { selectValidatedGlobalStatus } from '@/business/corporate/corporateSelectors';
import { EnumInAppNotificationEventType } from '@/business/notifications/inAppNotificationsConstants';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';

/**
 * The parts of the state that the three selectors need, taken from their own parameters so that it
 * follows them when they change.
 */
type State = Parameters<typeof selectInternalAccount>[0] &
  Parameters<typeof selectCurrentCard>[0] &
  Parameters<typeof selectValidatedGlobalStatus>[0];

/** Gives the function that leads from a notification to what it is about. It stays the same for good. */
export function useOpenNotification(): (notification: InAppNotification) => void {
  const { navigate } = useNavigation<Navigation>();
  const { dispatch, getState } = useStore<State>();

  return useCallback(
    ({ eventType }) => {
      // Read at the press and not through useSelector, so a change of the state neither renders
      // the list again nor gives a new callback.
      const account = selectInternalAccount(getState());
      const isValidated = selectValidatedGlobalStatus(getState());
      // Event types without a case, such as BANKABLE_REJECTED_DIRECT_DEBIT and DEFAULT, fall out
      // of the switch and the press does nothing.
      switch (eventType) {
        case EnumInAppNotificationEventType.BANKABLE_CREDIT_PAYMENT:
        case EnumInAppNotificationEventType.BANK_CHEQUE_PAYMENT:
          if (!account) return;
          // Before navigating, so that the bank tab opens with this account as the active one.
          dispatch(setActiveAccount({ accountId: account.id }));
          return navigate('TABBAR', { screen: 'TABBAR_BANK', params: { screen: 'BANK_ACCOUNTS' } });
        case EnumInAppNotificationEventType.BANKABLE_REPLACEMENT_CARD_PREORDER:
          return navigate('MODAL_CARD_REQUEST_ORDER_CONFIRM');
        case EnumInAppNotificationEventType.BANKABLE_CARD_ACTIVATED:
        case EnumInAppNotificationEventType.BANKABLE_CARD_BLOCKED:
          // It tells of a change that the store may not know yet.
          if (account) dispatch(fetchCards({ accountId: account.id }));
          return navigate('CARD_MAIN');
        case EnumInAppNotificationEventType.BANKABLE_ACCOUNT_CREATED:
          // Once the status is validated there is nothing left to fill in, so the press stays
          // where it is.
          return isValidated ? undefined : navigate('MODAL_KYC');
        case EnumInAppNotificationEventType.NEW_ACCOUNT_STATEMENT_AVAILABLE:
          return account && navigate('BANK_ZELTO_ADVANCED_EXPORT', { account });
        case EnumInAppNotificationEventType.BANKABLE_CARD_ORDER:
        case EnumInAppNotificationEventType.BANKABLE_REPLACEMENT_CARD_ORDER:
          // Checked before the card: with a status that isn't validated, even a card waiting for
          // activation leads to MODAL_KYC.
          if (!isValidated) return navigate('MODAL_KYC');
          // Without a current card the status code is undefined, which differs too, so the press
          // does nothing.
          if (selectCurrentCard(getState())?.statusCode !== enumCardStatusCode.PREACTIVED) return;
          return navigate('MODAL_CARD_ORDERED');
        case EnumInAppNotificationEventType.BANKABLE_B2B_MANDATE_TO_ACTIVATE:
          return navigate('MANDATES');
        case EnumInAppNotificationEventType.BANKABLE_INCORRECT_PAYMENT_DETAILS:
          return account && navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id });
      }
    },
    [navigate, dispatch, getState],
  );
}
