/*
 * Starts the sagas of all business areas side by side under one root, which the store runs once it
 * is set up. The root itself handles no action; it goes on for as long as one of its forks does.
 */
import { fork } from 'redux-saga/effects';
import { accountDetailsSagas } from '@/business/bank/accounts/accountDetailsSagas';
import { accountsSagas } from '@/business/bank/accounts/accountsSagas';
import { aggregationSagas } from '@/business/bank/accounts/aggregationSagas';
import { beneficiariesSagas } from '@/business/bank/beneficiaries/beneficiariesSagas';
import { cardsSagas } from '@/business/bank/cards/cardsSagas';
import { mandatesSagas } from '@/business/bank/mandates/mandatesSagas';
import { exportTransactionsSaga } from '@/business/bank/transactions/exportTransactionsSaga';
import { transactionsSagas } from '@/business/bank/transactions/transactionsSagas';
import { transferRequestSaga } from '@/business/bank/transfers/transferRequestSaga';
import { billingSagas } from '@/business/corporate/billingSagas';
import { corporateSagas } from '@/business/corporate/corporateSagas';
import { customersSagas } from '@/business/invoice/customersSagas';
import { documentsSagas } from '@/business/invoice/documentsSagas';
import { inAppNotificationSagas } from '@/business/notifications/inAppNotificationSagas';
import { scaSaga } from '@/business/sca/scaSaga';
import { settingsSagas } from '@/business/settings/settingsSagas';
import { servicesSaga } from '@/business/tdae/tdaeSagas';
import { resetPasswordSagas } from '@/business/user/resetPasswordSagas';
import { userSagas } from '@/business/user/userSagas';

/**
 * A saga that is not in this list, nor started by one that is, never runs.
 */
const WATCHERS = [
  userSagas,
  resetPasswordSagas,
  accountsSagas,
  transactionsSagas,
  cardsSagas,
  beneficiariesSagas,
  transferRequestSaga,
  aggregationSagas,
  corporateSagas,
  billingSagas,
  documentsSagas,
  customersSagas,
  inAppNotificationSagas,
  accountDetailsSagas,
  mandatesSagas,
  servicesSaga,
  exportTransactionsSaga,
  scaSaga,
  settingsSagas,
];

export function* rootSaga() {
  // `fork` does not wait for the watcher to end, so the loop reaches the whole list; `call` would
  // stop at the first one that listens forever. Forks stay attached to the root: an error that a
  // watcher lets through ends the root and cancels the others.
  for (const watcher of WATCHERS) yield fork(watcher);
}
