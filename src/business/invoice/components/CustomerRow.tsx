import { memo } from 'react';
import { describeAddress } from '@/business/invoice/components/describeAddress';
import type { Customer } from '@/business/invoice/customerTypes';
import { List } from '@/ui/list/List';

type CustomerRowProps = { customer: Customer; onPress: (customer: Customer) => void };

/** Drawn anew only for another customer: the lists are long, and change with every letter of a search. */
export const CustomerRow = memo(function CustomerRow({ customer, onPress }: CustomerRowProps) {
  return (
    <List.ItemEntity
      label={customer.name}
      desc={describeAddress(customer)}
      initial={customer.name.charAt(0)}
      onPress={() => onPress(customer)}
    />
  );
});
