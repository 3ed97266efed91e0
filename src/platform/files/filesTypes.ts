/** A file of the application: `address` is where the device finds it. */
export type SavedFile = { address: string; name: string };

export type Download = {
  url: string;
  name: string;
  headers: Record<string, string>;
  /** Asked once the file is there. */
  isWanted: () => boolean;
};

/** What the share sheet may fill in for the user; not every phone's sheet takes both. */
export type SharingOptions = { email?: string; subject?: string };

export type Files = {
  /**
   * Replaces a file of the same name, and not before all of it is there: somebody else may be reading theirs. Rejects
   * for a status outside 200 to 299. Then, and when the file is no longer wanted, none is left.
   */
  download: (download: Download) => Promise<SavedFile | null>;
  /** Shows the file, or hands it to whatever shows its MIME type. */
  open: (file: SavedFile, type: string) => Promise<void>;
  share: (file: SavedFile, options: SharingOptions) => Promise<void>;
};
