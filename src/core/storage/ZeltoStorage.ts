import { storage } from '@/platform/storage';

/** The one gateway to plain storage: everything becomes a text, and of texts only "true" and "false" come back as more. */
export const ZeltoStorage = {
  setItem(key: string, value: unknown): Promise<void> {
    return storage.write(key, typeof value === 'string' ? value : JSON.stringify(value));
  },
  removeItem: (key: string): Promise<void> => storage.remove(key),
  async getItem(key: string): Promise<string | boolean | undefined> {
    const text = await storage.read(key);
    if (text === null) return undefined;
    return text === 'true' || (text === 'false' ? false : text);
  },
};
