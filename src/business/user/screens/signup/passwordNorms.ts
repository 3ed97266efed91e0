/** In the order in which they are shown. */
export const EnumNorms = {
  length: 'length',
  number: 'number',
  upperCase: 'upperCase',
  lowerCase: 'lowerCase',
  specialCharacter: 'specialCharacter',
} as const;

export type Norm = keyof typeof EnumNorms;

/** As they stand in a character class: all signs of ASCII, and some more. */
const SPECIAL = '!-/:-@[-`{-~€£°§¿¡•¶®©™¥Δ√✓÷×';

const NORMS: Record<Norm, RegExp> = {
  length: new RegExp(`^[A-Za-z0-9${SPECIAL}]{7,}$`),
  number: /[0-9]/,
  upperCase: /[A-Z]/,
  lowerCase: /[a-z]/,
  specialCharacter: new RegExp(`[${SPECIAL}]`),
};

/** What an account's password must be. Unlike the norm on its length, this lets letters with accents count. */
export const PASSWORD_PATTERN = new RegExp(`^(?=.*[0-9])(?=.*[A-Z])(?=.*[a-z])(?=.*[${SPECIAL}]).{7,}$`);

export const checkNormsPassword = (password: string, norm: Norm) => password.match(NORMS[norm]);

export const getErrorNormsPassword = (password: string): Norm[] =>
  Object.values(EnumNorms).filter((norm) => !checkNormsPassword(password, norm));
