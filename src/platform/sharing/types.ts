/** A file that lies on the device already, such as a captured view, or one that has only been downloaded. */
export type SharedFile = { name: string; type: string } & ({ uri: string } | { bytes: Uint8Array });

interface SharedContent {
  title?: string;
  /** Of an e-mail. */
  subject?: string;
  message?: string;
  file?: SharedFile;
}

export interface Sharing {
  /** Opens the system's share sheet and keeps nothing among the downloads. Closing the sheet is no failure. */
  share(content: SharedContent): Promise<void>;
}
