/** Bytes at hand, or a file of the device, which is streamed. */
export type UploadContent = Uint8Array | { uri: string };

export interface UploadOptions {
  /** None is sent when absent. */
  contentType?: string;
  onProgress?: (progress: { loaded: number; total: number }) => void;
  signal?: AbortSignal;
}

/** Sends the content as the body of a PUT and gives the answer's status; rejects when no answer comes. */
export type Upload = (url: string, content: UploadContent, options: UploadOptions) => Promise<number>;
