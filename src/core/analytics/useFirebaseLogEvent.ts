/*
 * Logs milestones with the ids of the user and the company in the store. The function it gives
 * stays the same until an id changes, and its caller hears nothing of a failure.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { milestones } from '@/platform/milestones';

export function useFirebaseLogEvent() {
  const userId = useSelector(selectAuthenticatedUser)?.id ?? '';
  const corporateId = useSelector(selectCorporate)?.id ?? '';
  const logFirebaseEvent = useCallback(
    (name: string) => {
      // An event that fails is lost.
      milestones.logEvent(name, { userId, corporateId }).catch(() => {});
    },
    [userId, corporateId],
  );
  return { logFirebaseEvent };
}
