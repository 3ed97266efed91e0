/*
 * Runs the declaration of one period as a pager whose pages depend on the places chosen on the
 * first one. Control passes through three stages: the outer component claims the shared store for
 * its visit, Visit waits for earlier saves and finds the record, and Pages holds the choices and
 * builds the list. The order matters because Pages reads its first choices just once, when it
 * mounts. The estimates are shared through the store, so a funnel shows its pages only while the
 * store names its own visit.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { selectAccounts, selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { useIsAccountTransactionsAllCategorized } from '@/business/tdae/hooks/useIsAccountTransactionsAllCategorized';
import { TdaeAccountsSelection } from '@/business/tdae/screens/funnel/accounts/TdaeAccountsSelection';
import { getFirstChoices } from '@/business/tdae/screens/funnel/getFirstChoices';
import { TdaeDeclarationSummary } from '@/business/tdae/screens/funnel/summary/TdaeDeclarationSummary';
import { TdaeDeclarationInternalOrAggregatedAccount } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationInternalOrAggregatedAccount';
import { TdaeDeclarationOtherAccounts } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationOtherAccounts';
import { TdaeUnCategorizedTransactions } from '@/business/tdae/screens/funnel/turnover/TdaeUnCategorizedTransactions';
import { awaitTdaeSaves } from '@/business/tdae/tdaeActions';
import { TDAE_DECLARATION_FUNNEL_SCREENS } from '@/business/tdae/tdaeConstants';
import { selectTdaeRecord, selectTdaeVisit } from '@/business/tdae/tdaeSelectors';
import { startTdaePeriod } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { SwipableList } from '@/ui/pager/SwipableList';
import { WhitePage } from '@/ui/pages/WhitePage';

const GROUP = 'screens.services.urssaf.declaration';
const {
  UNCATEGORIZED_TRANSACTIONS,
  ZELTO_ESTIMATE,
  AGGREGATED_ACCOUNT_ESTIMATE,
  OTHER_ACCOUNT_ESTIMATE,
  SUMMARY,
} = TDAE_DECLARATION_FUNNEL_SCREENS;

const LOADING = (
  <WhitePage headerSize="large" style={{ justifyContent: 'center' }}>
    <PageLoader />
  </WhitePage>
);

/** The way to the declaration of one period. The tab of the services may hold one besides that of the full page. */
export function TdaeDeclarationFunnel({ route }: ScreenProps<'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION'>) {
  const { sortKey = '' } = route.params ?? {};
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // Until there are accounts, nobody can say where the turnover was received.
  const hasAccount = useSelector(selectAccounts).length > 0;
  // Any change in these three parts makes a new visit. With route key "r1" and sortKey "p", the
  // string goes from "r1 p false" to "r1 p true" when the first account arrives, and the funnel
  // starts over with choices that take it into account.
  const visit = `${route.key} ${sortKey} ${hasAccount}`;
  // The store names one visit at a time, so of two mounted funnels at most one is current and the
  // other shows the loader.
  const isCurrent = useSelector(selectTdaeVisit) === visit;

  // Whoever comes back from the other one begins anew: without estimates the pages would offer to declare 0.
  useEffect(() => {
    // The focus check keeps two mounted funnels from taking the store from each other in turn: the
    // one in the background waits until it is focused again.
    if (isFocused && !isCurrent) dispatch(startTdaePeriod(visit));
  }, [dispatch, isFocused, isCurrent, visit]);

  // The key remounts everything below when the visit changes, which drops the switches and ticked
  // accounts held in local state. Without it, choices made for one period would carry over to the
  // next.
  return isCurrent ? <Visit key={visit} sortKey={sortKey} /> : LOADING;
}

function Visit({ sortKey }: { sortKey: string }) {
  // useMemo hands useSelector the same selector function from render to render as long as sortKey
  // stays the same.
  const tdaeRecord = useSelector(useMemo(() => selectTdaeRecord(sortKey), [sortKey]));
  // A late one may still change what the first page begins with.
  const { isLoading } = useLoad(awaitTdaeSaves);
  // This wait has to come before Pages is mounted. A record that changed afterwards would no
  // longer reach the first choices.
  if (isLoading) return LOADING;
  // If the store has no record for this sortKey, nothing is rendered, not even the loader.
  return tdaeRecord ? <Pages tdaeRecord={tdaeRecord} /> : null;
}

function Pages({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const { t } = useTranslation();
  // The store is read directly because the accounts are needed once, for the first choices. A
  // useSelector would render all the pages again on changes that this component doesn't use.
  const { getState } = useStore<Parameters<typeof selectAccounts>[0]>();
  const internalAccount = useSelector(selectInternalAccount);
  const { isAccountTransactionsAllCategorized } = useIsAccountTransactionsAllCategorized();
  // The initializer runs on mount only. Later changes to the accounts or the record leave the
  // customer's choices alone; accounts that disappear are handled by the effect in
  // TdaeAccountsSelection.
  const [first] = useState(() => getFirstChoices({ accounts: selectAccounts(getState()), tdaeRecord }));
  // The choices are held here and not in the first page because they decide which other pages
  // exist.
  const [showZeltoDeclaration, setShowZeltoDeclaration] = useState(first.showZeltoDeclaration);
  const [selectedAggregatedAccountsIds, setSelectAggregatedAccountsIds] = useState(
    first.selectedAggregatedAccountsIds,
  );
  const [showExternalAccountsDeclaration, setShowExternalAccountsDeclaration] = useState(
    first.showExternalAccountsDeclaration,
  );

  // Undefined if the switch is off, and also if there is no internal account, whatever the switch
  // says.
  const internalAccountId = showZeltoDeclaration ? internalAccount?.id : undefined;
  // The empty array stands in for a missing internal account and vanishes in flat(): [[], ['a',
  // 'b']] gives ['a', 'b'], while ['z', ['a', 'b']] gives ['z', 'a', 'b']. The internal account
  // therefore comes first, followed by the others in the order of their selection.
  const accountIds = [internalAccountId ?? [], selectedAggregatedAccountsIds].flat();

  // The pages follow the choices on each render. Two accounts, one of them still to be
  // categorized, plus the other places make six: selection, one categorization, two declarations,
  // others and summary. Categorization comes right before the declaration of the same account. The
  // keys are built from the account id, so adding or removing one account doesn't give its
  // neighbours' pages a new identity.
  return (
    <SwipableList maxBarProgressPercent={80}>
      <SwipableList.Item title={t(`${GROUP}.accountsSelection.headerTitle`)}>
        {(pager) => (
          <TdaeAccountsSelection
            {...pager}
            tdaeRecord={tdaeRecord}
            showZeltoDeclaration={showZeltoDeclaration}
            setShowZeltoDeclaration={setShowZeltoDeclaration}
            selectedAggregatedAccountsIds={selectedAggregatedAccountsIds}
            setSelectAggregatedAccountsIds={setSelectAggregatedAccountsIds}
            showExternalAccountsDeclaration={showExternalAccountsDeclaration}
            setShowExternalAccountsDeclaration={setShowExternalAccountsDeclaration}
            accountIds={accountIds}
          />
        )}
      </SwipableList.Item>
      {accountIds.flatMap((accountId) => [
        !isAccountTransactionsAllCategorized(accountId).shouldSkipCategorization && (
          <SwipableList.Item
            key={`${accountId}-categorization`}
            title={t(`${GROUP}.notCategorizedTransactionList.headerTitle`)}
            amplitudeName={UNCATEGORIZED_TRANSACTIONS}
          >
            {(pager) => (
              <TdaeUnCategorizedTransactions {...pager} tdaeRecord={tdaeRecord} accountId={accountId} />
            )}
          </SwipableList.Item>
        ),
        <SwipableList.Item
          key={`${accountId}-declaration`}
          title={t(`${GROUP}.accountDeclarationForm.headerTitle`)}
          amplitudeName={accountId === internalAccountId ? ZELTO_ESTIMATE : AGGREGATED_ACCOUNT_ESTIMATE}
        >
          {(pager) => (
            <TdaeDeclarationInternalOrAggregatedAccount
              {...pager}
              tdaeRecord={tdaeRecord}
              accountId={accountId}
            />
          )}
        </SwipableList.Item>,
      ])}
      {showExternalAccountsDeclaration && (
        <SwipableList.Item
          key="others"
          title={t(`${GROUP}.otherAccountDeclarationForm.headerTitle`)}
          amplitudeName={OTHER_ACCOUNT_ESTIMATE}
        >
          {(pager) => <TdaeDeclarationOtherAccounts {...pager} tdaeRecord={tdaeRecord} />}
        </SwipableList.Item>
      )}
      <SwipableList.Item
        key="summary"
        title={t(`${GROUP}.declarationSummary.headerTitle`)}
        amplitudeName={SUMMARY}
      >
        {(pager) => <TdaeDeclarationSummary {...pager} tdaeRecord={tdaeRecord} />}
      </SwipableList.Item>
    </SwipableList>
  );
}
