/** What the inspector's client needs of the device that it runs on. */
export interface InspectorHost {
  device: string;
  /** Leaves the platform's own handling of the error as it is. */
  onUncaughtError(listener: (error: unknown) => void): void;
}
