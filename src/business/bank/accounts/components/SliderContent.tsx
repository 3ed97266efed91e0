/*
 * Picks one view for the active card. `getPanel` comes first and covers placeholder cards and
 * states that replace the whole area, actions included. Then `getProblem` explains a connection
 * that needs attention and keeps the account's actions above or beside it through `PanelArea`. If
 * neither has something to say, the transactions are listed. The order of these checks decides
 * what a user sees when several apply.
 */
import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { isAccountSynchronized } from '@/business/bank/accounts/accountStatuses';
import {
  ADD_AGGREGATED_ACCOUNT_ID,
  EnumAccountStatuses,
  NO_ZELTO_ACCOUNT_ID,
} from '@/business/bank/accounts/accountsConstants';
import {
  isBeingSynchronised,
  selectActiveAccountId,
  selectIsAccountUnderInvest,
} from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useWaitForBank } from '@/business/bank/accounts/hooks/useWaitForBank';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { ProcessingOnboarding } from '@/business/corporate/screens/kyc/components/ProcessingOnboarding';
import { AccountError } from './AccountError';
import { TransactionsListActions } from './actions/TransactionsListActions';
import { AccountUnderInvest } from './panels/AccountUnderInvest';
import { DesyncAccount } from './panels/DesyncAccount';
import { DiscoverInternalAccount } from './panels/DiscoverInternalAccount';
import { NewChannelAvailable } from './panels/NewChannelAvailable';
import { NoAggregatedAccount } from './panels/NoAggregatedAccount';
import { PanelArea } from './panels/PanelArea';
import { ProcessingAggregation } from './panels/ProcessingAggregation';
import { TavixCantConnect } from './panels/TavixCantConnect';
import { TavixChallengeRequired } from './panels/TavixChallengeRequired';
import { TavixSyncFailed } from './panels/TavixSyncFailed';
import { TooManyAttempts } from './panels/TooManyAttempts';
import { TavixConfirmationNeeded } from './TavixConfirmationNeeded';
import { TavixNewPassword } from './TavixNewPassword';
import { type ListRef, TransactionsList } from './TransactionsList';

/** What keeps the account from being up to date. */
function getProblem({ id, status }: BankAccount, bankName?: string): ReactElement | undefined {
  // Statuses with advice of their own come first; the default catches the rest. `AUTH_FAILED`, for
  // example, ends in `DesyncAccount`, while `SUCCESS` or a missing status gives no problem and
  // lets the transactions show.
  switch (status) {
    case EnumAccountStatuses.TOO_MANY_ATTEMPTS:
      return <TooManyAttempts />;
    case EnumAccountStatuses.SERVICE_UNAVAILABLE:
      return <TavixCantConnect />;
    case EnumAccountStatuses.PASSWORD_CHANGE_REQUIRED:
      // The id is what lets the panel's button renew the credentials of this very account.
      return <TavixNewPassword accountId={id} footerButton />;
    case EnumAccountStatuses.USER_ACTION_REQUIRED:
      return <TavixConfirmationNeeded providerName={bankName} />;
    case EnumAccountStatuses.CHALLENGE_REQUIRED:
      return <TavixChallengeRequired />;
    case EnumAccountStatuses.FAILED:
      return <TavixSyncFailed />;
    case EnumAccountStatuses.NEW_CHANNEL_AVAILABLE:
      return <NewChannelAvailable />;
    default:
      return status && !isAccountSynchronized(status) ? <DesyncAccount /> : undefined;
  }
}

/** What stands below the cards: the transactions of the active account, or why there are none. */
export function SliderContent({ listRef }: { listRef: ListRef }) {
  const activeId = useSelector(selectActiveAccountId);
  const { account, bank } = useActiveBank();
  const isUnderInvest = useSelector(selectIsAccountUnderInvest(true));
  const hasStartedOpening = useHasStartedAccountOpening();
  const { canCreateProAccount } = useOfferActions();
  // Stays above the early returns below, because React needs the same hooks in the same order at
  // each render.
  useWaitForBank(account);

  function getPanel(): ReactElement | undefined {
    // Placeholder cards have ids but no account, so they are settled before the checks that read
    // one.
    if (activeId === NO_ZELTO_ACCOUNT_ID) {
      if (hasStartedOpening) return <ProcessingOnboarding />;
      // Without a panel here and without an account, the component renders nothing.
      return canCreateProAccount ? <DiscoverInternalAccount /> : undefined;
    }
    if (activeId === ADD_AGGREGATED_ACCOUNT_ID) return <NoAggregatedAccount />;
    // Must precede the check for a blocked account: a blocked external account with status `NEVER`
    // shows that it is synchronising.
    if (account && isBeingSynchronised(account)) return <ProcessingAggregation />;
    // Wins over the problems of `getProblem`, so a blocked account with `TOO_MANY_ATTEMPTS` shows
    // the block and no actions.
    if (isUnderInvest) return <AccountUnderInvest />;
    if (
      account?.status === EnumAccountStatuses.ZELTO_ERROR ||
      account?.status === EnumAccountStatuses.REQUEST_TIMED_OUT
    ) {
      // The key mounts a new panel when another failed account becomes active, so the loading
      // state of the first does not carry over.
      return <AccountError key={account.id} accountId={account.id} />;
    }
  }

  const panel = getPanel();
  if (panel) return <PanelArea>{panel}</PanelArea>;
  // Comes after the panels, since placeholder cards have no account either and would otherwise
  // stay blank.
  if (!account) return null;
  const problem = getProblem(account, bank?.name);
  if (problem) {
    // Unlike the panels above, a problem leaves the actions in reach.
    return <PanelArea actions={<TransactionsListActions account={account} />}>{problem}</PanelArea>;
  }
  // A new key starts the list afresh for another account, as `TransactionsList` requires for its
  // loads and failures.
  return <TransactionsList key={account.id} account={account} listRef={listRef} />;
}
