interface SavedFile {
  name: string;
  uri: string;
}

export interface Files {
  /** Writes the bytes to the download folder; resolves once they are written. */
  saveFile(name: string, data: Uint8Array | ArrayBuffer | Blob): Promise<SavedFile>;
  /** Opens the system's share sheet; a sheet closed without sharing counts as shared. */
  shareFile(file: SavedFile): Promise<void>;
}
