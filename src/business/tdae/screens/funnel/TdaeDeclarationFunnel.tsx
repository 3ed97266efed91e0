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
import { selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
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

/** The way to the declaration of one period. */
export function TdaeDeclarationFunnel({ route }: ScreenProps<'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION'>) {
  const { sortKey = '' } = route.params ?? {};
  const tdaeRecord = useSelector(useMemo(() => selectTdaeRecord(sortKey), [sortKey]));
  const hasAccount = useSelector(selectAccounts).length > 0;
  // A late one may still change what the first page begins with.
  const { isLoading } = useLoad(awaitTdaeSaves);
  if (isLoading) {
    return (
      <WhitePage headerSize="large" style={{ justifyContent: 'center' }}>
        <PageLoader />
      </WhitePage>
    );
  }
  // Until there are accounts, nobody can say where the turnover was received.
  return tdaeRecord ? <Pages key={`${sortKey} ${hasAccount}`} tdaeRecord={tdaeRecord} /> : null;
}

function Pages({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getState } = useStore<Parameters<typeof selectAccounts>[0]>();
  const internalAccount = useSelector(selectInternalAccount);
  const { isAccountTransactionsAllCategorized } = useIsAccountTransactionsAllCategorized();
  const [first] = useState(() => getFirstChoices({ accounts: selectAccounts(getState()), tdaeRecord }));
  const [showZeltoDeclaration, setShowZeltoDeclaration] = useState(first.showZeltoDeclaration);
  const [selectedAggregatedAccountsIds, setSelectAggregatedAccountsIds] = useState(
    first.selectedAggregatedAccountsIds,
  );
  const [showExternalAccountsDeclaration, setShowExternalAccountsDeclaration] = useState(
    first.showExternalAccountsDeclaration,
  );

  useEffect(() => {
    dispatch(startTdaePeriod());
  }, [dispatch]);

  const internalAccountId = showZeltoDeclaration ? internalAccount?.id : undefined;
  const accountIds = [internalAccountId ?? [], selectedAggregatedAccountsIds].flat();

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
