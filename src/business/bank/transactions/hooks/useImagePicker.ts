import {
  choosePicture,
  mayReadPictures,
  mayUseCamera,
  type PickedPicture,
  type PictureOptions,
  takePicture,
} from '@/platform/pictures';

/** The phone's owner refuses what is needed to get a picture. */
export const DENIED = 'denied';

type Picking = Promise<PickedPicture | typeof DENIED>;

const picker = {
  pickImage: async (): Picking => ((await mayReadPictures()) ? choosePicture() : DENIED),
  launchCamera: async (options?: PictureOptions): Picking =>
    (await mayUseCamera()) ? takePicture(options) : DENIED,
};

/** Both ask for the permission first, each time: it may have been taken back. */
export const useImagePicker = () => picker;
