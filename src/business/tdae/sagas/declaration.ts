/*
 * Saves, estimates and sends a declaration. The two sagas that change it on the server are wrapped
 * in `withTdaeAlert`, so their errors are shown and then thrown on; the estimates throw without an
 * alert of their own. Replies may be empty or incomplete, so the turnover that was sent is used to
 * complete them before the store is updated. A turnover estimate also refreshes the memory of its
 * account, which `keepMemories` holds in the store and on the phone.
 */
import { call, put, race, select, take } from 'redux-saga/effects';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { untilNotesAreSaved } from '@/business/bank/transactions/sagas/notes';
import { isTurnoverAnswer } from '@/business/bank/transactions/transactionsActions';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showSuccess, withTdaeAlert } from '@/business/tdae/sagas/alerts';
import { keepMemories } from '@/business/tdae/sagas/memories';
import { keepRecord, readRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import type {
  fetchTdaeEstimate,
  fetchTdaeTurnoverEstimate,
  patchTdaeRecord,
  postTdaeDeclare,
} from '@/business/tdae/tdaeActions';
import { EnumTdaeTrackedEvents } from '@/business/tdae/tdaeConstants';
import { getAccountType, tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import { selectTdaeMemory, selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import { setTdaeTurnoverEstimate, updateTdaeRecord } from '@/business/tdae/tdaeSlice';
import type { TdaeMemory, TdaeRecord, TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { trackEvent } from '@/core/analytics/trackEvent';
import { attempt } from '@/core/sagas/attempt';
import { giveOrder, isRefusal } from '@/core/sagas/giveOrder';

export const sagaPatchTdaeRecord = withTdaeAlert(function* ({
  payload: { sortKey, change, memories = {} },
}: ReturnType<typeof patchTdaeRecord>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPatchTdaeRecord');
  // As the save before this one has left it: the server takes whole records.
  const held: TdaeRecord = yield select(selectTdaeRecord(sortKey));
  // The action carries a function instead of a finished record, so the change is applied to what
  // the store holds when this saga runs, not to what a screen saw earlier.
  const sent = change(held);
  const save = call(ServicesApi.apiPatchTdaeRecord, corporateId, sent);
  const reply: TdaeRecord | null = yield* giveOrder<TdaeRecord | null>('declaration', save);
  const turnover = tdaeDeclaration.completeReply(reply?.turnover, sent.turnover);
  // Spreading a null reply adds nothing, so the update then consists of `sortKey` and turnover
  // alone. `sortKey` stands after the spread, so the one from the action wins.
  yield put(updateTdaeRecord({ ...reply, sortKey, turnover }));
  // Runs even with the default of no memories: `keepMemories` also drops those of archived
  // records.
  yield call(keepMemories, sortKey, memories);
  // The caller gets the bare reply, which may be null; the completed turnover is only in the
  // store.
  return reply;
});

export const sagaPostTdaeDeclare = withTdaeAlert(function* ({ payload }: ReturnType<typeof postTdaeDeclare>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeDeclare');
  const order = call(ServicesApi.apiPostTdaeDeclare, corporateId, payload);
  let record: TdaeRecord | null;
  try {
    record = yield* giveOrder('declaration', order);
  } catch (error) {
    // The agency may have it all the same: then the home must not ask for it again.
    if (!isRefusal(error)) yield call(attempt, call(readRecords, corporateId));
    // Thrown on after the records have been read, so that the alert appears and the success steps
    // below are skipped.
    throw error;
  }
  const turnover = tdaeDeclaration.completeReply(record?.turnover, payload.turnover);
  // A null record is passed on as null, rather than as an object that holds only a turnover.
  yield* keepRecord(corporateId, record && { ...record, turnover });
  yield showSuccess({
    title: 'screens.services.urssaf.declaration.declarationSummary.flash.title',
    message: 'screens.services.urssaf.declaration.declarationSummary.flash.text',
  });
  // Reached only when the order and the keeping of the record have both succeeded.
  yield put(trackEvent(EnumTdaeTrackedEvents.TDAE_DECLARATION_FUNNEL_DECLARED));
  return record;
});

export function* sagaFetchTdaeEstimate({ payload }: ReturnType<typeof fetchTdaeEstimate>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaFetchTdaeEstimate');
  const charges: number | null = yield call(ServicesApi.apiFetchTdaeEstimate, corporateId, payload);
  // It would show as no charges at all.
  if (charges === null) throw new Error('the agency names no charges');
  return charges;
}

type Estimate = { accountId: string; sortKey: string; turnover: TdaeTurnoverSet };

/** So that what the customer says of payments from now on changes the amounts, too. */
function* recallAccount({ accountId, sortKey, turnover }: Estimate) {
  const account: BankAccount | undefined = yield select(selectAccountById(accountId));
  const tdaeRecord: TdaeRecord | undefined = yield select(selectTdaeRecord(sortKey));
  const held: TdaeMemory | undefined = yield select(selectTdaeMemory(sortKey, accountId));
  const memory = tdaeDeclaration.recall({
    accountType: getAccountType(account),
    accountId,
    tdaeRecord,
    memory: held,
    turnoverEstimate: turnover,
  });
  // Replaces the memory of this account only. If the period holds A and B, a change for A leaves B
  // as it was.
  yield call(keepMemories, sortKey, { [accountId]: memory });
}

/**
 * One full attempt at an estimate. The order matters: pending notes are saved first, then the
 * service is asked, and the store is touched only once a turnover has come back.
 */
function* estimateTurnover({ accountId, sortKey }: Omit<Estimate, 'turnover'>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaFetchTdaeTurnoverEstimate');
  // A payment that the customer has just called no turnover would be declared.
  yield call(untilNotesAreSaved, { accountId });
  const turnover: TdaeTurnoverSet = yield call(ServicesApi.apiFetchTdaeTurnoverEstimate, {
    corporateId,
    accountId,
    payload: { sortKey },
  });
  // An empty reply would show as no turnover at all.
  if (!turnover) throw new Error('the service estimates no turnover');
  // The turnover is handed over directly because it isn't in the store yet. The memory is kept
  // first, so it is already up to date when the estimate appears there.
  yield* recallAccount({ accountId, sortKey, turnover });
  yield put(setTdaeTurnoverEstimate({ accountId, turnover }));
  return turnover;
}

/**
 * Asks for the payload alone, so the saga can be called without a complete action.
 */
export function* sagaFetchTdaeTurnoverEstimate({
  payload,
}: Pick<ReturnType<typeof fetchTdaeTurnoverEstimate>, 'payload'>) {
  while (true) {
    // The race cancels whichever side loses. If an answer about a payment arrives during the
    // request, the attempt is dropped, `turnover` is undefined and the loop starts over, waiting
    // for the notes again. An error in the attempt ends the loop and goes to the caller.
    const { turnover }: { turnover?: TdaeTurnoverSet } = yield race({
      turnover: call(estimateTurnover, payload),
      // It may lack what is said of a payment meanwhile.
      answer: take(isTurnoverAnswer),
    });
    if (turnover) return turnover;
  }
}
