export interface Download {
  /** Fetched as it is, without anything of the session. */
  url: string;
  fileName: string;
  type: string;
  /** Of the notification, where the system shows one. */
  title: string;
  description: string;
}

export interface Downloads {
  /** Fetches a file straight into the folder of downloads, without holding it in memory. Resolves when it is there. */
  download(download: Download): Promise<void>;
}
