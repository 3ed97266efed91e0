import parsePhoneNumber, { type CountryCode, getCountryCallingCode } from 'libphonenumber-js/max';
import { phoneCountryCodesPicker } from '@/ui/forms/phoneCountryCodesPicker';

/** A number as somebody types it, and the region whose dialling code stands before it. */
export type Phone = { phoneNumber: string; countryCode: CountryCode };

export const NO_PHONE: Phone = { phoneNumber: '', countryCode: 'FR' };

/** Where numbers have other lengths than in France, which only the phone library knows. */
const OTHER_LENGTHS: CountryCode[] = ['KM', 'PM', 'WF', 'NC', 'PF'];

/** Of "+262692123456". */
const INTERNATIONAL_LENGTH = 13;

function getMaxLength(phoneNumber: string): number {
  if (phoneNumber.startsWith('+')) return INTERNATIONAL_LENGTH;
  return phoneNumber.startsWith('0') ? 10 : 9;
}

export const isComplete = ({ phoneNumber, countryCode }: Phone) =>
  OTHER_LENGTHS.includes(countryCode) ? phoneNumber !== '' : phoneNumber.length === getMaxLength(phoneNumber);

/** "+33612345678", or nothing for what is no number with the chosen dialling code, which two regions may share. */
export function toInternational({ phoneNumber, countryCode }: Phone): string | undefined {
  const parsed = parsePhoneNumber(phoneNumber, countryCode);
  const hasChosenCode = parsed?.countryCallingCode === getCountryCallingCode(countryCode);
  return hasChosenCode && parsed.isValid() ? parsed.number : undefined;
}

/** Back from the international form; nothing for a number whose dialling code can't be chosen here. */
export function fromInternational(text = ''): Phone | undefined {
  const parsed = parsePhoneNumber(text);
  const offered = phoneCountryCodesPicker.find(({ label }) => label === `+${parsed?.countryCallingCode}`);
  return parsed && offered && { phoneNumber: parsed.nationalNumber, countryCode: offered.value };
}

/** "06 12 34 56 78", or "6 12 34 56 78" without the leading 0. */
export function groupDigits(phoneNumber: string): string {
  const [alone, pairs] = phoneNumber.startsWith('0')
    ? ['', phoneNumber]
    : [phoneNumber.slice(0, 1), phoneNumber.slice(1)];
  return [alone, ...(pairs.match(/..?/g) ?? [])].filter(Boolean).join(' ');
}

/** What stands in the field after this text was typed, pasted or filled in by the phone, which likes "+33". */
export function enterNumber(phone: Phone, text: string): Phone {
  const typed = text.replace(/[^\d+]/g, '');
  const known = parsePhoneNumber(typed)?.isValid() ? fromInternational(typed) : undefined;
  // Cut here and not by the input, which would cut a pasted number before its spaces are gone.
  return known ?? { ...phone, phoneNumber: typed.slice(0, getMaxLength(typed)) };
}
