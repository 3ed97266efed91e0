/*
 * Connects action types to the sagas that do their work. One root generator sets up the watchers,
 * and `watch` pairs an action type, or a list of them, with its worker. Entries without an `order`
 * take the default of `watch`; the estimates and the saves name their own, because there one
 * action must not push out another. Two of the workers are wrapped in `withinPeriod` before they
 * are handed over.
 */
import { all } from 'redux-saga/effects';
import { CcpmActionType } from '@/business/services/ccpmActions';
import { sagaPostCcpmContact } from '@/business/services/sagas/sagaPostCcpmContact';
import {
  sagaDeleteTdaeMandate,
  sagaFetchCorporateTdaeVerifyInfo,
  sagaPostTdaeMandate,
} from '@/business/tdae/sagas/authorization';
import {
  sagaFetchTdaeEstimate,
  sagaFetchTdaeTurnoverEstimate,
  sagaPatchTdaeRecord,
  sagaPostTdaeDeclare,
} from '@/business/tdae/sagas/declaration';
import { sagaReadMemories } from '@/business/tdae/sagas/memories';
import {
  sagaFetchCorporateTdaeMandates,
  sagaPostTdaeExternalIban,
  sagaPostTdaeInternalIban,
  sagaPostTdaePay,
} from '@/business/tdae/sagas/payment';
import { sagaFetchCorporateRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import { sagaFetchCorporateTdaeInfo } from '@/business/tdae/sagas/sagaFetchCorporateTdaeInfo';
import { sagaFetchMissingDeclarations } from '@/business/tdae/sagas/sagaFetchMissingDeclarations';
import { sagaFetchNotCategorizedTransactionsInitialization } from '@/business/tdae/sagas/sagaFetchNotCategorizedTransactionsInitialization';
import { withinPeriod } from '@/business/tdae/sagas/withinPeriod';
import { awaitTdaeSaves, fetchMissingDeclarations, TdaeActionType } from '@/business/tdae/tdaeActions';
import type { Worker } from '@/core/sagas/promiseHandlingSaga';
import { watch } from '@/core/sagas/watch';

/**
 * Serves both action types of the one queue. `awaitTdaeSaves` saves nothing: by taking its turn it
 * waits for the saves ahead of it, and only then are the memories read. With two patches and then
 * `awaitTdaeSaves`, the read comes third. Watched apart, it could overtake a save and find the
 * former amounts. Whatever does not match is treated as a patch.
 */
const saveInTurn: Worker = (action) =>
  awaitTdaeSaves.match(action) ? sagaReadMemories() : sagaPatchTdaeRecord(action);

export function* servicesSaga() {
  // `all` runs its effects side by side, so the order of the entries carries no meaning. It fails
  // as soon as one effect fails, so an error that got through to it would end this generator.
  yield all([
    watch(TdaeActionType.FETCH_TDAE_VERIFY, sagaFetchCorporateTdaeVerifyInfo),
    watch(TdaeActionType.FETCH_TDAE_INFO, sagaFetchCorporateTdaeInfo),
    watch(TdaeActionType.POST_TDAE_MANDATE, sagaPostTdaeMandate),
    watch(TdaeActionType.DELETE_TDAE_MANDATE, sagaDeleteTdaeMandate),
    watch(TdaeActionType.FETCH_TDAE_RECORDS, sagaFetchCorporateRecords),
    watch(fetchMissingDeclarations.type, sagaFetchMissingDeclarations),
    // Of several pages, each asks for another turnover.
    watch(TdaeActionType.FETCH_TDAE_ESTIMATE, sagaFetchTdaeEstimate, { order: 'every' }),
    watch(TdaeActionType.POST_DECLARE_TDAE, sagaPostTdaeDeclare),
    // One after the other: the customer may leave during a save, and come back to the next one.
    watch([TdaeActionType.PATCH_TDAE_RECORD, awaitTdaeSaves.type], saveInTurn, { order: 'queue' }),
    watch(TdaeActionType.FETCH_TDAE_TURNOVER_ESTIMATE, withinPeriod(sagaFetchTdaeTurnoverEstimate)),
    watch(
      TdaeActionType.FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS_INITIALIZATION,
      withinPeriod(sagaFetchNotCategorizedTransactionsInitialization),
    ),
    watch(TdaeActionType.POST_TDAE_ZELTO_IBAN, sagaPostTdaeInternalIban),
    watch(TdaeActionType.POST_TDAE_PAY, sagaPostTdaePay),
    watch(TdaeActionType.FETCH_TDAE_MANDATES, sagaFetchCorporateTdaeMandates),
    watch(TdaeActionType.POST_TDAE_EXTERNAL_IBAN, sagaPostTdaeExternalIban),
    watch(CcpmActionType.CCPM_INTEREST, sagaPostCcpmContact),
  ]);
}
