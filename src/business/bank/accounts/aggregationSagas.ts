/*
 * Connects the aggregation actions with the workers that answer them. The two widget workers go
 * straight to the API, while fetching providers and synchronising accounts have sagas of their
 * own.
 */
import { all } from 'redux-saga/effects';
import {
  fetchProviders,
  getTavixAddConnectionWidget,
  getTavixEditConnectionWidget,
  tavixSyncAccounts,
} from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { sagaFetchProviders } from '@/business/bank/accounts/sagas/sagaFetchProviders';
import { sagaTavixSyncAccounts } from '@/business/bank/accounts/sagas/sagaTavixSyncAccounts';
import { watch } from '@/core/sagas/watch';

/**
 * Returns the promise of the address and puts nothing in the store; a failed request rejects and
 * is left to `watch`.
 */
const sagaGetTavixAddConnextionWidget = ({ payload }: ReturnType<typeof getTavixAddConnectionWidget>) =>
  aggregationApi.getTavixAddConnectionWidget(payload);

const sagaGetTavixEditConnextionWidget = ({ payload }: ReturnType<typeof getTavixEditConnectionWidget>) =>
  aggregationApi.getTavixEditConnectionWidget(payload);

export function* aggregationSagas() {
  // The watchers run side by side. An error that escapes one of them ends the whole group.
  yield all([
    watch(getTavixAddConnectionWidget.type, sagaGetTavixAddConnextionWidget),
    watch(getTavixEditConnectionWidget.type, sagaGetTavixEditConnextionWidget),
    watch(fetchProviders.type, sagaFetchProviders),
    watch(tavixSyncAccounts.type, sagaTavixSyncAccounts),
  ]);
}
