import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Customer } from '@/business/invoice/customerTypes';
import { mergeById } from '@/core/lists/mergeById';

export type CustomersState = { list: Customer[] };

const initialState: CustomersState = { list: [] };

const customerSlice = createSlice({
  name: 'customer',
  initialState,
  reducers: {
    /** Adds or replaces these customers, and drops none. */
    setCustomers(state, { payload }: PayloadAction<Customer[]>) {
      state.list = mergeById(payload, original(state)!.list);
    },
    removeCustomer(state, { payload }: PayloadAction<{ customerId: string }>) {
      state.list = state.list.filter(({ id }) => id !== payload.customerId);
    },
  },
});

export const { setCustomers, removeCustomer } = customerSlice.actions;
export const customerReducer = customerSlice.reducer;
