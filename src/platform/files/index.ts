import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import type { Files } from './filesTypes';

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
  // The sheet lists the applications that can show the file, and lets them read it.
  open: ({ address }) => shareAsync(address),
  async share({ address }, { subject }) {
    if (Platform.OS === 'ios') await Share.share({ url: address }, { subject });
    else await shareAsync(address, { dialogTitle: subject });
  },
};
