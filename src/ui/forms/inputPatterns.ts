/** Names of persons: letters with the accents of French, and what joins the parts of a name. */
export const regexWithAcceptedCharacters =
  /^[A-Za-zÀÁÂÄàáâäÇçÉÊÈËèéêëÍÎÌÏìíîïÒÓÔÖòóôöÙÚÛÜùúûüÝŸýÿæœÆŒ\-'’ `]+$/;

export const regexForDateYear = /^(\d{4})$/;

/** The empty text passes: whether a field may be empty is another rule. */
export const regexOnlyNumbers = /^\d*$/;

/** In upper case. */
export const regexBic = /^[A-Z]{6}[A-Z\d]{2}([A-Z\d]{3})?$/;

/** What `FieldNumber` accepts, once its spaces and its unit are gone. */
export const regexTwoDecimalPositiveAmount = {
  regex: /^(\d+)([.,]?)(\d{0,2})\$?$/,
  groups: { integer: 1, separator: 2, decimal: 3 },
} as const;

/** Finds an amount that has a decimal separator, with all its decimals. */
export const regexTransferAmount = {
  regex: /([\d\s]+)[.,](\d*)/,
  groups: { integer: 1, decimal: 2 },
} as const;
