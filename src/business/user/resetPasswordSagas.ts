/*
 * Ties the initResetPassword action to the saga that handles it, by way of watch.
 */
import { sagaInitResetPassword } from '@/business/user/sagas/sagaInitResetPassword';
import { initResetPassword } from '@/business/user/userActions';
import { watch } from '@/core/sagas/watch';

export function* resetPasswordSagas() {
  yield watch(initResetPassword.type, sagaInitResetPassword);
}
