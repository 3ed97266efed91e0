import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';

export type PictureOptions = {
  /** From 0 to 1, the smaller the more a photo is compressed. A phone's photo at 1 may have 15 MB. */
  quality?: number;
};

/** Its address on the device, which ends in the extension of the file. */
export type PickedPicture = { cancelled: false; uri: string } | { cancelled: true };

export type PickedAsset = { uri: string; fileName?: string | null };

/** Opens the camera or the phone's pictures. `getUri` gives the address of what came of it. */
export async function pickPicture(
  source: 'camera' | 'library',
  { quality = 0.7 }: PictureOptions,
  getUri: (asset: PickedAsset) => string,
): Promise<PickedPicture> {
  const open = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { canceled, assets } = await open({
    mediaTypes: ['images'],
    quality,
    // An iPhone's own format is one that few others read.
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  return canceled ? { cancelled: true } : { cancelled: false, uri: getUri(assets[0]) };
}
