/*
 * Asks the address from the settings for the store's latest version and sets it against the
 * installed one. A missing address and a reply outside 200 to 299 are thrown.
 */
import { SETTINGS } from '@/settings';
import { installedVersion } from './installedVersion';
import { isNewer } from './isNewer';

export type StoreVersion = {
  currentVersion: string;
  latestVersion: string;
  isNeeded: boolean;
  storeUrl: string;
};

/** Asks which version of the application the store offers. */
export async function getStoreVersion(packageName = ''): Promise<StoreVersion> {
  const address = SETTINGS.STORE_VERSION_URL;
  if (!address) throw new Error('The setting STORE_VERSION_URL is missing.');
  const reply = await fetch(`${address}?package=${encodeURIComponent(packageName)}`);
  if (!reply.ok) throw new Error(`The store answered with ${reply.status}.`);
  const { latestVersion, storeUrl } = await reply.json();
  // Compared as numbers: "2.10.0" is newer than "2.9.3", since 10 is more than 9.
  const isNeeded = isNewer(latestVersion, installedVersion);
  return { currentVersion: installedVersion, latestVersion, isNeeded, storeUrl };
}
