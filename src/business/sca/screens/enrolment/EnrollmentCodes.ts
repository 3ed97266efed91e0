import type { RefObject } from 'react';

/** What the steps of the enrolment hand on. It stays out of the route parameters, which reports may hold. */
export type EnrollmentCodes = RefObject<{
  /** Of the back end, which may give an empty one. Absent once it has been used: each registers one phone. */
  registrationCode?: string;
  /** The new secret code. */
  pinCode: string;
}>;

export type CodesProps = { codes: EnrollmentCodes };
