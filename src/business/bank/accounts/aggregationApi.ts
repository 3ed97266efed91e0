/*
 * Turns the bank service's aggregation endpoints into typed promises for the sagas. Widget calls
 * return the response body as it is, while providers and synchronised accounts are taken from a
 * `data` list inside that body.
 */
import { mapFromApiValue } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type {
  AggregationProvider,
  ConnectionToSync,
  ConnectorAddress,
  ProvidersQuery,
} from '@/business/bank/accounts/aggregationTypes';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

/**
 * A function, so the service address is asked for at each request and not fixed when the module
 * loads.
 */
const bank = () => getApiServiceUrl(ServiceName.BANK);

export const aggregationApi = {
  async getProviders(params?: ProvidersQuery): Promise<AggregationProvider[]> {
    // A body without a list counts as no banks, so callers can rely on an array.
    return (await ApiClient.get(`${bank()}/accounts/providers`, { params })).data.data ?? [];
  },

  async getTavixAddConnectionWidget({ providerId }: { providerId: string }): Promise<ConnectorAddress> {
    return (await ApiClient.get(bank() + path`/accounts/tavix-add-connection-widget/${providerId}`)).data;
  },

  async getTavixEditConnectionWidget({ accountId }: { accountId: string }): Promise<ConnectorAddress> {
    return (await ApiClient.get(bank() + path`/accounts/${accountId}/tavix-edit-connection-widget/`)).data;
  },

  /** Gives the accounts of the connection. */
  async postTavixSyncAccounts(connection: ConnectionToSync): Promise<BankAccount[]> {
    const { data } = await ApiClient.post(`${bank()}/accounts/tavix-sync-accounts`, connection);
    // Raw accounts pass through the mapper of `accountsApi` before they reach a caller.
    return data.data.map(mapFromApiValue);
  },
};
