import { refuse } from '../../refuse';

interface Country {
  name: string;
  /** Of its IBANs. */
  length: number;
  /** Where our invented bank sits; missing where no bank takes SEPA transfers. */
  city?: string;
}

const COUNTRIES: Record<string, Country> = {
  FR: { name: 'France', length: 27, city: 'Béziers' },
  MC: { name: 'Monaco', length: 27, city: 'Monaco' },
  DE: { name: 'Allemagne', length: 22, city: 'Lübeck' },
  BE: { name: 'Belgique', length: 16, city: 'Liège' },
  ES: { name: 'Espagne', length: 24, city: 'Séville' },
  IT: { name: 'Italie', length: 27, city: 'Turin' },
  LU: { name: 'Luxembourg', length: 20, city: 'Luxembourg' },
  TN: { name: 'Tunisie', length: 24 },
  BR: { name: 'Brésil', length: 29 },
};

/** The remainder by 97, each letter counting as a number from 10 to 35. */
const remainder = (text: string): bigint =>
  BigInt(text.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55))) % 97n;

/** Checks the key at the end of a French account number, for which letters count from 1 to 9 over and over. */
function hasRightKey(details: string): boolean {
  const digits = details.replace(
    /[A-Z]/g,
    (letter) => '12345678912345678923456789'[letter.charCodeAt(0) - 65],
  );
  const [bank, branch, account, key] = digits
    .match(/^(.{5})(.{5})(.{11})(.{2})$/)!
    .slice(1)
    .map(BigInt);
  return (89n * bank + 15n * branch + 3n * account + key) % 97n === 0n;
}

/** What is known of the bank that holds the account, or a refusal that says what is wrong with the IBAN. */
export function checkIban(typed: string) {
  const iban = typed.toUpperCase();
  if (!/^[A-Z0-9]+$/.test(iban)) refuse(400, 'iban_contains_illegal_characters');
  const code = iban.slice(0, 2);
  const { name, length, city } = COUNTRIES[code] ?? refuse(400, 'country_do_not_support_iban_standart');
  if (iban.length !== length) refuse(400, 'iban_length_not_correct');
  const structure = code === 'FR' ? /^FR\d{12}[A-Z0-9]{11}\d\d$/ : /^[A-Z]{2}\d\d/;
  if (!structure.test(iban)) refuse(400, 'iban_structure_not_correct');
  const details = iban.slice(4);
  if (remainder(details + iban.slice(0, 4)) !== 1n) refuse(400, 'iban_digit_not_correct');
  if (code === 'FR' && !hasRightKey(details)) refuse(400, 'account_number_digit_not_correct');
  if (!city) refuse(400, 'unsupported_sepa');
  return {
    bic: `QVTS${code}PPXXX`,
    bank: 'Banque des Quatre Vents',
    address: '12 rue de l’Église',
    zip: '34500',
    city,
    country: name,
  };
}
