import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type UpdateState = {
  /** The store offers a newer major version: nothing else may be reachable. */
  updateRequired: boolean;
  isCheckingUpdate: boolean;
  /** The newer version and its page in the store; absent when there is none. */
  update?: { latestVersion: string; storeUrl: string };
};

const initialState: UpdateState = { updateRequired: false, isCheckingUpdate: true };

const updateAvailableSlice = createSlice({
  name: 'updateAvailable',
  initialState,
  reducers: {
    setUpdateAvailable: (state, { payload }: PayloadAction<Partial<UpdateState>>) => ({
      ...state,
      ...payload,
    }),
  },
});

export const { setUpdateAvailable } = updateAvailableSlice.actions;
export const updateAvailableReducer = updateAvailableSlice.reducer;

type State = { updateAvailable: UpdateState };
export const selectUpdateRequired = (state: State) => state.updateAvailable.updateRequired;
export const selectIsCheckingUpdate = (state: State) => state.updateAvailable.isCheckingUpdate;
export const selectUpdate = (state: State) => state.updateAvailable.update;
