export interface PushNotifications {
  /** Stops notifications for the person who signed in on this phone. */
  disablePushNotifications(): void;
}
