import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { helpCentre } from '@/platform/help-centre';

/** Tells the help centre who the user is, if anybody has signed in. */
export function useIdentifyUser(): void {
  const { firstName = '', lastName = '', email = '' } = useSelector(selectAuthenticatedUser) ?? {};
  useEffect(() => helpCentre.identifyUser(`${firstName} ${lastName}`, email), [firstName, lastName, email]);
}
