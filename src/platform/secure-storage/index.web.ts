/** A browser has no safe. It serves development against a sandbox, whose secrets are worth nothing. */
export const secureStorage = {
  read: async (key: string): Promise<string | null> => localStorage.getItem(key),
  write: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
};
