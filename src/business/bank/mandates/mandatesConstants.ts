export const EnumMandateStatus = {
  AWAITING: 'waiting_for_user_validation',
  ENABLED: 'enabled',
  /** Suspended or refused by the customer, who can change his mind. */
  DISABLED: 'disabled',
  CLOSED: 'closed',
  /** To be settled with the support. */
  OTHER: 'other',
} as const;
export type EnumMandateStatus = (typeof EnumMandateStatus)[keyof typeof EnumMandateStatus];
