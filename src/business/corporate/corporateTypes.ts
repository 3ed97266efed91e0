/** One period during which the company held an offer. */
export type Subscription = { offerId: string; startedAt: string };

/** The customer's company. */
export type Corporate = {
  id: string;
  createdAt?: string;
  isMicroEntreprise?: boolean;
  isPhysicalPerson?: boolean;
  legalFormCode?: string;
  activityCode?: string;
  statuses?: unknown;
  globalStatusValidatedAt?: string;
  subscriptions?: Subscription[];
  featureFlipping?: { features?: string[] };
};

export type CorporateState = { corporate: Corporate | null; globalStatus: string | null };
