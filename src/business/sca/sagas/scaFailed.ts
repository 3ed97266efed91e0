/** What `withAlert` does for all calls of this domain: their own words would tell the user nothing. */
export const SCA_FAILED = { text: 'sca.errors.generic' } as const;
