import { SETTINGS } from '@/settings';
import { type PickedAsset, type PictureOptions, pickPicture } from './pickPicture';

/** A browser lets one choose a file only within five seconds of a touch. */
const TIME_LIMIT = 2000;

/** A browser asks nobody before it lets one choose a file, so that the sandbox plays the phone's owner. */
async function isAllowed(): Promise<boolean> {
  try {
    const reply = await fetch(`${SETTINGS.VENDORS_HOST}/pictures`, {
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    return (await reply.json()).answer === 'allowed';
  } catch {
    return true;
  }
}

export const mayUseCamera = isAllowed;
export const mayReadPictures = isAllowed;

/** The browser's address tells nothing of the file; behind "#" its name does no harm. */
const withName = ({ uri, fileName }: PickedAsset) => `${uri}#${encodeURIComponent(fileName ?? '')}`;

export const takePicture = (options: PictureOptions = {}) => pickPicture('camera', options, withName);
export const choosePicture = (options: PictureOptions = {}) => pickPicture('library', options, withName);
