import { Platform } from 'react-native';
import Share from 'react-native-share';
import { files } from '@/platform/files';

const mockDisk = new Map<string, string>();

jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents', cache: 'file:///cache' },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    async copy({ uri }: { uri: string }) {
      mockDisk.set(uri, mockDisk.get(this.uri)!);
    }
  },
}));

test('Android shares a document as a copy in the cache, the only place that its share sheet may read', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  mockDisk.set('file:///documents/facture.pdf', 'Facture 12');
  const shown: (string | undefined)[] = [];
  jest.spyOn(Share, 'open').mockImplementation(async ({ url }) => {
    if (url?.startsWith('file:///cache/')) shown.push(mockDisk.get(url));
    return { success: true, message: '' };
  });
  await files.share({ address: 'file:///documents/facture.pdf', name: 'facture.pdf' }, {});
  expect(shown).toEqual(['Facture 12']);
});
