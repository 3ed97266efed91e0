import type {
  EnumAccountSource,
  EnumAccountStatuses,
  EnumAccountType,
  EnumCreateAccountSource,
  EnumReadyStatus,
} from '@/business/bank/accounts/accountsConstants';

/** The customer's own account, or one held at another bank. What else the back end sends is kept too. */
export type BankAccount = {
  id: string;
  source: EnumAccountSource;
  status?: EnumAccountStatuses | null;
  /** An empty text when the back end knows none, like `iban`. */
  name: string;
  iban: string;
  /** Euros. */
  balance?: number;
  createdAt: string;
  type?: EnumAccountType;
  /** The bank of an account held elsewhere. */
  providerId?: string;
  /** Accounts with the same one are synchronised together. */
  connectionId?: string;
  isUnderInvest?: boolean;
  blockedStatus?: { cardPayment?: boolean; outboundPayment?: boolean };
  firstTransactionDate?: string;
  /** Whether the terms of cheque deposits are accepted. */
  termsOfUse?: { zelto?: { isAccepted: boolean }; lemonway?: { isAccepted: boolean } };
  isCardPreordered?: boolean;
  /** The customer's main account. */
  featured?: boolean;
};

/** A limit on the transfers of the own account. Amounts in euros; `remaining` is what the period still allows. */
export type AccountLimit = {
  resourceId: string;
  parametersRule: { value: number; maximum: number; remaining: number };
};

export type NewAccount = { source: EnumCreateAccountSource; pinCode?: string };

export type ExchangeRateRequest = {
  accountId: string;
  /** YYYY-MM-DD. */
  transactionDate: string;
  /** Above zero, whichever way the money went. */
  originalAmount: number;
  originalCurrency: string;
};

/** What the connector of other banks answers through a link into the application. */
export type TavixWidgetResponse = {
  result: string;
  status?: string;
  connectionId: string;
  queueId?: string;
  channelDefinitionId?: string;
  accountId?: string;
};

export type AccountsState = {
  /** May also be the id of a card that is no account, or of an account that is gone. */
  activeAccountId: string | null;
  list: BankAccount[];
  isFetchingAccounts: boolean;
  /** Of the transactions, beneficiaries and cards that load after sign-in. */
  accountsStatus: EnumReadyStatus;
  accountLimits: AccountLimit[] | null;
  justUploadedComplementaryInfo: boolean;
  tavixWidgetResponse: TavixWidgetResponse | null;
};
