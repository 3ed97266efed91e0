import { File, Paths } from 'expo-file-system';
import { getContentUriAsync } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import type { Files } from './filesTypes';

/** Lets the application that shows the file read it. */
const GRANT_READ = 1;

/** Gives each download a place of its own. */
let downloads = 0;

export const files: Files = {
  async download({ url, name, headers, isWanted }) {
    const draft = new File(Paths.cache, `download-${++downloads}`);
    try {
      // The simpler call gives up on Android after 10 silent seconds; this one waits for a minute, as an iPhone does.
      await File.createDownloadTask(url, draft, { headers, sessionType: 'foreground' }).downloadAsync();
      if (!isWanted()) return null;
      const file = new File(Paths.document, name);
      // A copy, as a moved draft would bear the address of the file.
      draft.copySync(file, { overwrite: true });
      return { address: file.uri, name };
    } finally {
      if (draft.exists) draft.delete();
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
  async share({ address, name }, { email, subject }) {
    let url = address;
    if (Platform.OS === 'android') {
      // Of the application's files, its share sheet hands out the cache alone.
      const copy = new File(Paths.cache, name);
      await new File(address).copy(copy, { overwrite: true });
      url = copy.uri;
    }
    await Share.open({ url, email, subject, failOnCancel: false });
  },
};
