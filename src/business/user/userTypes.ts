/** The signed-in user, made from what the identity provider tells. */
export type AuthenticatedUser = { id: string; email: string; corporateId?: string };

export type UserState = {
  authenticatedUser: AuthenticatedUser | null;
  /** True once a sign-in is complete: links and notifications wait for it. */
  signInSuccess: boolean;
  hasAlreadyDisplayedSurvey: boolean;
};
