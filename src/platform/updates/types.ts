export interface Updates {
  /** Whether the store has a newer version of the app that should be installed. */
  isStoreUpdateAvailable(): Promise<boolean>;
  /** The store's immediate flow: it covers the app until the new version is installed. */
  startStoreUpdate(): Promise<void>;
  /** The over-the-air update that this run was started from. */
  getRunningUpdate(): { createdAt?: Date; updateId?: string };
}
