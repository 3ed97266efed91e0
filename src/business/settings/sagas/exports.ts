/*
 * Both sagas ask an API for the address of a document, choose a file name and pass the two to
 * `exportFile`. They are exported only in their `withAlert` form, with one shared error text.
 */
import { call, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import type { exportSubscriptionInvoice } from '@/business/settings/settingsActions';
import { exportFile } from '@/core/files/exportFile';
import { dayjs } from '@/core/format/frenchDates';
import { withAlert } from '@/core/sagas/withAlert';
import { t } from '@/core/texts/I18n';

function* exportCertificate() {
  const account: BankAccount | undefined = yield select(selectInternalAccount);
  // Throwing sends a missing account down the same path as a failed request, to `withAlert`; a
  // plain return would end as if the export had worked.
  if (!account?.id) throw new Error('There is no account of which to certify the opening');
  const { file }: { file: string } = yield call(accountsApi.getOpeningCertificate, account.id);
  const fileName = t('screens.subscription.contractAndAttestation.fileName');
  yield call(exportFile, { apiUrl: file, fileName, withAuthorizationBearer: false });
}

function* exportInvoice({ payload }: ReturnType<typeof exportSubscriptionInvoice>) {
  const apiUrl: string = yield call(InvoiceApi.getDocumentHistoryUrl, payload);
  // The month counts from 1: year 2024 and month 3 give `2024-3`, read as March 2024, and the file
  // is named after the full month, an underscore and 2024.
  const fileName = dayjs(`${payload.year}-${payload.month}`).format('MMMM_YYYY');
  yield call(exportFile, { apiUrl, fileName, withAuthorizationBearer: false });
}

const FAILED = { text: 'errors.front.unknown_error' } as const;

export const sagaExportOpeningCertificate = withAlert(exportCertificate, FAILED);
export const sagaExportSubscriptionInvoice = withAlert(exportInvoice, FAILED);
