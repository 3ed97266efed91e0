/** The official code of each legal form that the application names. */
export const LEGAL_FORM_CODES = {
  EI_EIRL: '1000',
  EURL_SARL: '5499',
  SASU_SAS: '5710',
  SCI: '6540',
  SCEI_RCS: '3120',
  EARL: '6598',
} as const;

type NamedLegalForm = keyof typeof LEGAL_FORM_CODES;

const NAMED_LEGAL_FORMS = Object.keys(LEGAL_FORM_CODES) as NamedLegalForm[];

/** The kind of legal form, which completes the key of its label: `onboardingCorporate.legalFormLabel.SCI`. */
export function getLegalFormLabel(legalFormCode?: string): NamedLegalForm | 'OTHER' {
  return NAMED_LEGAL_FORMS.find((form) => LEGAL_FORM_CODES[form] === legalFormCode) ?? 'OTHER';
}
