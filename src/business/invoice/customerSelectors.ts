/*
 * Reads customers from the store. The two selectors that derive something are memoized, so an
 * unchanged list gives the same result object and causes no needless render.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import type { CustomersState } from '@/business/invoice/customerSlice';

export type State = { customers: CustomersState };

export const selectCustomers = (state: State) => state.customers.list;
export const selectHasLoadedCustomers = (state: State) => state.customers.hasLoaded;

/**
 * Undefined for an unknown or missing id.
 */
export const selectCustomerById = (state: State, { id }: { id?: string }) =>
  selectCustomers(state).find((customer) => customer.id === id);

/** The archived customers for that status, the others for any other and for none. */
export const selectCustomersByStatus = createSelector(
  [selectCustomers, (_state: State, { status }: { status?: EnumCustomerStatus | null }) => status],
  (customers, status) =>
    customers.filter(({ isArchived }) => !!isArchived === (status === EnumCustomerStatus.archived)),
);

export const selectCustomersCountByStatus = createSelector([selectCustomers], (customers) => {
  // A customer without the flag counts as active: of five with two archived, three are active.
  const archived = customers.filter(({ isArchived }) => isArchived).length;
  return { active: customers.length - archived, archived };
});
