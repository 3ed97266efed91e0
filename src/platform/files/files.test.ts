/*
 * Runs the phone's `files` against a disk kept in memory, to check what downloading, sharing and
 * opening leave behind or show. The mocked `File` reads and writes `mockDisk`, while the share
 * sheet and the Android viewer are played by functions that note the content they would show.
 */
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { files } from '@/platform/files';

/**
 * Contents by address. Jest lifts the mock below above the imports, and lets its factory use an
 * outer variable only if the name begins with `mock`.
 */
const mockDisk = new Map<string, string>();

jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents', cache: 'file:///cache' },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get contentUri() {
      return this.uri.replace('file://', 'content://files');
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
    /**
     * Writes only when `downloadAsync` is called, and puts the URL into the content, so a test can
     * tell where a file came from.
     */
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
  // A file of that name is there before the download starts, and has to survive if the download is
  // no longer wanted.
  mockDisk.set('file:///documents/rib.pdf', 'the RIB of the next user');
  const download = { url: 'https://bank.example/rib', name: 'rib.pdf', headers: {} };
  const file = await files.download({ ...download, isWanted: () => isWanted });
  expect(file !== null).toBe(isWanted);
  // Compares the whole disk, so a draft left in the cache fails the test as well.
  expect([...mockDisk]).toEqual([['file:///documents/rib.pdf', content]]);
});

test('Android shares a document as a copy in the cache, the only place that its share sheet may read', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  mockDisk.set('file:///documents/facture.pdf', 'Facture 12');
  const shown: (string | undefined)[] = [];
  jest.spyOn(Share, 'open').mockImplementation(async ({ url }) => {
    // Read at the moment the sheet opens, so the copy has to be finished by then. An address
    // outside the cache adds nothing, and the expectation below fails.
    if (url?.startsWith('file:///cache/')) shown.push(mockDisk.get(url));
    return { success: true, message: '' };
  });
  await files.share({ address: 'file:///documents/facture.pdf', name: 'facture.pdf' }, {});
  expect(shown).toEqual(['Facture 12']);
});

test('Android shows each document, also while another application still has the last one of that name', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // What the other application holds: the content it first read for each full address, query
  // included.
  const open = new Map<string, string | undefined>();
  const shown: (string | undefined)[] = [];
  jest.mocked(BlobUtil.android.actionViewIntent).mockImplementation(async (address) => {
    // What shows this address already comes to the front as it is.
    if (!open.has(address)) open.set(address, mockDisk.get(`file://${new URL(address).pathname}`));
    shown.push(open.get(address));
    return true;
  });
  const accounts = ['the RIB of one account', 'the RIB of another'];
  for (const content of accounts) {
    mockDisk.set('file:///documents/rib.pdf', content);
    await files.open({ address: 'file:///documents/rib.pdf', name: 'rib.pdf' }, 'application/pdf');
    // Nobody opens two within a millisecond, unlike a fast machine.
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  // If both calls used the same address, the second entry would be 'the RIB of one account' again.
  expect(shown).toEqual(accounts);
});
