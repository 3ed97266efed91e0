/*
 * Joins five selectors into the context that goes with an event. Each call makes a new object, so
 * a component that subscribes to it must compare field by field, as `useTracking` does.
 */
import {
  selectCorporate,
  selectCorporateActiveSubscription,
  selectGlobalStatus,
} from '@/business/corporate/corporateSelectors';
import { selectTdaeCorporateInfo } from '@/business/tdae/tdaeSelectors';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

/**
 * Follows the selectors: what they require of the state is required here.
 */
type TrackedState = Parameters<typeof selectCorporate>[0] &
  Parameters<typeof selectTdaeCorporateInfo>[0] &
  Parameters<typeof selectAuthenticatedUser>[0];

/** Who did it: the part of the store that goes with every event. */
export const selectTrackingContext = (state: TrackedState) => ({
  corporate: selectCorporate(state),
  offer: selectCorporateActiveSubscription(state),
  globalStatus: selectGlobalStatus(state),
  user: selectAuthenticatedUser(state),
  tdaeCorporateInfo: selectTdaeCorporateInfo(state),
});
