// The files of the application, and what it hands to others.
import type { Host } from './createNativeModules';
import { SharedObject } from './sharedObject';

type Place = { uri: string };

/** Android lets the sharing package hand out the cache and the downloads alone. Of any other file nothing is shown. */
const mayShare = (address: string) => /^file:\/\/\/(cache|downloads)\//.test(address);

export function createFiles({ isAndroid, memory, handedOver, realm }: Host) {
  const disk = memory.files;

  // The reply is kept as text under the target's address. A failed status throws before the disk
  // is touched, so an older file stays as it was.
  async function download(url: string, { uri }: Place, options?: { headers?: Record<string, string> }) {
    const reply = await fetch(url, { headers: { ...options?.headers } });
    if (!reply.ok) throw new Error(`The file could not be downloaded: ${reply.status}`);
    disk.set(uri, await reply.text());
    return uri;
  }

  class FileSystemFile extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    get contentUri() {
      return this.uri.replace('file://', 'content://files');
    }
    get exists() {
      return disk.has(this.uri);
    }
    get size() {
      return disk.get(this.uri)?.length ?? 0;
    }
    delete() {
      disk.delete(this.uri);
    }
    copySync({ uri }: Place) {
      const content = disk.get(this.uri);
      // Compared with undefined, because an empty file is an empty string and can be copied.
      if (content === undefined) throw new Error(`There is no ${this.uri}.`);
      disk.set(uri, content);
    }
    copy(target: Place) {
      // The target may be a promise. A missing source rejects the promise instead of throwing at
      // the call.
      return realm.copy(Promise.resolve(target).then((place) => this.copySync(place)));
    }
  }
  class FileSystemDirectory extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  class FileSystemDownloadTask extends SharedObject {
    start = realm.copy(download);
  }

  const handOver = async (address: string) => {
    // An address without a file leaves no trace in `handedOver`, and the caller is not told.
    if (disk.has(address)) handedOver.push(address);
  };
  return {
    expo: {
      FileSystem: {
        documentDirectory: 'file:///documents/',
        cacheDirectory: 'file:///cache/',
        downloadFileAsync: download,
        FileSystemFile,
        FileSystemDirectory,
        FileSystemDownloadTask,
        FileSystemUploadTask: SharedObject,
        FileSystemWatcher: SharedObject,
      },
    },
    packages: {
      RNShare: {
        // The first of `urls` wins, and `url` counts where there is no list. The answer is a
        // success even if nothing was handed over.
        async open({ url = '', urls: [address] = [url] }: { url?: string; urls?: string[] }) {
          if (!isAndroid || mayShare(address)) await handOver(address);
          return { success: true };
        },
      },
      ReactNativeBlobUtil: {
        presentPreview: (address: string) => handOver(encodeURI(address)),
        // The path alone is taken, so scheme and host fall away and the result matches the disk's
        // keys again.
        actionViewIntent: (address: string) => handOver(`file://${new URL(address).pathname}`),
      },
    },
  };
}
