export interface Clipboard {
  /** Rejects when the system refuses. */
  copyText(text: string): Promise<void>;
}
