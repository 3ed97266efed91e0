import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Customer } from '@/business/invoice/customerTypes';
import { mergeById } from '@/core/lists/mergeById';

export type CustomersState = {
  list: Customer[];
  /** Whether the server's list has come: until then an empty one says nothing. */
  hasLoaded: boolean;
};

const initialState: CustomersState = { list: [], hasLoaded: false };

const customerSlice = createSlice({
  name: 'customer',
  initialState,
  reducers: {
    /** Adds or replaces these customers, and drops none. */
    setCustomers(state, { payload }: PayloadAction<Customer[]>) {
      state.list = mergeById(payload, original(state)!.list);
    },
    /** The same with all that the server holds. */
    setAllCustomers(state, action: PayloadAction<Customer[]>) {
      customerSlice.caseReducers.setCustomers(state, action);
      state.hasLoaded = true;
    },
    removeCustomer(state, { payload }: PayloadAction<{ customerId: string }>) {
      state.list = state.list.filter(({ id }) => id !== payload.customerId);
    },
  },
});

export const { setCustomers, setAllCustomers, removeCustomer } = customerSlice.actions;
export const customerReducer = customerSlice.reducer;
