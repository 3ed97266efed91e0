import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What somebody who signs up has typed so far. It is forgotten with the next visit of the sign-up. */
export type SignupState = {
  firstname: string | null;
  lastname: string | null;
  email: string | null;
  password: string | null;
  /** The identity provider keeps texts only. */
  userAcceptsCommercialSolicitation?: 'true' | 'false';
  /** Has an account since an earlier order, or may have one: no answer came. */
  orderedEmail?: string;
};

const initialState: SignupState = { firstname: null, lastname: null, email: null, password: null };

const signupSlice = createSlice({
  name: 'signup',
  initialState,
  reducers: {
    setFirstname(state, { payload }: PayloadAction<string>) {
      state.firstname = payload;
    },
    setLastname(state, { payload }: PayloadAction<string>) {
      state.lastname = payload;
    },
    setEmail(state, { payload }: PayloadAction<string>) {
      state.email = payload;
    },
    setPassword(state, { payload }: PayloadAction<string | null>) {
      state.password = payload;
    },
    setUserAcceptsCommercialSolicitation(state, { payload }: PayloadAction<boolean>) {
      state.userAcceptsCommercialSolicitation = payload ? 'true' : 'false';
    },
    setOrderedEmail(state, { payload }: PayloadAction<string>) {
      state.orderedEmail = payload;
    },
    clearSignupState: () => initialState,
  },
});

export const {
  setFirstname,
  setLastname,
  setEmail,
  setPassword,
  setUserAcceptsCommercialSolicitation,
  setOrderedEmail,
  clearSignupState,
} = signupSlice.actions;
export const signupReducer = signupSlice.reducer;

type State = { signup: SignupState };

export const selectSignup = (state: State) => state.signup;
export const selectSignupFirstname = (state: State) => state.signup.firstname;
export const selectSignupLastname = (state: State) => state.signup.lastname;
export const selectSignupEmail = (state: State) => state.signup.email;
