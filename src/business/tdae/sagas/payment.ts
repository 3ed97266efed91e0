import { call, put, select } from 'redux-saga/effects';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showSuccess } from '@/business/tdae/sagas/alerts';
import { readRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import type { postTdaeExternalIban, postTdaePay } from '@/business/tdae/tdaeActions';
import { tdaeOrderDone } from '@/business/tdae/tdaeActions';
import { EnumTdaeTrackedEvents, TDAERecordStatus, TdaeErrorTypes } from '@/business/tdae/tdaeConstants';
import { selectIsDebitUnclear, selectTdaeRecords } from '@/business/tdae/tdaeSelectors';
import { noteUnclearDebit, setTdaeMandates, updateTdaeRecord } from '@/business/tdae/tdaeSlice';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';
import { attempt } from '@/core/sagas/attempt';

export function* sagaFetchCorporateTdaeMandates() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaFetchCorporateTdaeMandates');
  const mandates: TdaeMandate[] = yield call(ServicesApi.apiFetchCorporateTdaeMandates, corporateId);
  yield put(setTdaeMandates(mandates));
  return mandates;
}

const confirmIban = () =>
  showSuccess({
    title: 'screens.services.urssaf.tdaeMandateRibTransmission.alert.title',
    message: 'screens.services.urssaf.tdaeMandateRibTransmission.alert.content',
  });

export function* sagaPostTdaeInternalIban() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeZeltoIban');
  const account: BankAccount | undefined = yield select(selectInternalAccount);
  if (!account) throw new CustomError({ overrideName: 'sagaPostTdaeZeltoIban: Zelto account is missing' });
  const mandate: TdaeMandate = yield call(ServicesApi.apiPostTdaeZeltoIban, {
    corporateId,
    accountId: account.id,
  });
  yield confirmIban();
  return mandate;
}

export function* sagaPostTdaeExternalIban({
  payload: { accountId },
}: ReturnType<typeof postTdaeExternalIban>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeExternalIban');
  const mandate: TdaeMandate = yield call(ServicesApi.apiPostTdaeExternalIban, { corporateId, accountId });
  yield confirmIban();
  return mandate;
}

/** Whether the back end has said no, so that nothing was authorised. */
const isRefusal = (error: unknown): boolean =>
  error instanceof CustomError &&
  (String(error.response?.status).startsWith('4') ||
    Object.values<string>(TdaeErrorTypes).includes(error.message));

const selectPaidRecord = (sortKey: string) => (state: Parameters<typeof selectTdaeRecords>[0]) =>
  selectTdaeRecords(state).find(
    (record) => record.sortKey === sortKey && record.status === TDAERecordStatus.Paid,
  );

type Debit = { corporateId: string; sortKey: string; rum: string };

/** After an answer that leaves the outcome open, the records tell it: a second order would be a second debit. */
function* authorizeDebit({ corporateId, sortKey, rum }: Debit) {
  const isUnclear: boolean = yield select(selectIsDebitUnclear, sortKey);
  if (isUnclear) {
    yield call(readRecords, corporateId);
    const paid: TdaeRecord | undefined = yield select(selectPaidRecord(sortKey));
    if (paid) return paid;
  }
  try {
    const record: TdaeRecord = yield call(ServicesApi.apiPostTdaePay, { corporateId, sortKey, rum });
    yield put(updateTdaeRecord(record));
    return record;
  } catch (error) {
    if (isRefusal(error)) throw error;
    yield put(noteUnclearDebit(sortKey));
    yield call(attempt, call(readRecords, corporateId));
    const paid: TdaeRecord | undefined = yield select(selectPaidRecord(sortKey));
    if (!paid) throw error;
    return paid;
  }
}

export function* sagaPostTdaePay({ payload: { sortKey, mandate } }: ReturnType<typeof postTdaePay>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaePay');
  const record: TdaeRecord = yield call(authorizeDebit, { corporateId, sortKey, rum: mandate.rum });
  yield put(tdaeOrderDone());
  yield showSuccess({
    title: 'screens.services.urssaf.tdaeMandateConfirmationRecap.alert.title',
    message: 'screens.services.urssaf.tdaeMandateConfirmationRecap.alert.content',
  });
  yield put(trackEvent(EnumTdaeTrackedEvents.TDAE_DECLARATION_FUNNEL_PAID));
  return record;
}
