import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { mandatesApi } from '@/business/bank/mandates/mandatesApi';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { transfersApi } from '@/business/bank/transfers/transfersApi';

/** All calls on bank data, for the other domains. Each call stands beside the data that it serves. */
export const BankApi = {
  ...accountsApi,
  ...aggregationApi,
  ...transactionsApi,
  ...transfersApi,
  ...beneficiariesApi,
  ...cardsApi,
  ...mandatesApi,
};
