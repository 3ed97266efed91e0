/*
 * Starts the synchronisation of a connection and chooses where the customer goes afterwards. The
 * first account that comes back decides the next step: it is fetched again, then either the
 * declaration or a success screen opens. An empty response and a thrown error both end in fail.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { tavixSyncAccounts } from '@/business/bank/accounts/aggregationActions';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import type { AggregationState } from '@/business/bank/accounts/aggregationTypes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { returnToDeclaration } from './returnToDeclaration';
import type { ConnectorFailures, ConnectorParams } from './useConnectorFailures';

/** Brings the accounts of a connection that the customer has made, and leads on. */
export function useSynchronisation(
  { type, redirectToTDAE, sortKey }: ConnectorParams,
  { report, fail }: ConnectorFailures,
) {
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  // The store itself is at hand because the bank's logo is looked up at the moment of success, not
  // at the last drawing.
  const { getState } = useStore<{ aggregation: AggregationState }>();
  const success =
    type === EnumWidgetType.EditCredentials
      ? 'AGGREGATED_ACCOUNT_RESYNC_SUCCEED'
      : 'AGGREGATED_ACCOUNT_CREATION_SUCCEED';

  const [synchronise, synchronising] = useAsync(tavixSyncAccounts, {
    onSuccess([account]: BankAccount[]) {
      if (!account) {
        // report gives back an error, whose name serves as the failure, just as the name of a
        // thrown one does below.
        fail(report('[TAVIX] tavixSyncAccounts empty response').name);
        return;
      }
      const { id, providerId } = account;
      dispatch(fetchAccount({ accountId: id }));
      if (redirectToTDAE) returnToDeclaration(sortKey);
      else navigate(success, { id, logo: selectProviderById(providerId)(getState())?.logoUrl });
    },
    // An error without a name, or none at all, becomes the text 'undefined', so fail still gets a
    // string.
    onError: (error) => fail(String((error as Error)?.name)),
  });
  // The bank has agreed: whoever left would connect it a second time, and have all its accounts twice.
  useNoWayBack(synchronising);
  return { isRunning: synchronising.isRunning, synchronise };
}
