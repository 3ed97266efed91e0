import type { Dispatch } from '@reduxjs/toolkit';
import { setUpdateAvailable } from '@/core/updates/updateAvailableSlice';
import { getStoreVersion } from '@/platform/store-version';
import { SETTINGS } from '@/settings';

/** How long the launch picture may wait for the store. */
const PATIENCE = 4000;

const NO_UPDATE = setUpdateAvailable({ updateRequired: false, isCheckingUpdate: false });

const major = (version: string): number => Number.parseInt(version, 10);

/** Runs once, at the start. A late answer still counts; a failure means that there is no update. */
export async function checkUpdate(dispatch: Dispatch): Promise<void> {
  const timer = setTimeout(() => dispatch(NO_UPDATE), PATIENCE);
  try {
    const { currentVersion, latestVersion, storeUrl, isNeeded } = await getStoreVersion(
      SETTINGS.PRODUCT_BUNDLE_IDENTIFIER,
    );
    const updateRequired = major(latestVersion) > major(currentVersion);
    const update = { updateRequired, isCheckingUpdate: false, update: { latestVersion, storeUrl } };
    dispatch(isNeeded ? setUpdateAvailable(update) : NO_UPDATE);
  } catch {
    dispatch(NO_UPDATE);
  } finally {
    clearTimeout(timer);
  }
}
