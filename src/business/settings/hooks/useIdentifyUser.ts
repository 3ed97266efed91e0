import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { helpCentre } from '@/platform/help-centre';

/** Tells the help centre who the user is, if anybody has signed in. */
export function useIdentifyUser(): void {
  const { firstName = '', lastName = '', email = '' } = useSelector(selectAuthenticatedUser) ?? {};
  useEffect(() => {
    // Some releases' kit gives a promise, which would be taken for the effect's clean-up.
    helpCentre.identifyUser(`${firstName} ${lastName}`, email);
  }, [firstName, lastName, email]);
}
