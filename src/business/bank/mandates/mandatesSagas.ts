/*
 * Connects the four mandate actions to the sagas that carry them out; a new action needs its own
 * entry here.
 */
import { all } from 'redux-saga/effects';
import {
  activateMandate,
  blockMandate,
  fetchMandates,
  refreshMandates,
} from '@/business/bank/mandates/mandatesActions';
import { sagaActivateMandate, sagaBlockMandate } from '@/business/bank/mandates/sagas/sagaChangeMandate';
import { sagaFetchMandates, sagaRefreshMandates } from '@/business/bank/mandates/sagas/sagaFetchMandates';
import { watch } from '@/core/sagas/watch';

/**
 * `all` starts the watchers side by side; if one fails with an uncaught error, the others are
 * cancelled.
 */
export function* mandatesSagas() {
  yield all([
    watch(fetchMandates.type, sagaFetchMandates),
    watch(refreshMandates.type, sagaRefreshMandates),
    watch(activateMandate.type, sagaActivateMandate),
    watch(blockMandate.type, sagaBlockMandate),
  ]);
}
