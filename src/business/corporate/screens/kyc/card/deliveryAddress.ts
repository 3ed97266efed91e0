/*
 * Prepares the delivery address for its two uses, the values a form starts with and the text to be
 * shown. Both functions compute their result from their arguments and leave the store alone.
 */
import type { Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { truncate } from '@/core/format/truncate';
import { joinWords } from '@/core/texts/joinWords';

/**
 * `Field` is derived from these keys, and `getInitialAddress` cuts each value to its limit.
 */
export const LONGEST = { firstName: 20, lastName: 20, line1: 35, line2: 35, zipCode: 5, city: 40 } as const;

type Field = keyof typeof LONGEST;
export type AddressForm = Record<Field, string> & { country: 'FRANCE' };

/** What the form begins with: field by field what was typed before, or else what the company's record knows. */
export function getInitialAddress(typed: DeliveryAddress | null, corporate: Corporate | null): AddressForm {
  const { firstName, lastName } = corporate?.requester ?? {};
  // The requester's names stand after the spread, so they replace any names in the company's
  // delivery address, even when they are undefined.
  const known = { ...corporate?.deliveryAddress, firstName, lastName };
  // `||` rather than `??` lets an emptied field fall back too: a typed `city` of '' gives way to
  // the known town.
  const begin = (field: Field) =>
    truncate(typed?.[field] || known[field] || '', LONGEST[field], { ellipsis: '' });
  return {
    firstName: begin('firstName'),
    lastName: begin('lastName'),
    line1: begin('line1'),
    line2: begin('line2'),
    zipCode: begin('zipCode'),
    city: begin('city'),
    country: 'FRANCE',
  };
}

/** As it stands on the envelope. */
export const formatDeliveryAddress = (address: DeliveryAddress): string =>
  [
    joinWords(address.firstName, address.lastName),
    address.line1,
    address.line2,
    joinWords(address.zipCode, address.city),
    address.country,
  ]
    .filter(Boolean)
    .join('\n');
