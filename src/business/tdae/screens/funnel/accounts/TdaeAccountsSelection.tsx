/*
 * Lets the customer choose where turnover was received: the internal account, accounts at other
 * banks, or elsewhere. The choices belong to the funnel and are changed through the setters, which
 * adds or removes later pages at once. Pressing the button saves a record from which the places
 * not chosen are reset, and the pager moves on when that save succeeds. Meanwhile an effect drops
 * ticked accounts that have since disappeared, so the choices match the accounts that exist.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAccounts, selectHasInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { useAggregatedAccounts } from '@/business/tdae/hooks/useAggregatedAccounts';
import { useBeginAnew } from '@/business/tdae/hooks/useBeginAnew';
import { usePatchTdaeRecord } from '@/business/tdae/hooks/usePatchTdaeRecord';
import { TdaeAccountSelectionNoAccount } from '@/business/tdae/screens/funnel/accounts/TdaeAccountSelectionNoAccount';
import { TdaeAccountSwitchContainer } from '@/business/tdae/screens/funnel/accounts/TdaeAccountSwitchContainer';
import { TdaeAggregatedAccountsSwitch } from '@/business/tdae/screens/funnel/accounts/TdaeAggregatedAccountsSwitch';
import { TDAEPeriodicity } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { isDeclared } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import type { PagerProps } from '@/ui/pager/PagerContext';

const GROUP = 'screens.services.urssaf.declaration.accountsSelection';

/**
 * The three choices come as pairs of value and setter because their state lives in the funnel,
 * where it also shapes the list of pages.
 */
type TdaeAccountsSelectionProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  tdaeRecord: TdaeRecord;
  showZeltoDeclaration: boolean;
  setShowZeltoDeclaration: (value: boolean) => void;
  selectedAggregatedAccountsIds: string[];
  setSelectAggregatedAccountsIds: (ids: string[]) => void;
  showExternalAccountsDeclaration: boolean;
  setShowExternalAccountsDeclaration: (value: boolean) => void;
  /** The accounts that these choices come to. */
  accountIds: string[];
};

/** Where the turnover of the period was received. What was declared for other places is taken back. */
export function TdaeAccountsSelection({
  goToNextPage,
  isInViewPort,
  tdaeRecord,
  showZeltoDeclaration,
  setShowZeltoDeclaration,
  selectedAggregatedAccountsIds,
  setSelectAggregatedAccountsIds,
  showExternalAccountsDeclaration,
  setShowExternalAccountsDeclaration,
  accountIds,
}: TdaeAccountsSelectionProps) {
  const { t } = useTranslation();
  const accounts = useSelector(selectAccounts);
  // Without accounts the page shows the invitation to link one, and the button stays disabled so
  // that no choice can be saved.
  const hasAccount = accounts.length > 0;
  const hasInternalAccount = useSelector(selectHasInternalAccount);
  const aggregatedAccounts = useAggregatedAccounts();
  // Whoever has come back here goes on with the estimates that are there.
  useBeginAnew({ isInViewPort });
  // The page turns from onSuccess and not from the press itself, so the following pages aren't
  // reached through this button before the record is saved.
  const [save, { isLoading }] = usePatchTdaeRecord(tdaeRecord, { onSuccess: goToNextPage });
  // Any periodicity other than monthly takes the quarterly title.
  const title = tdaeRecord.periodicity === TDAEPeriodicity.Monthly ? 'title_monthly' : 'title_quarterly';

  // Runs again when the page comes into view, since isInViewPort is among its dependencies. An
  // account that disappears while a later page is shown is thus dealt with on the return here.
  useEffect(() => {
    // Keeps the ticked ids that still have an account. With 'a' and 'b' ticked and only 'a' left
    // in the store, held is ['a'].
    const held = selectedAggregatedAccountsIds.filter((id) => accounts.some((account) => account.id === id));
    // A filter can only remove, so equal lengths mean that nothing is gone. This also ends the
    // cycle: after the setter has run, the next pass finds 1 against 1 and stops. Out of view
    // nothing is changed, because dropping an id would take that account's pages out of the pager
    // while the customer may be on them.
    if (!isInViewPort || held.length === selectedAggregatedAccountsIds.length) return;
    // For a declared record the switch for other places goes on as well, which makes resetOthers
    // false in the save below.
    setSelectAggregatedAccountsIds(held);
    // What was declared for a disconnected account joins what no account has seen, and must not be reset.
    if (isDeclared(tdaeRecord)) setShowExternalAccountsDeclaration(true);
  }, [
    accounts,
    isInViewPort,
    selectedAggregatedAccountsIds,
    setSelectAggregatedAccountsIds,
    setShowExternalAccountsDeclaration,
    tdaeRecord,
  ]);

  // On saving, the amounts of accounts that are gone are joined first, and the reset then works on
  // that result; the other way round, it would run before they had been moved. The reset flags are
  // the switches negated: internal on and others off gives resetZelto false and resetOthers true.
  // The second argument maps each existing account left out to undefined: with accounts 'z', 'a'
  // and 'b' and accountIds ['a'], it is { z: undefined, b: undefined }.
  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: scaleUsingHeight(16), padding: scaleUsingWidth(16) }}
      >
        {hasAccount ? (
          <>
            <Typography.Text
              text={`${t(`${GROUP}.${title}`)} ${formatTdaePeriod(tdaeRecord)} ?`}
              role="heading"
              family="MONTSERRAT_BOLD"
              weight="H4"
              style={{ lineHeight: scaleUsingWidth(24) }}
            />
            <Typography.Text
              text={t(`${GROUP}.content`)}
              family="MUKTA_REGULAR"
              weight="H4"
              color={THEME.info[500]}
            />
            {hasInternalAccount && (
              <TdaeAccountSwitchContainer
                label={t(`${GROUP}.account`)}
                value={showZeltoDeclaration}
                onValueChange={setShowZeltoDeclaration}
              />
            )}
            {aggregatedAccounts.length > 0 && (
              <TdaeAggregatedAccountsSwitch
                sortKey={tdaeRecord.sortKey}
                accounts={aggregatedAccounts}
                selectedAggregatedAccountsIds={selectedAggregatedAccountsIds}
                setSelectAggregatedAccountsIds={setSelectAggregatedAccountsIds}
              />
            )}
            <TdaeAccountSwitchContainer
              label={t(`${GROUP}.otherAccounts`)}
              value={showExternalAccountsDeclaration}
              onValueChange={setShowExternalAccountsDeclaration}
            />
            <Message
              variant="important"
              withIcon
              title={t(`${GROUP}.info`)}
              content={t(`${GROUP}.infoText`)}
            />
          </>
        ) : (
          <TdaeAccountSelectionNoAccount />
        )}
      </ScrollView>
      <Buttons.Primary
        label={t(`${GROUP}.cta`)}
        disabled={!hasAccount}
        loading={isLoading}
        onPress={() =>
          save(
            (record) =>
              tdaeDeclaration.resetTurnover({
                tdaeRecord: tdaeDeclaration.joinGoneAccounts(record, accounts),
                resetZelto: !showZeltoDeclaration,
                resetOthers: !showExternalAccountsDeclaration,
                selectedAggregatedAccountsIds,
              }),
            // Without amounts of their own, the others begin anew once they are chosen again.
            Object.fromEntries(
              accounts.filter(({ id }) => !accountIds.includes(id)).map(({ id }) => [id, undefined]),
            ),
          )
        }
        style={{ marginTop: scaleUsingHeight(8) }}
      />
    </View>
  );
}
