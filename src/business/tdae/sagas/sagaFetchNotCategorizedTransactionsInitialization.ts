import { call, delay, put, select } from 'redux-saga/effects';
import { untilNotesAreSaved } from '@/business/bank/transactions/sagas/notes';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import { addTransactions } from '@/business/bank/transactions/transactionsSlice';
import type { AccountTransactions } from '@/business/bank/transactions/transactionsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { sagaFetchTdaeTurnoverEstimate } from '@/business/tdae/sagas/declaration';
import type { fetchTdaeNotCategorizedTransactionsInitialization } from '@/business/tdae/tdaeActions';
import {
  EnumTdaeJobStatus,
  EnumTdaeTrackedEvents,
  TDAE_JOB_MAX_POLLS,
  TDAE_JOB_POLL_DELAY_MS,
} from '@/business/tdae/tdaeConstants';
import { setNotCategorizedTransactions } from '@/business/tdae/tdaeSlice';
import type { TdaeUncategorizedTransactionsJob, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import { mapEnrichedTransactionsToTransactions } from '@/business/tdae/uncategorizedTransactions';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';

const SAGA = 'sagaFetchNotCategorizedTransactions';
const NOT_STARTED: TdaeUncategorizedTransactionsJob = {
  status: EnumTdaeJobStatus.PENDING,
  data: [],
  jobId: '-1',
};

type Search = { corporateId: string; accountId: string; recordSortKey: string; jobId?: string };

/** Starts the search or asks how far it is, once the server has what the customer has just said of a payment. */
function* ask(search: Search) {
  yield call(untilNotesAreSaved, search);
  const job: TdaeUncategorizedTransactionsJob = yield call(
    ServicesApi.apiFetchNotCategorizedTransactions,
    search,
  );
  return job;
}

/** Adds the credits that the account's own list lacks, so that each of them can be opened. */
function* updateBankTransactionsState(accountId: string, credits: UncategorizedTransaction[]) {
  const held: AccountTransactions | undefined = yield select(selectTransactionStateByAccountId, {
    accountId,
  });
  const heldIds = new Set(held?.data.map(({ id }) => id));
  const missing = credits.filter(({ id }) => !heldIds.has(id));
  if (missing.length === 0) return;
  const data = mapEnrichedTransactionsToTransactions(missing, accountId);
  // Without the token the account's history would end here.
  yield put(addTransactions({ accountId, data, nextPageToken: held?.nextPageToken }));
}

/** Asks until the back end has found all credits, and takes them over together with the turnover they make. */
function* followJob(search: Search, jobId: string) {
  const { accountId, recordSortKey } = search;
  for (let poll = 1; poll <= TDAE_JOB_MAX_POLLS; poll += 1) {
    const job = yield* ask({ ...search, jobId });
    if (job.status === EnumTdaeJobStatus.ERROR) {
      yield put(setNotCategorizedTransactions({ accountId, data: job }));
      return;
    }
    if (job.status === EnumTdaeJobStatus.DONE) {
      // First, as the credits alone would let the user go on to a form without amounts.
      yield call(sagaFetchTdaeTurnoverEstimate, { payload: { accountId, sortKey: recordSortKey } });
      yield put(setNotCategorizedTransactions({ accountId, data: job }));
      yield call(updateBankTransactionsState, accountId, job.data);
      return;
    }
    if (poll < TDAE_JOB_MAX_POLLS) yield delay(TDAE_JOB_POLL_DELAY_MS);
  }
  throw new CustomError({
    overrideName: `${SAGA}: api error for jobId: ${jobId}\nsortKey ${recordSortKey}`,
  });
}

export function* sagaFetchNotCategorizedTransactionsInitialization({
  payload: { accountId, recordSortKey },
}: ReturnType<typeof fetchTdaeNotCategorizedTransactionsInitialization>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, `${SAGA}Initialization`);
  const search: Search = { corporateId, accountId, recordSortKey };
  yield put(setNotCategorizedTransactions({ accountId, data: NOT_STARTED }));
  const job = yield* ask(search);
  yield put(setNotCategorizedTransactions({ accountId, data: job }));
  if (job.status !== EnumTdaeJobStatus.ERROR) {
    yield put(trackEvent(EnumTdaeTrackedEvents.FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS));
    if (!job.jobId) throw new CustomError({ overrideName: `${SAGA}: jobId is missing` });
    yield call(followJob, search, job.jobId);
  }
  return job.data;
}
