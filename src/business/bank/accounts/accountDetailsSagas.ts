/*
 * Ties exportAccountDetails to the saga that carries it out, as a root saga apart from
 * accountsSagas.
 */
import { exportAccountDetails } from '@/business/bank/accounts/accountsActions';
import { sagaExportAccountDetails } from '@/business/bank/accounts/sagas/sagaExportAccountDetails';
import { watch } from '@/core/sagas/watch';

export function* accountDetailsSagas() {
  yield watch(exportAccountDetails.type, sagaExportAccountDetails);
}
