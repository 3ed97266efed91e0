import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What somebody who signs up has typed so far. It is forgotten with the next visit of the sign-up. */
export type SignupState = {
  firstname: string | null;
  lastname: string | null;
  email: string | null;
  password: string | null;
  /** The identity provider keeps texts only. */
  userAcceptsCommercialSolicitation?: 'true' | 'false';
  /** May have an account since an order that got no answer. */
  unansweredEmail?: string;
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
    setUnansweredEmail(state, { payload }: PayloadAction<string>) {
      state.unansweredEmail = payload;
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
  setUnansweredEmail,
  clearSignupState,
} = signupSlice.actions;
export const signupReducer = signupSlice.reducer;

type State = { signup: SignupState };

export const selectSignup = (state: State) => state.signup;
export const selectSignupFirstname = (state: State) => state.signup.firstname;
export const selectSignupLastname = (state: State) => state.signup.lastname;
export const selectSignupEmail = (state: State) => state.signup.email;
