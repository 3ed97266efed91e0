/*
 * Takes the redirection that an opened push notification left in the store and opens what it
 * stands for. It waits for the sign-in and, for an operation to approve, until the message is in
 * the store. Such a message opens in its own modal; any other redirection goes through useFollow,
 * which looks it up among the modals and the page stacks. The redirection is then reset, so it is
 * followed once and the next one can trigger the effect again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { AccountsState } from '@/business/bank/accounts/accountsTypes';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { useKeepDraft } from '@/business/invoice/hooks/useKeepDraft';
import { NOTIFICATION_REDIRECTIONS } from '@/business/notifications/notificationConstants';
import { selectNotification } from '@/business/notifications/notificationSelectors';
import { resetNotification } from '@/business/notifications/notificationSlice';
import { selectMessages, selectShownMessageId } from '@/business/sca/scaSelectors';
import type { ScaState } from '@/business/sca/scaTypes';
import { selectSignInSuccess } from '@/business/user/userSelectors';
import { openPages, type Page } from '@/core/navigation/openPages';
import { useIsOrderRunning } from '@/core/navigation/useIsOrderRunning';

const BANK: Page = { screen: 'TABBAR', params: { screen: 'TABBAR_BANK' } };

/** The pages to open, each above the one before. */
const PAGES: Record<string, Page[] | undefined> = {
  [NOTIFICATION_REDIRECTIONS.HOME]: [{ screen: 'TABBAR', params: { screen: 'TABBAR_HOME' } }],
  [NOTIFICATION_REDIRECTIONS.URSSAF_DECLARATION]: [
    { screen: 'TABBAR', params: { screen: 'TABBAR_SERVICES', params: { screen: 'SERVICES_TDAE' } } },
  ],
  [NOTIFICATION_REDIRECTIONS.TRANSACTION_DETAILS]: [BANK],
  [NOTIFICATION_REDIRECTIONS.DIRECT_DEBITS]: [BANK, { screen: 'MANDATES' }],
  [NOTIFICATION_REDIRECTIONS.CARD]: [BANK, { screen: 'CARD_MAIN' }],
  [NOTIFICATION_REDIRECTIONS.CARD_LIMIT]: [BANK, { screen: 'APP_CARD_CEILINGS' }],
};
/**
 * These open above whatever is on screen, so neither a running order nor a draft matters to them.
 * No key stands in both tables, so a modal's id finds no pages afterwards.
 */
const MODALS = {
  [NOTIFICATION_REDIRECTIONS.CARD_ORDER_CONFIRM]: 'MODAL_CARD_ORDERED',
  [NOTIFICATION_REDIRECTIONS.VALIDATED_IDENTIFICATION]: 'MODAL_KYC_VALIDATED_IDENTIFICATION',
} as const;

function useFollow() {
  const { navigate } = useNavigation<Navigation>();
  const { dispatch, getState } = useStore<{ accounts: AccountsState }>();
  const isOrderRunning = useIsOrderRunning();
  const keepDraft = useKeepDraft();

  return (redirectionId: string) => {
    if (redirectionId === NOTIFICATION_REDIRECTIONS.CARD) {
      // The screen shows the card as it is in the store, and the notification may tell of a change.
      const account = selectInternalAccount(getState());
      // Not waited for: the card page opens at once and the answer reaches it through the store.
      if (account) dispatch(fetchCards({ accountId: account.id }));
    }
    // The cast hides that any string may come in: an id that isn't in the table gives undefined,
    // which the next line checks.
    const modal = MODALS[redirectionId as keyof typeof MODALS];
    if (modal) navigate(modal);
    // DIRECT_DEBITS, for example, gives the bank tab with MANDATES above it, so going back from
    // there leads to the bank.
    const pages = PAGES[redirectionId];
    // They would close the page whose order is running.
    if (!pages || isOrderRunning) return;
    // Has to come before openPages, which closes the page that may hold the draft.
    keepDraft();
    openPages(pages);
  };
}

/** Opens what a push notification leads to, once the user is signed in. */
export function useNotificationRedirection(): void {
  const { navigate } = useNavigation<Navigation>();
  const { dispatch, getState } = useStore<{ sca: ScaState }>();
  const follow = useFollow();
  const isSignedIn = useSelector(selectSignInSuccess);
  const { redirectionId, params } = useSelector(selectNotification);
  // Falsy for any other redirection. An SCA operation without a message id is ready at once, finds
  // neither modal nor pages in follow, and is just reset.
  const messageId = redirectionId === NOTIFICATION_REDIRECTIONS.SCA_OPERATION && params?.messageId;
  const message = useSelector((state: Parameters<typeof selectMessages>[0]) =>
    messageId ? selectMessages(state).find((each) => each.messageId === messageId) : undefined,
  );

  // As an effect event it sees the latest message and follow without being a dependency, so the
  // effect runs when isReady changes and not on each render.
  const open = useEffectEvent(() => {
    const isShown = message?.messageId === selectShownMessageId(getState());
    if (message && !isShown) navigate('MODAL_SCA_ACTION_VALIDATION', { modirumMessage: message });
    else if (!message && redirectionId) follow(redirectionId);
    // Runs in each case, also when the message is already on screen or a running order kept the
    // pages shut: the redirection is then dropped, not put off.
    dispatch(resetNotification());
  });
  // An operation that this phone doesn't know yet comes with one of the next looks for them.
  const isReady = isSignedIn && !!redirectionId && !(messageId && !message);
  useEffect(() => {
    if (isReady) open();
  }, [isReady]);
}
