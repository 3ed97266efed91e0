import type { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import type { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';

/** A ceiling in euros, or a switch. The bank gets it back whole, unknown fields included. */
export type CardLimit = {
  resourceId: string;
  cardId: string;
  parametersRule: {
    value?: number | boolean;
    maximum?: number;
    /** What can still be spent in this period. */
    remaining?: number;
  };
};

export type Card = {
  /** The same as `resourceId`. */
  id: string;
  resourceId: string;
  accountId: string;
  statusCode: enumCardStatusCode;
  /** Masked but for its last four digits. */
  visibleNumber: string;
  limits: CardLimit[];
};

/** What the customer has changed on a card while the bank hasn't answered yet: its status, or one of its limits. */
export type CardChange = { cardId: string; statusCode?: enumCardStatusCode; limit?: CardLimit };

export type CardsState = {
  currentCardId: string | null;
  /** As the bank last told or confirmed them. */
  list: Card[];
  /** Shown over the list, oldest first. */
  changes: CardChange[];
  cardsReady: EnumReadyStatus;
};
