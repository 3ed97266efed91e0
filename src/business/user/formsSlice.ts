import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FormsState } from '@/business/user/userTypes';

const initialState: FormsState = { signInForm: { email: '', password: '' } };

const formsSlice = createSlice({
  name: 'forms',
  initialState,
  reducers: {
    /** Carries the address from one screen to the next; whatever else the form holds stays out of the store. */
    fillSignInForm(state, { payload }: PayloadAction<{ email?: string; password?: string }>) {
      if (payload.email) state.signInForm.email = payload.email;
    },
  },
});

export const { fillSignInForm } = formsSlice.actions;
export const formsReducer = formsSlice.reducer;
