/*
 * Holds the requests on accounts and turns the replies into the shape that the store keeps.
 * Wherever a whole account comes back, it passes through mapFromApiValue, so the rest of the
 * application can rely on a numeric or missing balance and on texts for name and IBAN. Nothing is
 * stored or caught here: failures reach the caller, which is normally a saga.
 */
import type {
  AccountLimit,
  BankAccount,
  ExchangeRateRequest,
  NewAccount,
} from '@/business/bank/accounts/accountsTypes';
import { exportFile } from '@/core/files/exportFile';
import { ApiClient } from '@/core/requests/ApiClient';
import { deleteRecord } from '@/core/requests/deleteRecord';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

/** As the back end sends it: the balance is a decimal text, name and IBAN may be missing. */
type BankApiAccount = Omit<BankAccount, 'balance' | 'name' | 'iban'> & {
  balance?: string | number | null;
  name?: string | null;
  iban?: string | null;
};

const addressOf = (accountId: string) => getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}`;

/**
 * The text '8420.55' becomes the number 8420.55, while null or an empty text leaves the balance
 * undefined. All other fields pass through untouched, even those that the type doesn't name.
 */
export const mapFromApiValue = ({ balance, name, iban, ...account }: BankApiAccount): BankAccount => ({
  ...account,
  balance: balance ? Number.parseFloat(String(balance)) : undefined,
  name: name || '',
  iban: iban || '',
});

export const accountsApi = {
  async getAccounts(): Promise<BankAccount[]> {
    const { data } = await ApiClient.get(`${getApiServiceUrl(ServiceName.BANK)}/accounts`);
    // The first `data` is the body of the reply, the second the list inside it. A single account
    // comes without that inner wrapping.
    return data.data.map(mapFromApiValue);
  },

  async getAccount(accountId: string): Promise<BankAccount> {
    return mapFromApiValue((await ApiClient.get(addressOf(accountId))).data);
  },

  async getAccountLimits(accountId: string): Promise<AccountLimit[]> {
    return (await ApiClient.get(`${addressOf(accountId)}/limits`)).data.data;
  },

  async deleteAccount({ accountId }: { accountId: string }): Promise<void> {
    await deleteRecord(addressOf(accountId));
  },

  async patchAccount({ pinCode, ...account }: BankAccount & { pinCode?: string }): Promise<BankAccount> {
    const { data } = await ApiClient.patch(addressOf(account.id), { ...account, pinCode });
    // The bank may answer without a body; then the account that was sent counts as the stored one.
    // `pinCode` was split off in the parameters, so it goes out with the request but is never part
    // of this result.
    return data ? mapFromApiValue(data) : account;
  },

  async postAccount(account: NewAccount): Promise<BankAccount> {
    return mapFromApiValue(
      (await ApiClient.post(`${getApiServiceUrl(ServiceName.BANK)}/accounts`, account)).data,
    );
  },

  /** `file` is the address of the certificate, open without a token. */
  async getOpeningCertificate(accountId: string): Promise<{ file: string }> {
    return (await ApiClient.get(`${addressOf(accountId)}/documents/opening-certificate`)).data;
  },

  async getTransactionsExchangeRates({
    accountId,
    transactionDate,
    originalAmount,
    originalCurrency,
  }: ExchangeRateRequest): Promise<{ issuerConversionRate: number }> {
    const params = { transactionDate, originalAmount, originalCurrency };
    return (await ApiClient.get(`${addressOf(accountId)}/transactions/exchangeRates`, { params })).data;
  },

  /** Downloads the account's IBAN document and opens it. */
  exportAccountDetails: ({ accountId }: { accountId: string }): Promise<void> =>
    exportFile({ apiUrl: `${addressOf(accountId)}/rib`, fileName: 'rib' }),
};
