import type { ScaActionStatus } from '@/business/sca/scaConstants';

/** Somebody to whom the customer's own account can send money. */
export type Beneficiary = {
  id: string;
  /** An empty text when the bank knows none, like `nameAccount`. */
  iban: string;
  bic?: string;
  /** The holder's name, shown everywhere. */
  nameAccount: string;
  bankName?: string;
  bankAddress?: string;
  bankZipCode?: string;
  bankCity?: string;
  bankCountry?: string;
  /** The own account for which this beneficiary is saved. */
  accountId: string;
};

export type NewBeneficiary = {
  nameAccount: string;
  iban: string;
  bic?: string;
  isUserAccount?: boolean;
  /** The approval that the customer gave for this beneficiary. */
  actionId?: string;
  /** This phone's name, given where new beneficiaries need an approval. */
  deviceName?: string;
};

/** What the bank answers while an operation waits for the customer's approval. */
export type AwaitingApproval = { scaAction: { id: string; status: ScaActionStatus } };

/** What the bank knows of a correct IBAN. */
export type IbanValidation = {
  bic: string;
  bank: string;
  address: string;
  zip: string;
  city: string;
  country: string;
};
