import type { EnumProviderFilters, EnumProviderType } from '@/business/bank/accounts/aggregationConstants';

/** A bank that can be connected. Branches are records of their own under the same name. */
export type AggregationProvider = { id: string; name: string; branchName?: string; logoUrl: string };

/** A bank or a branch in a list to choose from. */
export type ProviderEntry = AggregationProvider & { type: EnumProviderType };

export type AggregationState = { selectedProvider: string | null; providers: AggregationProvider[] };

export type ProvidersQuery = { filter?: EnumProviderFilters };

/** A connection that the customer has just made or renewed in the connector. */
export type ConnectionToSync = { queueId: string; connectionId: string };

/** The address of the connector's page; it already has a query. */
export type ConnectorAddress = { widgetURL: string };
