/*
 * Translates between the bank's nested records and the flat `Beneficiary` used by the rest of the
 * program. Reading, creating, renaming and deleting share the address of an account, and creating
 * goes to the second version of the service. Records that come back pass through
 * `mapFromApiValue`, while a pending approval and an IBAN check are returned as they are.
 */
import type {
  AwaitingApproval,
  Beneficiary,
  IbanValidation,
  NewBeneficiary,
} from '@/business/bank/beneficiaries/beneficiariesTypes';
import { logErrorMessage } from '@/core/errors/logging';
import { ApiClient } from '@/core/requests/ApiClient';
import { deleteRecord } from '@/core/requests/deleteRecord';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

type BankApiBeneficiary = {
  id: string;
  creditor?: { lastName?: string };
  creditorAccount?: {
    iban?: string;
    bank?: string;
    address?: string;
    zipCode?: string;
    city?: string;
    country?: string;
  };
  creditorAgent?: { bicFi?: string };
};

type BeneficiaryOfAccount = { accountId: string; beneficiaryId: string };

/**
 * The account's id is added from the request, since the record is not declared to carry it. A
 * missing IBAN or name becomes an empty string, while the other absent details stay undefined.
 */
const mapFromApiValue = (
  accountId: string,
  { id, creditor, creditorAccount, creditorAgent }: BankApiBeneficiary,
): Beneficiary => ({
  id,
  iban: creditorAccount?.iban || '',
  bic: creditorAgent?.bicFi,
  nameAccount: creditor?.lastName || '',
  bankName: creditorAccount?.bank,
  bankAddress: creditorAccount?.address,
  bankZipCode: creditorAccount?.zipCode,
  bankCity: creditorAccount?.city,
  bankCountry: creditorAccount?.country,
  accountId,
});

/**
 * Logs and throws the same error again, so the caller still sees the failure. The return type
 * `never` keeps `.catch(report)` from adding another type to the awaited result.
 */
function report(error: unknown): never {
  logErrorMessage(error);
  throw error;
}

const addressOf = ({ accountId, beneficiaryId }: BeneficiaryOfAccount) =>
  getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/beneficiaries/${beneficiaryId}`;

export const beneficiariesApi = {
  async getBeneficiaries(accountId: string): Promise<Beneficiary[]> {
    const { data } = await ApiClient.get(
      getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/beneficiaries`,
    );
    // The outer `data` is the body of the response and the inner one the list within it.
    return data.data.map((record: BankApiBeneficiary) => mapFromApiValue(accountId, record));
  },

  async postBeneficiaryV2(
    accountId: string,
    { nameAccount, iban, bic, isUserAccount = false, actionId, deviceName }: NewBeneficiary,
  ): Promise<Beneficiary | AwaitingApproval> {
    const { data } = await ApiClient.post(
      getApiServiceUrl(ServiceName.BANK_V2) + path`/accounts/${accountId}/beneficiaries`,
      {
        deviceName,
        actionId,
        creditorAgent: { bicFi: bic },
        creditor: { lastName: nameAccount, isMyAccount: isUserAccount },
        creditorAccount: { iban },
      },
    );
    // An answer with `scaAction` is passed on whole, as there is no record to map yet. Callers
    // tell the two results apart by that field.
    return data.scaAction ? data : mapFromApiValue(accountId, data.result);
  },

  async getIbanValidation(iban: string): Promise<IbanValidation> {
    const { data } = await ApiClient.get(
      getApiServiceUrl(ServiceName.BANK) + path`/accounts/rib/validate/${iban}`,
    );
    return data;
  },

  /** Gives null when the bank has done it without a word. */
  async patchBeneficiary({
    nameAccount,
    ...beneficiary
  }: BeneficiaryOfAccount & { nameAccount: string }): Promise<Beneficiary | null> {
    // Only the name travels in the body; the rest of the argument holds the two ids that make up
    // the address.
    const body = { creditor: { lastName: nameAccount } };
    const { data } = await ApiClient.patch(addressOf(beneficiary), body).catch(report);
    // The check comes first because mapping null would throw when the record is taken apart.
    return data && mapFromApiValue(beneficiary.accountId, data);
  },

  async deleteBeneficiary(beneficiary: BeneficiaryOfAccount): Promise<void> {
    await deleteRecord(addressOf(beneficiary)).catch(report);
  },
};
