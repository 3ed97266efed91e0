export const enumCardStatusCode = {
  /** Issued, and not yet activated by its holder. */
  PREACTIVED: 'PRE',
  /** Locked by its holder, who can unlock it. */
  BLOCKED: 'BLO',
  LOST: 'LOS',
  ACTIVE: 'ACT',
  /** For good, as after a theft. */
  CANCELLED: 'CAN',
} as const;
export type enumCardStatusCode = (typeof enumCardStatusCode)[keyof typeof enumCardStatusCode];

/** The first card in this order is the one that the screens show. */
export enum EnumCardStatusPriority {
  ACT = 1,
  BLO,
  PRE,
  CAN,
  LOS,
}

/** Of the limits that screens look up, the first four are switches. */
export const LIMIT_NAMES = {
  contactLess: 'contactLess',
  international: 'international',
  online: 'online',
  atm: 'atm',
  limitATM: 'limitATM',
  limitGlobal: 'limitGlobal',
  limitOnline: 'limitOnline',
} as const;

export const TEMPLATES = { DEFAULT: 'BNK60263' } as const;

/** Under which `resourceId` the cards of a template hold each limit. */
export const TEMPLATE_DICTS = { [TEMPLATES.DEFAULT]: LIMIT_NAMES } as const;
