import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { tavixSyncAccounts } from '@/business/bank/accounts/aggregationActions';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import type { AggregationState, ConnectionToSync } from '@/business/bank/accounts/aggregationTypes';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { returnToDeclaration } from './returnToDeclaration';
import type { ConnectorFailures, ConnectorParams } from './useConnectorFailures';

/** Brings the accounts of a connection that the customer has made, and leads on. */
export function useSynchronisation(
  { type, redirectToTDAE, sortKey }: ConnectorParams,
  { report, fail }: ConnectorFailures,
) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const { getState } = useStore<{ aggregation: AggregationState }>();
  const isRunning = useRef(false);

  /** Whoever has closed the connector meanwhile stays where they are. */
  const isOpen = () => navigation.getParent()?.isFocused();

  async function synchronise(connection: ConnectionToSync) {
    isRunning.current = true;
    try {
      const [account] = await dispatchPromise<BankAccount[]>(tavixSyncAccounts(connection));
      if (!account) throw report('[TAVIX] tavixSyncAccounts empty response');
      const { id, providerId } = account;
      dispatch(fetchAccount({ accountId: id }));
      if (!isOpen()) return;
      if (redirectToTDAE) {
        returnToDeclaration(sortKey);
        return;
      }
      navigation.navigate(
        type === EnumWidgetType.EditCredentials
          ? 'AGGREGATED_ACCOUNT_RESYNC_SUCCEED'
          : 'AGGREGATED_ACCOUNT_CREATION_SUCCEED',
        { id, logo: selectProviderById(providerId)(getState())?.logoUrl },
      );
    } catch (error) {
      if (error !== REPLACED && isOpen()) fail(String((error as Error)?.name));
    } finally {
      isRunning.current = false;
    }
  }

  return { isRunning, synchronise };
}
