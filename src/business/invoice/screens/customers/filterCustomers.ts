import { distance } from 'fastest-levenshtein';
import type { Customer } from '@/business/invoice/customerTypes';

/**
 * Those of whose name a word begins like the query, or with a space in the query the whole name. One typing error
 * passes.
 */
export function filterCustomers(customers: Customer[], query: string): Customer[] {
  const wanted = query.toLocaleLowerCase();
  const beginsAlike = (text: string) =>
    distance(text.slice(0, query.length).toLocaleLowerCase(), wanted) <= 1;
  return customers.filter(
    ({ name }) => (query.includes(' ') && beginsAlike(name)) || name.split(' ').some(beginsAlike),
  );
}
