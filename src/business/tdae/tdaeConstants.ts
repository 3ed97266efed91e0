import type { ValueOf } from '@/core/types/ValueOf';

/** Codes of the back end for which the user gets an explanation of their own. */
export const TdaeErrorTypes = {
  /** The customer has already ended our authorisation on the agency's site. */
  TDAE_MANDATE_ALREADY_CANCELLED: 'tdae_urssaf_mandate_not_found',
  TDAE_UNKNOWN_ACCOUNT: 'tdae_urssaf_unknown_account',
  /** We may no longer declare for the company, which the back end has noted as refused. */
  TDAE_UNKNOWN_MANDATE: 'tdae_urssaf_mandate_not_found_info_status_has_been_set_to_refused',
} as const;

/** Whether the company may let us declare in its name. */
export const TDAEEligibilityState = {
  /** The agency doesn't know the company yet. */
  Waiting: 'Waiting',
  Eligible: 'Eligible',
  /** Somebody else declares for it. */
  NotEligible: 'NotEligible',
} as const;
export type TDAEEligibilityState = ValueOf<typeof TDAEEligibilityState>;

export const TDAEPeriodicity = {
  Monthly: 'Monthly',
  Quarterly: 'Quarterly',
  Undefined: 'Undefined',
} as const;
export type TDAEPeriodicity = ValueOf<typeof TDAEPeriodicity>;

/** Whether the company let us declare in its name. */
export const TDAEStatus = { Accepted: 'Accepted', Refused: 'Refused', Undefined: 'Undefined' } as const;
export type TDAEStatus = ValueOf<typeof TDAEStatus>;

export const TDAEState = { InProgress: 'InProgress', Archived: 'Archived' } as const;
export type TDAEState = ValueOf<typeof TDAEState>;

export const TDAERecordStatus = {
  NotOpen: 'NotOpen',
  NotDeclared: 'NotDeclared',
  Declared: 'Declared',
  /** The debit is authorised: the agency takes it at the end date. */
  Paid: 'Paid',
} as const;
export type TDAERecordStatus = ValueOf<typeof TDAERecordStatus>;

export const EnumTdaeDeclarationTabs = { InProgress: 'InProgress', Archived: 'Archived' } as const;
export type EnumTdaeDeclarationTabs = ValueOf<typeof EnumTdaeDeclarationTabs>;

/** Where turnover was received; the names of a record's `turnover`. */
export const EnumTdaeAccountTypes = {
  ZELTO: 'zelto',
  /** Accounts that we don't know, and cash. */
  OTHERS: 'others',
  EXTERNAL: 'externalAccounts',
} as const;
export type EnumTdaeAccountTypes = ValueOf<typeof EnumTdaeAccountTypes>;

/** Kinds of turnover, in the order in which they are shown; their values name their texts. */
export const EnumTdaeTurnoverTypes = {
  SALE: 'turnoverSale',
  RENTAL: 'turnoverRental',
  SERVICES: 'turnoverServices',
  OTHER_SERVICES: 'turnoverOtherServices',
  CIPAV: 'turnoverCipav',
} as const;
export type EnumTdaeTurnoverTypes = ValueOf<typeof EnumTdaeTurnoverTypes>;

/** The back end looks for an account's credits of a period. */
export const EnumTdaeJobStatus = { PENDING: 'Pending', DONE: 'Done', ERROR: 'Error' } as const;
export type EnumTdaeJobStatus = ValueOf<typeof EnumTdaeJobStatus>;

export const TDAE_JOB_MAX_POLLS = 5;
export const TDAE_JOB_POLL_DELAY_MS = 4000;

/** Names of the funnel's pages in the analytics. */
export const TDAE_DECLARATION_FUNNEL_SCREENS = {
  UNCATEGORIZED_TRANSACTIONS: 'TDAE_DECLARATION_FUNNEL_UNCATEGORIZED_TRANSACTIONS',
  ZELTO_ESTIMATE: 'TDAE_DECLARATION_FUNNEL_ZELTO_ESTIMATE',
  AGGREGATED_ACCOUNT_ESTIMATE: 'TDAE_DECLARATION_FUNNEL_AGGREGATED_ACCOUNT_ESTIMATE',
  OTHER_ACCOUNT_ESTIMATE: 'TDAE_DECLARATION_FUNNEL_OTHER_ACCOUNT_ESTIMATE',
  SUMMARY: 'TDAE_DECLARATION_FUNNEL_SUMMARY',
} as const;

export const EnumTdaeTrackedEvents = {
  TDAE_DECLARATION_FUNNEL_DECLARED: 'TDAE_DECLARATION_FUNNEL_DECLARED',
  TDAE_DECLARATION_FUNNEL_PAID: 'TDAE_DECLARATION_FUNNEL_PAID',
  FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS: 'FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS',
} as const;
