import { call, put, select } from 'redux-saga/effects';
import { getNotes, holdNotes, locateNotes, selectHeldNotes } from '@/business/bank/transactions/sagas/notes';
import { inTurn } from '@/business/bank/transactions/sagas/notesInTurn';
import type { UpdateAction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import { addUnsentNotes, removeUnsentNotes } from '@/business/bank/transactions/transactionsSlice';
import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { updateUnCategorizedTransaction } from '@/business/tdae/tdaeSlice';
import { createUuid } from '@/core/ids/createUuid';
import { withAlert } from '@/core/sagas/withAlert';

type Notes = ComplementaryInformations | undefined;

function* saveNotes({ payload: { transaction, complementaryInfo } }: UpdateAction) {
  const { accountId, id, transactionDate, type, amount } = transaction;
  const location: NotesLocation = yield call(locateNotes, transaction);
  const change: ComplementaryInformations = {
    date: transactionDate,
    type,
    amount: { ttc: Number(amount) },
    ...complementaryInfo,
  };
  const key = createUuid();
  yield put(addUnsentNotes({ accountId, transactionId: id, key, change }));
  try {
    const shown: Notes = yield select(selectHeldNotes(location));
    if (shown) yield call(holdNotes, location, shown);

    return yield* inTurn(location, function* save(send) {
      // Whatever was changed since goes along.
      const read: ComplementaryInformations = yield call(getNotes, location);
      const shownNow: Notes = yield select(selectHeldNotes(location));
      // Lists elsewhere have transactions that the store doesn't hold.
      const notes = shownNow ?? { ...read, ...change };
      yield put(removeUnsentNotes({ accountId, key }));
      const stored: ComplementaryInformations = yield call(send, () =>
        transactionsApi.putTransactionComplementaryInfo(location.corporateId, accountId, id, notes),
      );
      const held: Notes = yield select(selectHeldNotes(location));
      // The reply knows nothing of a change made meanwhile, which the next one would then erase on the server.
      if (!held || held === notes) yield call(holdNotes, location, stored);
      if (type === EnumTransactionIndicator.Credit) {
        const { isTurnover, turnoverType } = stored;
        const categorized = { ...transaction, isTurnover, turnoverType };
        yield put(updateUnCategorizedTransaction({ accountId, transaction: categorized }));
      }
      return stored;
    });
  } finally {
    yield put(removeUnsentNotes({ accountId, key }));
  }
}

/** Shows the new value before the server answers, and keeps showing it after a failure. */
export const sagaUpdateTransactionComplementaryInfos = withAlert(saveNotes, {
  text: {
    title: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.title',
    message: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.content',
  },
});
