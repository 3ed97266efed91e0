import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type Offset = { x: number; y: number };

/** How far the page scrolled last has moved: the tab headers show it. */
const scrollSlice = createSlice({
  name: 'scroll',
  initialState: { contentOffset: { x: 0, y: 0 } },
  reducers: {
    setOffset: (_state, { payload }: PayloadAction<Offset>) => ({ contentOffset: payload }),
  },
});

export const { setOffset } = scrollSlice.actions;
export const scrollReducer = scrollSlice.reducer;
export const selectScrollOffset = (state: { scroll: { contentOffset: Offset } }) => state.scroll;
