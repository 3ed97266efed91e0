import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';

/**
 * A saved beneficiary. While a new one is being added: what the user typed, then also the approval that the bank
 * waits for.
 */
export type Receiver = Partial<Beneficiary> & { actionId?: string };

/** The transfer that is being prepared; the amount is in euros. */
export type Transfer = { receiver: Receiver | null; amount?: number; label?: string; notes?: string };

export type TransferRequest = {
  senderAccountId: string;
  transfer: Transfer;
  /** This phone's name, given where transfers need an approval. */
  deviceName?: string;
  /** The approval that the customer gave for this transfer. */
  actionId?: string;
};
