import { SETTINGS } from '@/settings';

/** A browser has no store: the sandbox says what a phone would do. */
export async function requestStoreReview(): Promise<void> {
  if (!SETTINGS.VENDORS_HOST) return;
  const reply = await fetch(`${SETTINGS.VENDORS_HOST}/store-review`);
  const { answer } = await reply.json();
  if (answer === 'fails') throw new Error('The store asked for no review.');
}
