import * as StoreReview from 'expo-store-review';

/** Has the phone ask for a review in its store. It decides itself whether it does, and tells nobody. */
export async function requestStoreReview(): Promise<void> {
  if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
}
