export const EnumScanIbanTrackedEvents = {
  SCAN_IBAN_VALIDATED: 'SCAN_IBAN_VALIDATED',
  SCAN_IBAN_REFUSED: 'SCAN_IBAN_REFUSED',
} as const;

/** Why the bank refuses an IBAN; each completes the key of the text that says so. */
export const IbanValidationError = {
  ACCOUNT_NUMBER_DIGIT_NOT_CORRECT: 'account_number_digit_not_correct',
  IBAN_DIGIT_NOT_CORRECT: 'iban_digit_not_correct',
  IBAN_LENGTH_NOT_CORRECT: 'iban_length_not_correct',
  IBAN_STRUCTURE_NOT_CORRECT: 'iban_structure_not_correct',
  IBAN_CONTAINS_ILLEGAL_CHARACTERS: 'iban_contains_illegal_characters',
  COUNTRY_DO_NOT_SUPPORT_IBAN_STANDART: 'country_do_not_support_iban_standart',
  UNSUPPORTED_SEPA: 'unsupported_sepa',
} as const;
export type IbanValidationError = (typeof IbanValidationError)[keyof typeof IbanValidationError];

const LETTER = /[a-z]/i;
const LETTER_OR_DIGIT = /[a-z\d]/i;
const GROUP = Array<RegExp>(4).fill(LETTER_OR_DIGIT);

/** The longest IBAN has 34 characters: eight groups of four and one of two. */
export const IBAN_MASK: (string | RegExp)[] = [
  LETTER,
  LETTER,
  LETTER_OR_DIGIT,
  LETTER_OR_DIGIT,
  ...Array(7)
    .fill([' ', ...GROUP])
    .flat(),
  ' ',
  LETTER_OR_DIGIT,
  LETTER_OR_DIGIT,
];

export const BIC_MASK: RegExp[] = Array(16).fill(LETTER_OR_DIGIT);
