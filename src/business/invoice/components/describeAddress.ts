import type { Customer } from '@/business/invoice/customerTypes';

/** On one line. A customer may have no address at all. */
export function describeAddress({ address }: Customer): string {
  return address
    ? [address.street, address.zipCode, address.city, address.country].filter(Boolean).join(' ')
    : '';
}
