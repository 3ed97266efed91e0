/*
 * Requests that the sagas in `aggregationSagas` listen for: an action here carries just the input
 * of its saga, and the aggregation reducer handles none of them.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ConnectionToSync, ProvidersQuery } from '@/business/bank/accounts/aggregationTypes';

export const getTavixAddConnectionWidget = createAction<{ providerId: string }>(
  'getTavixAddConnectionWidget',
);
export const getTavixEditConnectionWidget = createAction<{ accountId: string }>(
  'getTavixEditConnectionWidget',
);
export const fetchProviders = createAction<ProvidersQuery | undefined>('fetchProviders');
export const tavixSyncAccounts = createAction<ConnectionToSync>('tavixSyncAccounts');
