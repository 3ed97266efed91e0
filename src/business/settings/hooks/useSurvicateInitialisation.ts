import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { surveys } from '@/platform/surveys';

/** Tells the survey service who the user is, and starts it. */
export function useSurvicateInitialisation(): void {
  const user = useSelector(selectAuthenticatedUser);
  const identify = useEffectEvent(() => {
    const { corporateId = '', firstName = '', lastName = '' } = user ?? {};
    surveys.identify(corporateId, { name: `${firstName} ${lastName}`, corporateId });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new user is told
  useEffect(() => identify(), [user]);
  useEffect(() => {
    surveys.start();
    // On Android the service forgets what it was told before its start.
    identify();
  }, []);
}
