/*
 * Posts a transfer to the bank and returns its reply, after refusing one that lacks an account, a
 * saved receiver or an amount above zero. Errors from the request are logged and passed on to the
 * caller.
 */
import type { AwaitingApproval } from '@/business/bank/beneficiaries/beneficiariesTypes';
import type { TransferRequest } from '@/business/bank/transfers/transfersTypes';
import { logErrorMessage } from '@/core/errors/logging';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { t } from '@/core/texts/I18n';

export const transfersApi = {
  async postTransferRequest({
    senderAccountId,
    transfer: { receiver, amount, label },
    deviceName,
    actionId,
  }: TransferRequest): Promise<Partial<AwaitingApproval>> {
    // An amount that is no number fails the comparison too.
    if (!senderAccountId || !receiver?.id || !(amount && amount > 0)) {
      // Thrown before the `try`, so incomplete data is not logged here and no request goes out.
      throw new Error('transfer data incomplete for transfer request');
    }
    const address = path`/accounts/${senderAccountId}/beneficiaries/${receiver.id}/payment-requests`;
    try {
      const { data } = await ApiClient.post(getApiServiceUrl(ServiceName.BANK) + address, {
        deviceName,
        actionId,
        paymentTypeInformation: { serviceLevel: 'SEPA', localInstrument: 'INST', categoryPurpose: 'DVPM' },
        creditTransferTransaction: {
          requestedExecutionDate: new Date().toISOString(),
          instructedAmount: { currency: 'EUR', amount: String(amount) },
          transactionInformation: label || t('screens.transfer.summary.no_label'),
        },
      });
      // Empty when the transfer needs no approval; otherwise it holds `scaAction`.
      return data;
    } catch (error) {
      logErrorMessage(error);
      // Rethrown because the caller has to tell a refusal from an answer that was lost.
      throw error;
    }
  },
};
