import { requestReview } from '@/business/settings/settingsActions';
import { useAsync } from '@/core/sagas/useAsync';

/** Gives the function that asks for a review in the store. It goes on when its screen has closed. */
export function useReviewStore() {
  const [reviewStore, { isLoading }] = useAsync(requestReview);
  return { reviewStore, isLoading };
}
