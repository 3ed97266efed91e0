/*
 * Obtains a mandate for an account and authorises the debit of a declaration's charges with it.
 * `handOverIban` serves both the internal and the external account and returns the mandate whose
 * `rum` the payment later sends. Before paying, the records are read afresh, and an order goes out
 * only if the declaration isn't paid yet. The exported sagas are wrapped in `withTdaeAlert`, so a
 * failure is shown and still reaches the caller.
 */
import { call, put, select } from 'redux-saga/effects';
import { selectAccountById, selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showSuccess, withTdaeAlert } from '@/business/tdae/sagas/alerts';
import { keepRecord, readRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import type { postTdaeExternalIban, postTdaePay } from '@/business/tdae/tdaeActions';
import { EnumTdaeTrackedEvents, TDAERecordStatus } from '@/business/tdae/tdaeConstants';
import { selectDebitedIban, selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import { setDebitedIban, setTdaeMandates } from '@/business/tdae/tdaeSlice';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { trackEvent } from '@/core/analytics/trackEvent';
import { CustomError } from '@/core/errors/CustomError';
import { attempt } from '@/core/sagas/attempt';
import { giveOrder } from '@/core/sagas/giveOrder';

export const sagaFetchCorporateTdaeMandates = withTdaeAlert(function* () {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaFetchCorporateTdaeMandates');
  const mandates: TdaeMandate[] = yield call(ServicesApi.apiFetchCorporateTdaeMandates, corporateId);
  yield put(setTdaeMandates(mandates));
  return mandates;
});

/**
 * Taken from the external request, so the internal one must accept the same `corporateId` and
 * `accountId` to be passed in its place.
 */
type HandOver = typeof ServicesApi.apiPostTdaeExternalIban;

/** Gives the mandate that the agency makes of an account's IBAN: the debit needs its reference. */
function* handOverIban(request: HandOver, account: Parameters<HandOver>[0]) {
  // The reply may come without a mandate. Then the list of mandates is fetched and searched for
  // the account's IBAN.
  let mandate: TdaeMandate | null | undefined = yield call(request, account);
  if (!mandate) {
    const mandates: TdaeMandate[] = yield call(
      ServicesApi.apiFetchCorporateTdaeMandates,
      account.corporateId,
    );
    const held: BankAccount | undefined = yield select(selectAccountById(account.accountId));
    // Takes the last match when an IBAN occurs more than once: for mandates on A, B and A, account
    // A gets the third. This relies on the order in which the service lists them.
    mandate = mandates.findLast(({ iban }) => iban === held?.iban);
  }
  // Thrown before the success message, so the customer isn't told of a transfer that yields no
  // usable mandate.
  if (!mandate) throw new CustomError({ message: 'the agency names no mandate' });
  yield showSuccess({
    title: 'screens.services.urssaf.tdaeMandateRibTransmission.alert.title',
    message: 'screens.services.urssaf.tdaeMandateRibTransmission.alert.content',
  });
  return mandate;
}

export const sagaPostTdaeInternalIban = withTdaeAlert(function* () {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeZeltoIban');
  // The action names no account here; the store's internal account is used, and without one the
  // saga stops before any request.
  const account: BankAccount | undefined = yield select(selectInternalAccount);
  if (!account) throw new CustomError({ overrideName: 'sagaPostTdaeZeltoIban: Zelto account is missing' });
  return yield* handOverIban(ServicesApi.apiPostTdaeZeltoIban, { corporateId, accountId: account.id });
});

export const sagaPostTdaeExternalIban = withTdaeAlert(function* ({
  payload: { accountId },
}: ReturnType<typeof postTdaeExternalIban>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeExternalIban');
  return yield* handOverIban(ServicesApi.apiPostTdaeExternalIban, { corporateId, accountId });
});

type Debit = { corporateId: string; sortKey: string; mandate: TdaeMandate };

/** A second order would be a second debit: whether the first was carried out, its record tells. */
const authorizeDebit = ({ corporateId, sortKey, mandate: { iban, rum } }: Debit) =>
  giveOrder<TdaeRecord | null>(
    `declaration/debit/${sortKey}`,
    call(function* () {
      // Noted inside the order and ahead of the request, so the IBAN is known even if the reply
      // gets lost. When `giveOrder` settles the matter without running this part, the IBAN of the
      // earlier order stays in place.
      yield put(setDebitedIban({ sortKey, iban }));
      return (yield call(ServicesApi.apiPostTdaePay, { corporateId, sortKey, rum })) as TdaeRecord | null;
    }),
    function* findPaidRecord() {
      const records: TdaeRecord[] = yield call(readRecords, corporateId);
      // A record that is found but not Paid gives undefined, since it doesn't prove that the debit
      // was authorised.
      return records.find((record) => record.sortKey === sortKey && record.status === TDAERecordStatus.Paid);
    },
  );

export const sagaPostTdaePay = withTdaeAlert(function* ({
  payload: { sortKey, mandate },
}: ReturnType<typeof postTdaePay>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaePay');
  // The customer may have authorised it on another phone.
  yield call(attempt, call(readRecords, corporateId));
  // Selected only after the reading above, so that a payment made elsewhere is seen. If that
  // reading fails, the record already in the store decides.
  let record: TdaeRecord | null | undefined = yield select(selectTdaeRecord(sortKey));
  // With the status Declared, or without a record, the order is given and its result kept. With
  // Paid, both steps are skipped and the held record is returned.
  if (record?.status !== TDAERecordStatus.Paid) {
    record = yield* authorizeDebit({ corporateId, sortKey, mandate });
    yield* keepRecord(corporateId, record);
  }
  // An order that was given before this one may take the charges from another account.
  const debitedIban: string | undefined = yield select(selectDebitedIban(sortKey));
  // If the order was noted with IBAN A and the customer now picks B, the text for an earlier order
  // is chosen. The same happens when no IBAN is known, as undefined never equals the mandate's.
  const alert = debitedIban === mandate.iban ? 'alert' : 'earlierAlert';
  // The keys are put together from `alert`, so both variants need a title and a content in the
  // texts. This message and the event below also follow when the declaration was paid before.
  yield showSuccess({
    title: `screens.services.urssaf.tdaeMandateConfirmationRecap.${alert}.title`,
    message: `screens.services.urssaf.tdaeMandateConfirmationRecap.${alert}.content`,
  });
  yield put(trackEvent(EnumTdaeTrackedEvents.TDAE_DECLARATION_FUNNEL_PAID));
  return record;
});
