export const EnumTdaeTrackedEvents = {
  TDAE_DECLARATION_FUNNEL_DECLARED: 'TDAE_DECLARATION_FUNNEL_DECLARED',
  TDAE_DECLARATION_FUNNEL_PAID: 'TDAE_DECLARATION_FUNNEL_PAID',
  FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS: 'FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS',
} as const;

/** Whether the company let us declare in its name. */
export const TDAEStatus = { Accepted: 'Accepted', Refused: 'Refused', Undefined: 'Undefined' } as const;
export type TDAEStatus = keyof typeof TDAEStatus;
