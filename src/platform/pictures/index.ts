import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { type PictureOptions, pickPicture } from './pickPicture';

export type { PickedPicture, PictureOptions } from './pickPicture';

/** Whether the application may take photos. The phone asks its owner, once. */
export const mayUseCamera = async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted;

/** The same for the phone's pictures. */
export const mayReadPictures = async (): Promise<boolean> =>
  (await requestMediaLibraryPermissionsAsync()).granted;

export const takePicture = (options: PictureOptions = {}) => pickPicture('camera', options, ({ uri }) => uri);

export const choosePicture = (options: PictureOptions = {}) =>
  pickPicture('library', options, ({ uri }) => uri);
