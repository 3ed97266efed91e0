import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AuthenticatedUser, UserState } from '@/business/user/userTypes';

const initialState: UserState = {
  authenticatedUser: null,
  signInSuccess: false,
  hasAlreadyDisplayedSurvey: false,
};

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<AuthenticatedUser>) => ({
      ...state,
      authenticatedUser: payload,
    }),
  },
});

export const { setUser } = userSlice.actions;
export const userReducer = userSlice.reducer;
