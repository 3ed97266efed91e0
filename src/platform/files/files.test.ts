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
    get exists() {
      return mockDisk.has(this.uri);
    }
    delete() {
      mockDisk.delete(this.uri);
    }
    copySync({ uri }: { uri: string }) {
      mockDisk.set(uri, mockDisk.get(this.uri)!);
    }
    async copy(target: { uri: string }) {
      this.copySync(target);
    }
    static createDownloadTask(url: string, { uri }: { uri: string }) {
      return { downloadAsync: async () => void mockDisk.set(uri, `what ${url} gives`) };
    }
  },
}));

beforeEach(() => mockDisk.clear());

test.each([
  [true, 'what https://bank.example/rib gives'],
  [false, 'the RIB of the next user'],
])('a download that is wanted in the end (%s) leaves %s', async (isWanted, content) => {
  mockDisk.set('file:///documents/rib.pdf', 'the RIB of the next user');
  const download = { url: 'https://bank.example/rib', name: 'rib.pdf', headers: {} };
  const file = await files.download({ ...download, isWanted: () => isWanted });
  expect(file !== null).toBe(isWanted);
  expect([...mockDisk]).toEqual([['file:///documents/rib.pdf', content]]);
});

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
