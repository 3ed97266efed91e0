/*
 * Takes one account through the sorting of its received transactions, from the search for them to
 * the request for a turnover estimate. The search hook supplies three lists with its own loading
 * and failure flags, while the job status comes from the store by accountId. Those two sources
 * together choose between a waiting title, a failure panel and the lists. Once everything is
 * sorted, the main button asks for the estimate, whose success moves the pager on. Typing by hand
 * is the way out of a failed search or a failed estimate, and it dispatches an ERROR status with
 * no data for the account.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useBeginAnew } from '@/business/tdae/hooks/useBeginAnew';
import { useFetchTdaeNotCategorizedTransactions } from '@/business/tdae/hooks/useFetchTdaeNotCategorizedTransactions';
import { useGetTdaeTurnoverEstimate } from '@/business/tdae/hooks/useGetTdaeTurnoverEstimate';
import { useIsAccountTransactionsAllCategorized } from '@/business/tdae/hooks/useIsAccountTransactionsAllCategorized';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { FunnelScrollView } from '@/business/tdae/screens/funnel/turnover/FunnelScrollView';
import { TdaeSearchFailed } from '@/business/tdae/screens/funnel/turnover/TdaeSearchFailed';
import { TdaeUnCategorizedTransactionList } from '@/business/tdae/screens/funnel/turnover/TdaeUnCategorizedTransactionList';
import { TdaeUnCategorizedTransactionsHeader } from '@/business/tdae/screens/funnel/turnover/TdaeUnCategorizedTransactionsHeader';
import { EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeUnCategorizedTransactionsStatus } from '@/business/tdae/tdaeSelectors';
import { setNotCategorizedTransactions } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import type { PagerProps } from '@/ui/pager/PagerContext';

/**
 * TdaeUnCategorizedTransactionsHeader builds its keys from the same literal, so a renamed
 * translation group has to change in both places.
 */
const GROUP = 'screens.services.urssaf.declaration.notCategorizedTransactionList';

/**
 * The two pager props keep the types that PagerProps gives them, so a change there shows up here
 * at compile time.
 */
type TdaeUnCategorizedTransactionsProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  tdaeRecord: TdaeRecord;
  /**
   * Ties the page together: the bank name, the search, the stored status, the lists and the
   * estimate all have to be asked for with this same id.
   */
  accountId: string;
};

/** What an account received in the period, to be sorted before its turnover is added up. */
export function TdaeUnCategorizedTransactions({
  tdaeRecord,
  accountId,
  goToNextPage,
  isInViewPort,
}: TdaeUnCategorizedTransactionsProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const bankName = useTdaeAccountName(accountId);
  useBeginAnew({ isInViewPort, sortedAccountId: accountId });
  const search = useFetchTdaeNotCategorizedTransactions({ tdaeRecord, accountId, isInViewPort });
  const { isAccountTransactionsAllCategorized } = useIsAccountTransactionsAllCategorized();
  // The factory builds a selector for one account. Without useMemo, useSelector would get a new
  // function on every render and would lose whatever that selector remembers between calls.
  const status = useSelector(
    useMemo(() => selectTdaeUnCategorizedTransactionsStatus(accountId), [accountId]),
  );
  const isDone = status === EnumTdaeJobStatus.DONE;
  // A stored DONE outranks a failed start. With status DONE and the failure flag true, hasFailed
  // is false and the lists are shown; with another status the same flag brings up
  // TdaeSearchFailed.
  const hasFailed = !isDone && search.hasNotCategorizedTransactionsInitializationFailed;
  // Nothing is estimated on arrival: the request leaves when the main button is pressed. The
  // loading flag goes to that button, and the failure flag reveals the one that lets the customer
  // type by hand.
  const { fetchTurnoverEstimate, isLoadingTurnoverEstimate, hasTurnoverEstimateFailed } =
    useGetTdaeTurnoverEstimate({ sortKey: tdaeRecord.sortKey, accountId, onSuccess: goToNextPage });

  /** The page of the account's turnover says why it opens empty, and this one goes. */
  const typeByHand = () =>
    dispatch(
      setNotCategorizedTransactions({
        accountId,
        data: { status: EnumTdaeJobStatus.ERROR, data: [], jobId: '' },
      }),
    );

  // Not loading isn't enough to show the content. With loading false, a status other than DONE and
  // no failure, the condition is true && (false || false), so the title stays until there is an
  // outcome. A retry that sets the loading flag hides the failure panel in the same way.
  return (
    <ConditionalDisplay
      // A search that another account's has ended begins anew.
      display={!search.isNotCategorizedTransactionsInitializationLoading && (isDone || hasFailed)}
      title={t(`${GROUP}.calculatingRevenues`, { bankName })}
    >
      {hasFailed ? (
        <TdaeSearchFailed
          onRetry={search.restartNotCategorizedTransactionsInitialization}
          onTypeByHand={typeByHand}
        />
      ) : (
        <FunnelScrollView>
          <TdaeUnCategorizedTransactionsHeader
            notCategorizedTransactionsList={search.notCategorizedTransactionsList}
            tdaeRecord={tdaeRecord}
            bankName={bankName}
          />
          <TdaeUnCategorizedTransactionList
            title={t(`${GROUP}.toBeCategorized`)}
            data={search.notCategorizedTransactionsList}
            accountId={accountId}
          />
          <TdaeUnCategorizedTransactionList
            title={t(`${GROUP}.turnover`)}
            data={search.categorizedTransactionsList}
            accountId={accountId}
          />
          <TdaeUnCategorizedTransactionList
            title={t(`${GROUP}.outOfTurnover`)}
            data={search.noTurnoverTransactionsList}
            accountId={accountId}
          />
          <Buttons.Primary
            label={t(`${GROUP}.next`)}
            disabled={!isAccountTransactionsAllCategorized(accountId).isTransactionsAllCategorized}
            loading={isLoadingTurnoverEstimate}
            withoutSpacing
            noMargin
            onPress={fetchTurnoverEstimate}
          />
          {/* It keeps its place: whoever presses the button above again must not press this one. */}
          <View
            aria-hidden={!hasTurnoverEstimateFailed}
            style={{ opacity: hasTurnoverEstimateFailed ? 1 : 0 }}
          >
            <Buttons.Secondary
              label={t(`${GROUP}.searchFailed.typeByHand`)}
              disabled={!hasTurnoverEstimateFailed}
              withoutSpacing
              onPress={typeByHand}
            />
          </View>
        </FunnelScrollView>
      )}
    </ConditionalDisplay>
  );
}
