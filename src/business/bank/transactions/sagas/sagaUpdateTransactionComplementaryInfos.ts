import { call, put, select } from 'redux-saga/effects';
import { getNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import type { UpdateAction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import { selectTransactionComplementaryInfos } from '@/business/bank/transactions/transactionsSelectors';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { updateUnCategorizedTransaction } from '@/business/tdae/tdaeSlice';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

function* saveNotes({ payload: { transaction, complementaryInfo } }: UpdateAction) {
  const { accountId, id, transactionDate, type, amount } = transaction;
  const location: NotesLocation = yield call(locateNotes, transaction);
  const notes: ComplementaryInformations = yield call(getNotes, location);
  const changed: ComplementaryInformations = {
    ...notes,
    date: transactionDate,
    type,
    amount: { ttc: Number(amount) },
    ...complementaryInfo,
  };
  yield put(updateTransaction({ accountId, id, complementaryInformations: changed }));

  const stored: ComplementaryInformations = yield call(
    transactionsApi.putTransactionComplementaryInfo,
    location.corporateId,
    accountId,
    id,
    changed,
  );
  const held: ComplementaryInformations | undefined = yield select(
    selectTransactionComplementaryInfos(accountId, id),
  );
  // The reply knows nothing of a change made meanwhile, which the next one would then erase on the server.
  if (!held || held === changed) {
    yield put(updateTransaction({ accountId, id, complementaryInformations: stored }));
  }
  if (type === EnumTransactionIndicator.Credit) {
    const { isTurnover, turnoverType } = stored;
    const categorized = { ...transaction, isTurnover, turnoverType };
    yield put(updateUnCategorizedTransaction({ accountId, transaction: categorized }));
  }
  return stored;
}

const ALERT = 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail';

/** Shows the new value before the server answers, and keeps showing it after a failure. */
export function* sagaUpdateTransactionComplementaryInfos(action: UpdateAction) {
  try {
    const stored: ComplementaryInformations = yield call(saveNotes, action);
    return stored;
  } catch (error) {
    const [title, message] = [t(`${ALERT}.title`), t(`${ALERT}.content`)];
    yield put(setAlertMessage({ title, message, type: EnumTypeAlert.Error }));
    throw error;
  }
}
