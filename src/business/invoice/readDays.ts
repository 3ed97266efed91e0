/** The one reading of days that are typed, in a document as in the settings: digits alone are a number of days. */
export const readDays = (text: string): number => (/^\d+$/.test(text) ? Number(text) : Number.NaN);
