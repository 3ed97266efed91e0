/** Of a number of days. With more digits no calendar knows the day at their end. */
export const MAX_DAYS_LENGTH = 5;

/** The one reading of days that are typed, in a document as in the settings: digits alone are a number of days. */
export const readDays = (text: string): number =>
  /^\d+$/.test(text) && text.length <= MAX_DAYS_LENGTH ? Number(text) : Number.NaN;
