interface HopAnswer {
  status: number;
  /** The address that gave this answer. */
  url: string;
  /** Where a redirect points, as the server wrote it. */
  location: string | null;
}

export interface Urls {
  /** Opens an address (web page, "tel:", "mailto:", "geo:") outside the app; rejects when nothing can open it. */
  openUrl(url: string): Promise<void>;
  /** Whether an app stands behind such an address. Phones own up only to the kinds that the app's manifest names. */
  canOpenUrl(url: string): Promise<boolean>;
  /** The link that launched the app; null when none did, or when the app has been restarted since. */
  getLaunchUrl(): Promise<string | null>;
  /** Links that reach the running app. */
  onUrl(listener: (url: string) => void): () => void;
  /** The page of the component catalogue that a test has asked the browser build for. */
  getCataloguePage(): string | null;
  /** Scheme and host that the page came from; a phone has none. */
  getWebOrigin(): string | null;
  /** A GET that reports a redirect instead of following it. Browsers follow in any case; `url` is then where it ended. */
  getOneHop(url: string): Promise<HopAnswer>;
}
