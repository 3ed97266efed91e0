/*
 * Derives from the store the flags that the card screen and its parts share. The card and the
 * account may both be undefined, and the flags that rest on them alone are then false.
 */
import { useSelector } from 'react-redux';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCardNeedsActivation, selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { selectIsExtendedOffer, selectValidatedGlobalStatus } from '@/business/corporate/corporateSelectors';

/** All that decides on what the card screen shows and allows. */
export function useCardSituation() {
  const card = useSelector(selectCurrentCard);
  const account = useSelector(selectInternalAccount);
  const needsActivation = useSelector(selectCardNeedsActivation);
  const isValidated = useSelector(selectValidatedGlobalStatus);
  const isBlack = useSelector(selectIsExtendedOffer);

  // The bank can forbid card payments on the account, whatever the card's own status.
  const isAccountBlocked = Boolean(account?.blockedStatus?.cardPayment);
  const isLocked = card?.statusCode === enumCardStatusCode.BLOCKED || isAccountBlocked;
  const isCancelled = card?.statusCode === enumCardStatusCode.CANCELLED;
  const isUsable = isValidated && !needsActivation && !isCancelled;

  // A card locked by the customer has its settings disabled but not its lock, or it couldn't be
  // unlocked. When the account is blocked, both are disabled. The preorder noted on the account
  // counts only once the current card is cancelled.
  return {
    card,
    isBlack,
    isValidated,
    needsActivation,
    isAccountBlocked,
    isLocked,
    isCancelled,
    isPreordered: isCancelled && Boolean(account?.isCardPreordered),
    areSettingsDisabled: !isUsable || isLocked,
    isLockDisabled: !isUsable || isAccountBlocked,
  };
}

export type CardSituation = ReturnType<typeof useCardSituation>;
