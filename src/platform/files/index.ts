import { File, Paths } from 'expo-file-system';
import { getContentUriAsync } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import type { Files } from './filesTypes';

/** Lets the application that shows the file read it. */
const GRANT_READ = 1;

export const files: Files = {
  async download({ url, name, headers }) {
    const target = new File(Paths.document, name);
    try {
      const { uri } = await File.downloadFileAsync(url, target, { headers, idempotent: true });
      return { address: uri, name };
    } catch (error) {
      if (target.exists) target.delete();
      throw error;
    }
  },
  async open({ address }) {
    if (Platform.OS === 'ios') {
      // The viewer takes a path, and encodes it itself.
      await BlobUtil.ios.openDocument(decodeURIComponent(address.replace('file://', '')));
      return;
    }
    const data = await getContentUriAsync(address);
    await startActivityAsync('android.intent.action.VIEW', { data, flags: GRANT_READ });
  },
  async share({ address }, { email, subject }) {
    await Share.open({ url: address, email, subject, failOnCancel: false });
  },
};
