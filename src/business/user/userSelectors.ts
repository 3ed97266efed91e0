import type { UserState } from '@/business/user/userTypes';

type State = { user: UserState };

export const selectAuthenticatedUser = (state: State) => state.user.authenticatedUser;
export const selectSignInSuccess = (state: State) => state.user.signInSuccess;
