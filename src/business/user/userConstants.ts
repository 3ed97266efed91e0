/** After these actions nothing may go on that was begun for the former user: it would fill the next one's store. */
export const SIGN_OUT = 'signOut';
export const FORGET_FORMER_USER = 'forgetFormerUser';

/** Names of the failures that the sign-in tells apart. */
export const SIGNIN_ERRORS = {
  INVALID_GRANT: 'invalid_grant',
  TOO_MANY_ATTEMPTS: 'too_many_attempts',
} as const;

/** Name of the failure of a sign-up whose address already has an account. */
export const INVALID_SIGNUP_ERROR = 'BadRequestError';
