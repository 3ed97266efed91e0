/*
 * Turns the accounts in the store, the state of the KYC and the offer into the ordered list of
 * cards for the slider. The selectors and corporate hooks supply the inputs, describe makes a card
 * of each listed account, and three constants supply the cards that have no account behind them.
 * The opening card comes first, then the accounts in the order of the store, then the invitation,
 * and the card for adding an account closes the list. The own account is left out until the KYC is
 * validated, even if the store holds it already.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import {
  ADD_AGGREGATED_ACCOUNT_ID,
  EnumAccountStatuses,
  EnumSliderItemVariant,
  NO_ZELTO_ACCOUNT_ID,
} from '@/business/bank/accounts/accountsConstants';
import {
  isInternal,
  selectAccounts,
  selectInternalAccount,
  selectIsAccountUnderInvest,
} from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { CardPicture } from '@/business/bank/accounts/components/slider/CardPicture';
import { OpeningInProgress } from '@/business/bank/accounts/components/slider/OpeningInProgress';
import type { SliderItem } from '@/business/bank/accounts/components/slider/SliderItem';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useIsKycRefused } from '@/business/corporate/hooks/useIsKycRefused';
import { useIsKycValidated } from '@/business/corporate/hooks/useIsKycValidated';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { formatCurrency } from '@/core/format/amountFormat';
import { t } from '@/core/texts/I18n';
import { DiscoverAccount } from '@/ui/pictures/DiscoverAccount';
import { PlugOut } from '@/ui/pictures/PlugOut';

const { PRIMARY, SECONDARY, TERTIARY } = EnumSliderItemVariant;

/**
 * Made once when the module loads, so its text is looked up then and not at each render.
 */
const INVITATION: SliderItem = {
  accountId: NO_ZELTO_ACCOUNT_ID,
  variant: PRIMARY,
  icon: <CardPicture picture={DiscoverAccount} />,
  name: t('screens.firstAccountScreen.primaryCta'),
};
const ADD_ACCOUNT: SliderItem = {
  accountId: ADD_AGGREGATED_ACCOUNT_ID,
  variant: TERTIARY,
  icon: <CardPicture picture={PlugOut} />,
  name: t('screens.firstAccountScreen.secondaryCta'),
};
/**
 * It can share its id with the invitation because the two never meet in one list: this one needs a
 * started opening, the other needs that none has started.
 */
const OPENING: SliderItem = {
  accountId: NO_ZELTO_ACCOUNT_ID,
  accountName: t('common.bankName'),
  variant: PRIMARY,
  subtitle: <OpeningInProgress />,
};

/**
 * The mask is tested before the balance, so an own account under invest shows '***** €' even when
 * its balance is missing. Otherwise 1234.5 becomes '1 234,50€' and -12 becomes '-12,00€', while a
 * missing balance gives '--,--€'.
 */
function describe(account: BankAccount, isUnderInvest: boolean): SliderItem {
  const { id, name, status, providerId, balance } = account;
  return {
    accountId: id,
    accountName: name,
    // Its card is empty.
    name: status === EnumAccountStatuses.ZELTO_ERROR ? name : undefined,
    accountStatus: status,
    accountProviderId: providerId,
    balance: isInternal(account) && isUnderInvest ? '***** €' : balance ? formatCurrency(balance) : '--,--€',
    variant: isInternal(account) ? PRIMARY : SECONDARY,
  };
}

/** The cards of the bank tab: never none, and at most one for the own account, whether it is open or not. */
export function useComputeSliderItems(): SliderItem[] {
  const accounts = useSelector(selectAccounts);
  // Read apart from the list, since the opening card needs the provider just while the own account
  // is filtered out. It may be undefined.
  const ownProviderId = useSelector(selectInternalAccount)?.providerId;
  const isUnderInvest = useSelector(selectIsAccountUnderInvest(false));
  const isValidated = useIsKycValidated();
  const isRefused = useIsKycRefused();
  const hasStarted = useHasStartedAccountOpening();
  const { canCreateProAccount } = useOfferActions();

  // The list stays the same array until an input changes. useFrontCard has its items among the
  // dependencies of a focus effect, which a new array at each render would run again.
  return useMemo(() => {
    // A refusal rules out both the opening and the invitation. With BASIC_CARD and the identity
    // under review, the opening has started and is neither validated nor refused, so the cards are
    // the opening, the other bank and the one for adding.
    const isOpening = hasStarted && !isValidated && !isRefused;
    const isInvited = !hasStarted && !isRefused && canCreateProAccount;
    return [
      ...(isOpening ? [{ ...OPENING, accountProviderId: ownProviderId }] : []),
      ...accounts
        .filter((account) => isValidated || !isInternal(account))
        .map((account) => describe(account, isUnderInvest)),
      ...(isInvited ? [INVITATION] : []),
      ADD_ACCOUNT,
    ];
  }, [accounts, ownProviderId, isUnderInvest, isValidated, isRefused, hasStarted, canCreateProAccount]);
}
