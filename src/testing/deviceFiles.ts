import type { Files, SavedFile, SharingOptions } from '@/platform/files/filesTypes';
import type { FormFile } from '@/platform/form-file';
import { sendRequest } from '../../sandbox/sendRequest';

// The files of a device, for tests: jest.mock('@/platform/files', () => require('@/testing/deviceFiles')),
// and the same for '@/platform/form-file'.

/** What the user got to see. A file's address is its content here. */
export const shownFiles: (SavedFile & { sharedWith?: SharingOptions })[] = [];

export const files: Files = {
  async download({ url, name, headers, isWanted }) {
    const reply = await sendRequest('GET', url, { headers });
    if (reply.status < 200 || reply.status > 299) throw new Error(`the reply has the status ${reply.status}`);
    return isWanted() ? { address: reply.text, name } : null;
  },
  async open(file) {
    shownFiles.push(file);
  },
  async share(file, sharedWith) {
    shownFiles.push({ ...file, sharedWith });
  },
};

/** Takes addresses of the kind "data:…;base64,…", and those of the sandbox. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, type, name }: FormFile,
): Promise<void> {
  const content = uri.startsWith('data:')
    ? Buffer.from(uri.slice(uri.indexOf(',') + 1), 'base64')
    : Buffer.from((await sendRequest('GET', uri)).bytes);
  form.append(field, new File([content], name, { type }));
}
