import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type OrdersState = {
  /** How many orders have ended, by what they change. */
  ended: { [subject: string]: number };
  /** Orders without an answer, and how to find out whether the bank has carried them out. */
  unclear: { [name: string]: () => unknown };
};

const initialState: OrdersState = { ended: {}, unclear: {} };

/** What `giveOrder` has to remember. It ends with the user, as all slices do. */
const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    endOrder({ ended }, { payload: name }: PayloadAction<string>) {
      const [subject] = name.split('/');
      ended[subject] = (ended[subject] ?? 0) + 1;
    },
    /** The first look counts: it knows what was there before the order. */
    noteUnclearOrder({ unclear }, { payload }: PayloadAction<{ name: string; find: () => unknown }>) {
      unclear[payload.name] ??= payload.find;
    },
    forgetUnclearOrder({ unclear }, { payload: name }: PayloadAction<string>) {
      delete unclear[name];
    },
  },
});

export const { endOrder, noteUnclearOrder, forgetUnclearOrder } = ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;

type State = { orders: OrdersState };
export const selectEndedOrders = ({ orders }: State, subject: string) => orders.ended[subject] ?? 0;
export const selectUnclearOrder = ({ orders }: State, name: string) => orders.unclear[name];
