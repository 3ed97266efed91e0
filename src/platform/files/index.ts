import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import type { Files } from './filesTypes';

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
  async open({ address }, type) {
    if (Platform.OS === 'ios') {
      // The viewer takes a path, and encodes it itself.
      await BlobUtil.ios.openDocument(decodeURIComponent(address.replace('file://', '')));
      return;
    }
    // Another application shows it, outside of ours. One that has shown this very address already would only come to the
    // front, with the former file of that name: to the provider that reads the file, what follows "?" means nothing.
    await BlobUtil.android.actionViewIntent(`${new File(address).contentUri}?${Date.now()}`, type);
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
