/** The vendor's kit. It tells nothing back. */
export type HelpCentre = {
  /** Whom the support team sees behind whatever is opened next. */
  identifyUser: (name: string, email: string) => void;
  openZendeskArticle: (id: string) => void;
  /** A list of articles; Android takes its number as a text. */
  openZendeskSection: (id: number | string) => void;
  /** The home of the help centre. */
  openZendeskFAQ: () => void;
  /** The conversation with the support team. */
  openZendeskSupport: () => void;
};
