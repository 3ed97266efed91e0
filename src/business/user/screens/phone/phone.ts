import parsePhoneNumber, { type CountryCode } from 'libphonenumber-js/max';
import { phoneCountryCodesPicker } from '@/ui/forms/phoneCountryCodesPicker';

/** A number as somebody types it, and the region whose dialling code stands before it. */
export type Phone = { phoneNumber: string; countryCode: CountryCode };

export const NO_PHONE: Phone = { phoneNumber: '', countryCode: 'FR' };

/** Where numbers have other lengths than in France, which only the phone library knows. */
const OTHER_LENGTHS: CountryCode[] = ['KM', 'PM', 'WF', 'NC', 'PF'];

export const getMaxLength = (phoneNumber: string) => (phoneNumber.startsWith('0') ? 10 : 9);

export const isComplete = ({ phoneNumber, countryCode }: Phone) =>
  OTHER_LENGTHS.includes(countryCode) ? phoneNumber !== '' : phoneNumber.length === getMaxLength(phoneNumber);

/** "+33612345678", or nothing for what is no number of the chosen region. */
export function toInternational({ phoneNumber, countryCode }: Phone): string | undefined {
  const parsed = parsePhoneNumber(phoneNumber, countryCode);
  return parsed?.isValid() && parsed.country === countryCode ? parsed.number : undefined;
}

/** Back from the international form; nothing for a number whose dialling code can't be chosen here. */
export function fromInternational(text = ''): Phone | undefined {
  const { country = 'FR', nationalNumber } = parsePhoneNumber(text) ?? {};
  const isOffered = phoneCountryCodesPicker.some(({ value }) => value === country);
  return nationalNumber && isOffered ? { phoneNumber: nationalNumber, countryCode: country } : undefined;
}

/** "06 12 34 56 78", or "6 12 34 56 78" without the leading 0. */
export function groupDigits(phoneNumber: string): string {
  const [alone, pairs] = phoneNumber.startsWith('0')
    ? ['', phoneNumber]
    : [phoneNumber.slice(0, 1), phoneNumber.slice(1)];
  return [alone, ...(pairs.match(/..?/g) ?? [])].filter(Boolean).join(' ');
}
