/** A creditor's permission to collect money from the own account. */
export type Mandate = {
  /** The unique reference that the creditor gave it. */
  mandateId: string;
  creditorName: string;
  /** The creditor's own SEPA identifier. */
  creditorId: string;
  /** An `EnumMandateStatus`, or one that the bank has added since. */
  status: string;
  /** Shown as it comes. */
  lastCollectionDate?: string;
};

export type MandatesByStatus = { awaiting: Mandate[]; active: Mandate[]; refused: Mandate[] };

export type MandatesState = { mandates: Mandate[]; isFetchingMandates: boolean };
