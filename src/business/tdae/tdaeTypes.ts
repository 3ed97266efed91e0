import type { TurnoverType } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import type {
  EnumTdaeJobStatus,
  EnumTdaeTurnoverTypes,
  TDAEEligibilityState,
  TDAEPeriodicity,
  TDAERecordStatus,
  TDAEState,
  TDAEStatus,
} from '@/business/tdae/tdaeConstants';

// All amounts are in euros.

/** The company's standing with the declaration service. */
export type TdaeCorporateInfo = {
  id: string;
  status: TDAEStatus;
  periodicity: TDAEPeriodicity;
  eligibility: TDAEEligibilityState;
};

/** Without and with tax. The application reads the first alone, and sends 0 as the second. */
export type TdaeTurnoverAmount = { ht: number; ttc: number };
export type TdaeTurnoverSet = Record<EnumTdaeTurnoverTypes, TdaeTurnoverAmount>;
/** The amounts without tax, as a form holds them. */
export type TdaeTurnoverValues = Record<EnumTdaeTurnoverTypes, number>;

/** The declaration of one period. It goes back to the server whole, unknown fields included. */
export type TdaeRecord = {
  sortKey: string;
  corporateId: string;
  periodicity: TDAEPeriodicity;
  /** 1 to 4, of a quarter. */
  trimester?: number;
  /** 1 to 12, of a month. */
  month?: number;
  year: number;
  /** "YYYY-MM-DD", the first day of the period. */
  startDate?: string;
  /** "YYYY-MM-DD", until when to declare and pay. */
  endDate?: string;
  state: TDAEState;
  status: TDAERecordStatus;
  /** The charges. 0 for a declared period means that there is nothing to pay. */
  totalAmount?: number;
  totalTurnover?: number;
  turnover: {
    zelto: TdaeTurnoverSet;
    others: TdaeTurnoverSet;
    externalAccounts?: ({ accountId: string } & TdaeTurnoverSet)[];
  };
};

/** A direct debit mandate by which the agency takes the charges from an account. `rum` is its reference. */
export type TdaeMandate = { accountOwnerName: string; bankName: string; iban: string; rum: string };

/** `date` is in ISO 8601, always noon in UTC. */
export type ChargeEstimateRequest = { date: string; turnoverDetail: TdaeTurnoverSet };

/** A credit of the declared period with what the customer says of it. */
export type UncategorizedTransaction = Omit<BankTransaction, 'accountId'> & {
  /** False for a credit that is no turnover; absent while nothing is said. */
  isTurnover?: boolean;
  turnoverType?: TurnoverType;
};

/** How far the back end is with an account's credits of the period. */
export type TdaeUncategorizedTransactionsJob = {
  status: EnumTdaeJobStatus;
  data: UncategorizedTransaction[];
  jobId: string;
};

/** What this phone knows of the amounts that are saved for an account. */
export type TdaeMemory = {
  amounts: TdaeTurnoverValues;
  /** Those that the customer left as they were estimated. */
  asEstimated: EnumTdaeTurnoverTypes[];
  /** The one that came last. Earlier versions of the application kept none. */
  estimate?: TdaeTurnoverSet;
};
/** By account id. */
export type TdaeMemories = Record<string, TdaeMemory | undefined>;

export type TdaeState = {
  /** Missing until it is known; null for a company that has never asked for the service. */
  corporateInfo?: TdaeCorporateInfo | null;
  /** In the server's order. */
  records: TdaeRecord[];
  /** Tells an empty list from one that nobody has been able to load. */
  recordsLoad: 'none' | 'running' | 'done';
  mandates: TdaeMandate[];
  /** By the period's `sortKey`: the account from which this phone last ordered the charges to be taken. */
  debitedIbans: Record<string, string | undefined>;
  /** By the period's `sortKey`. The phone keeps them, too. */
  memories: Record<string, TdaeMemories | undefined>;
  /** By account id: how often the customer has said something else of a credit. */
  answerCounts: Record<string, number | undefined>;
  // By account id, for the period that is being declared:
  turnoverEstimates: Record<string, TdaeTurnoverSet | undefined>;
  notCategorizedTransactions: Record<string, TdaeUncategorizedTransactionsJob | undefined>;
  /** The visit of the declaration's pages that these two belong to. */
  visit: string | null;
};

// These requests resolve with their error when they fail: look for the member that you expect.
/** Null when the agency has answered nothing. */
export type TdaeVerifyResult = Pick<TdaeCorporateInfo, 'eligibility'> | Error | null;
export type TdaeMandateResult = TdaeCorporateInfo | Error;
