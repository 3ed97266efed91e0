import { call, put } from 'redux-saga/effects';
import { locateNotes } from '@/business/bank/transactions/sagas/notes';
import type { getTransactionComplementaryInfo } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';

export function* sagaGetTransactionComplementaryInfo({
  payload: { transaction },
}: ReturnType<typeof getTransactionComplementaryInfo>) {
  const location: NotesLocation = yield call(locateNotes, transaction);
  const complementaryInformations: ComplementaryInformations = yield call(
    transactionsApi.getTransactionComplementaryInfo,
    location,
  );
  const { accountId, id } = transaction;
  yield put(updateTransaction({ accountId, id, complementaryInformations }));
  return complementaryInformations;
}
