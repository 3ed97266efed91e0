import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { surveys } from '@/platform/surveys';

/** Tells the survey service who the user is, and starts it. */
export function useSurvicateInitialisation(): void {
  const user = useSelector(selectAuthenticatedUser);
  useEffect(() => {
    const { corporateId = '', firstName = '', lastName = '' } = user ?? {};
    surveys.identify(corporateId, { name: `${firstName} ${lastName}`, corporateId });
  }, [user]);
  useEffect(() => surveys.start(), []);
}
