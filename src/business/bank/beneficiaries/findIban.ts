import { isValidIBAN } from 'ibantools';

/** The codes with which an IBAN may begin, by its length. */
const COUNTRIES_BY_LENGTH: Record<number, string> = {
  15: 'NO',
  16: 'BE',
  18: 'DK FI FO GL NL SD',
  19: 'MK SI',
  20: 'AT BA EE KZ LT LU MN XK',
  21: 'CH HR LI LV',
  22: 'BG BH CR DE GB GE IE ME RS VA',
  23: 'AE GI IL IQ TL',
  24: 'AD CZ ES MD PK RO SA SE SK TN VG',
  25: 'AO CV GW LY MZ PT ST',
  26: 'DZ IR IS TR',
  27: 'BI CF CG CM DJ FR GA GQ GR IT KM MC MG MR SM TD',
  28: 'AL AZ BF BJ BY CI CY DO GT HN HU LB MA ML NE PL SN SV TG',
  29: 'BR EG PS QA UA',
  30: 'JO KW MU',
  31: 'MT SC',
  32: 'LC NI',
  33: 'RU',
};

const IBAN_LENGTH_BY_COUNTRY = new Map(
  Object.entries(COUNTRIES_BY_LENGTH).flatMap(([length, codes]) =>
    codes.split(' ').map((code) => [code, Number(length)]),
  ),
);

/** The first valid IBAN in what a camera has read. Small letters make none: too much of a page would look like one. */
export function findIban(text: string): string | null {
  const read = text.replace(/[\n ]/g, '');
  // Each position counts: behind "RIB", the "BF" of "RIBFR76" must not hide the "FR".
  for (let start = 0; start < read.length - 1; start++) {
    const length = IBAN_LENGTH_BY_COUNTRY.get(read.slice(start, start + 2));
    const candidate = length && read.slice(start, start + length);
    if (candidate && isValidIBAN(candidate)) return candidate;
  }
  return null;
}
