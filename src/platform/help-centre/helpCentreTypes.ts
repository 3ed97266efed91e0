/** The vendor's kit. It tells nothing back. */
export type HelpCentre = {
  /** Whom the support team sees behind whatever is opened next. */
  identifyUser: (name: string, email: string) => void;
  openZendeskArticle: (id: string) => void;
  openZendeskSection: (id: number) => void;
  /** The home of the help centre. */
  openZendeskFAQ: () => void;
};
