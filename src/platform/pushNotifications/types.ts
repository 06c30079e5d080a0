/** Takes the additional data of a push that was tapped, as its sender wrote it. */
export type OpenedHandler = (additionalData: unknown) => void;

/** Until the service is started with an app id, every other call does nothing. */
export interface PushNotifications {
  /** Without an app id the build has no notifications. */
  startPushNotifications(appId: string): void;
  hasPushPermission(): Promise<boolean>;
  requestPushPermission(): Promise<void>;
  /** The id under which the back end addresses this phone. */
  setExternalUserId(id: string): void;
  sendPushTag(key: string, value: string): void;
  /** Replaces the handler before it. While there is none, the last tap waits for the next, except after a logout. */
  setOpenedHandler(handler: OpenedHandler | undefined): void;
  /** Lets pushes arrive again after a logout. Never prompts. */
  enablePushNotifications(): void;
  /** Stops notifications for the person who signed in on this phone, and removes those that it shows. */
  disablePushNotifications(): void;
}
