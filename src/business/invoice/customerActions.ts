import { createAction } from '@reduxjs/toolkit';
import type { CustomerChanges, NewCustomer } from '@/business/invoice/customerTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

// All of them reject when they fail, and the user has been told then.

export const loadCustomers = createAction('loadCustomers');
/** Resolves with the stored customer, as do the next two. */
export const addCustomer = createTrackedAction<NewCustomer>('INVOICING_ADD_CUSTOMER');
/** The new customer also becomes that of the document in the editor. */
export const addAndSelectCustomer = createTrackedAction<NewCustomer>(
  'INVOICING_ADD_AND_SELECT_CUSTOMER',
  addCustomer.type,
);
export const editCustomer = createTrackedAction<CustomerChanges>('editCustomer');
export const deleteCustomer = createTrackedAction<{ customerId: string }>('INVOICING_DELETE_CUSTOMER');
