import { useDispatch } from 'react-redux';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t, translateOr } from '@/core/texts/I18n';

const ERRORS = 'screens.bankTransaction.accountingEntry.uploadReceipt.errors';

export function useTransactionReceiptError() {
  const dispatch = useDispatch();
  return {
    /** Tells why a receipt was not taken: a code of the server's, or one of the application's own. */
    displayTransactionReceiptError(code: string) {
      const message = translateOr(`${ERRORS}.${code}`, `${ERRORS}.jenji_cannot_extract`);
      dispatch(setAlertMessage({ type: EnumTypeAlert.Error, title: t('common.errorHappened'), message }));
    },
  };
}
