import { useStore } from 'react-redux';
import { selectSignInSuccess } from '@/business/user/userSelectors';
import { logException } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';

/** Gives the function that asks for a rating, once on each phone. It also works when its screen has closed. */
export function useReviewZeltoNavigation() {
  const { getState } = useStore<Parameters<typeof selectSignInSuccess>[0]>();

  async function navigateToReviewZeltoIfNotSeen(): Promise<void> {
    try {
      if (await TutorialsStorage.hasSeen('HAS_SEEN_REVIEW_ZELTO_STORE_MODAL')) return;
    } catch (error) {
      logException(error);
      return;
    }
    // Those who call it wait before, and the user may have signed out.
    if (selectSignInSuccess(getState()) && navigationRef.isReady()) {
      navigationRef.navigate('REVIEW_ZELTO_STORE');
    }
  }
  return { navigateToReviewZeltoIfNotSeen };
}
