/*
 * Wraps the rows of the accounts at other banks in a switch that unfolds and folds them with an
 * animation. The switch is local state and isn't saved: the funnel sees just the ticked ids, which
 * switching off empties. A second flag keeps the list mounted until the folding has ended.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { TdaeAccountSwitchContainer } from '@/business/tdae/screens/funnel/accounts/TdaeAccountSwitchContainer';
import { TdaeAggregatedAccountItem } from '@/business/tdae/screens/funnel/accounts/TdaeAggregatedAccountItem';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { useAccordionAnimation } from '@/ui/accordion/useAccordionAnimation';
import { MessageNewFeature } from '@/ui/block/messageNewFeature/MessageNewFeature';

/**
 * Feeds the estimate of the list's height below and doesn't set the height of a row.
 */
const ROW_HEIGHT = 75;

type TdaeAggregatedAccountsSwitchProps = {
  sortKey: string;
  accounts: BankAccount[];
  selectedAggregatedAccountsIds: string[];
  setSelectAggregatedAccountsIds: (ids: string[]) => void;
};

/** Folds out the list of the accounts at other banks. What counts is which of them are ticked. */
export function TdaeAggregatedAccountsSwitch({
  sortKey,
  accounts,
  selectedAggregatedAccountsIds,
  setSelectAggregatedAccountsIds,
}: TdaeAggregatedAccountsSwitchProps) {
  const { t } = useTranslation();
  const hasInternalAccount = useSelector(selectHasInternalAccount);
  // Starts on if something is already ticked, or if there is no internal account and these
  // accounts are thus the first choice offered. It is worked out once, so ids that are dropped
  // later don't flip the switch.
  const [isOn, setIsOn] = useState(!hasInternalAccount || selectedAggregatedAccountsIds.length > 0);
  // Separate from isOn because the two differ while the list folds: the switch is already off, but
  // the rows are still needed on screen.
  const [isListShown, setIsListShown] = useState(isOn);
  // The estimate allows two row heights per account, as a row may have a repair button below it:
  // three accounts give 2 * 75 * 3 = 450. The onLayout handler on the inner view lets the hook
  // learn the real height.
  const { openAccordion, closeAccordion, maxHeight, opacity, overflow, onLayout } = useAccordionAnimation({
    defaultOpened: isOn,
    approximativeMaxHeight: 2 * ROW_HEIGHT * accounts.length,
  });

  // Switching on ticks nothing by itself, so an open list without ticks adds no account to the
  // funnel.
  function change(value: boolean) {
    setIsOn(value);
    if (value) {
      // The list has to be mounted for the opening animation to have something to unfold.
      setIsListShown(true);
      openAccordion();
    } else {
      // The ticks are cleared at once, without waiting for the animation, so the accounts' pages
      // leave the funnel immediately. Switching on again starts with none ticked.
      setSelectAggregatedAccountsIds([]);
      // The rows are unmounted only if the folding ran to its end. When it is interrupted by
      // switching on again, finished is false and the list stays; otherwise it would vanish just
      // after being reopened.
      closeAccordion(({ finished }) => finished && setIsListShown(false));
    }
  }

  return (
    <MessageNewFeature
      storageKey="AGGREGATED_ACCOUNTS_TDAE_NEW_FEATURE"
      placement="bottom"
      offset={0}
      content={t('screens.services.urssaf.declaration.accountsSelection.messageNewAggregatedAccounts')}
    >
      <TdaeAccountSwitchContainer
        label={t('screens.services.urssaf.declaration.accountsSelection.aggregatedAccounts.label')}
        value={isOn}
        onValueChange={change}
      >
        {isListShown && (
          <Animated.View style={{ maxHeight, opacity, overflow }}>
            <View onLayout={onLayout}>
              {accounts.map((account, index) => (
                <View
                  key={account.id}
                  style={
                    index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: THEME.info[200] }
                  }
                >
                  <TdaeAggregatedAccountItem
                    sortKey={sortKey}
                    account={account}
                    selectedAggregatedAccountsIds={selectedAggregatedAccountsIds}
                    setSelectAggregatedAccountsIds={setSelectAggregatedAccountsIds}
                  />
                </View>
              ))}
            </View>
          </Animated.View>
        )}
      </TdaeAccountSwitchContainer>
    </MessageNewFeature>
  );
}
