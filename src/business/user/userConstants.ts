/** Names of the failures that the sign-in tells apart. */
export const SIGNIN_ERRORS = {
  INVALID_GRANT: 'invalid_grant',
  TOO_MANY_ATTEMPTS: 'too_many_attempts',
} as const;

/** Name of the failure of a sign-up whose address already has an account. */
export const INVALID_SIGNUP_ERROR = 'BadRequestError';
