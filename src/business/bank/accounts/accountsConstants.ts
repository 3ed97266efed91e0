export const EnumAccountSource = { internal: 'internal', external: 'external' } as const;
export type EnumAccountSource = (typeof EnumAccountSource)[keyof typeof EnumAccountSource];

/**
 * The state of an account or of its synchronisation. The application itself sets ZELTO_ERROR (the account can't be
 * fetched) and REQUEST_TIMED_OUT (its transactions take too long).
 */
export const EnumAccountStatuses = {
  DISCONNECTED: 'DISCONNECTED',
  ACT: 'ACT',
  NEVER: 'NEVER',
  RUNNING: 'RUNNING',
  PARTIAL_SUCCESS: 'PARTIAL_SUCCESS',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  AUTH_FAILED: 'AUTH_FAILED',
  TOO_MANY_ATTEMPTS: 'TOO_MANY_ATTEMPTS',
  SERVICE_UNAVAILABLE: 'SERVICE_UNAVAILABLE',
  PASSWORD_CHANGE_REQUIRED: 'PASSWORD_CHANGE_REQUIRED',
  USER_ACTION_REQUIRED: 'USER_ACTION_REQUIRED',
  CHALLENGE_REQUIRED: 'CHALLENGE_REQUIRED',
  CHALLENGE_TIMED_OUT: 'CHALLENGE_TIMED_OUT',
  CHALLENGE_FAILED: 'CHALLENGE_FAILED',
  CHALLENGE_CANCELLED: 'CHALLENGE_CANCELLED',
  TOKEN_EXPIRED: 'TOKEN_EXPIRED',
  CLOSED: 'CLOSED',
  EMPTY: 'EMPTY',
  ZELTO_ERROR: 'ZELTO_ERROR',
  REQUEST_TIMED_OUT: 'REQUEST_TIMED_OUT',
  NEW_CHANNEL_AVAILABLE: 'NEW_CHANNEL_AVAILABLE',
} as const;
export type EnumAccountStatuses = keyof typeof EnumAccountStatuses;

export const EnumAccountType = { Professional: 'professional', Individual: 'individual' } as const;
export type EnumAccountType = (typeof EnumAccountType)[keyof typeof EnumAccountType];

/** What a new account is: `bankable` is the customer's own. */
export const EnumCreateAccountSource = { tavix: 'tavix', bankable: 'bankable' } as const;
export type EnumCreateAccountSource = (typeof EnumCreateAccountSource)[keyof typeof EnumCreateAccountSource];

/** The look of a card of the bank tab: the own account, another bank's, the invitation to add one. */
export const EnumSliderItemVariant = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
} as const;
export type EnumSliderItemVariant = (typeof EnumSliderItemVariant)[keyof typeof EnumSliderItemVariant];

export const EnumAccountLimitId = {
  DAILY: 'SEPA Rivlet outbound transfer daily',
  MONTHLY: 'SEPA Rivlet outbound transfer monthly',
} as const;

/** The same limits under the names that transfers use. */
export const AccountLimitsRessourceId = {
  DAILY_LIMIT: EnumAccountLimitId.DAILY,
  MONTHLY_LIMIT: EnumAccountLimitId.MONTHLY,
} as const;

/** How far the data is that loads after sign-in. */
export const EnumReadyStatus = { LOADING: 'LOADING', READY: 'READY', ERROR: 'ERROR' } as const;
export type EnumReadyStatus = keyof typeof EnumReadyStatus;

// Cards of the bank tab that are no account can be the active one too, under these ids.
export const NO_ZELTO_ACCOUNT_ID = 'noZeltoAccount';
export const ADD_AGGREGATED_ACCOUNT_ID = 'addAggregatedAccount';
export const isNoAccount = (id: string) => id === NO_ZELTO_ACCOUNT_ID || id === ADD_AGGREGATED_ACCOUNT_ID;
