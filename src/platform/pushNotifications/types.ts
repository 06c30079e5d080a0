export interface PushNotifications {
  /** Without an app id the build has no notifications. */
  startPushNotifications(appId: string): void;
  /** Stops notifications for the person who signed in on this phone. */
  disablePushNotifications(): void;
}
