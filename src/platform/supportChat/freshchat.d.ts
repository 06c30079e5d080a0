/** The library brings no types; these are the parts that the app calls. */
declare module 'react-native-freshchat-sdk' {
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain: string | null;
  }
  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phoneCountryCode: string | null;
    phone: string | null;
  }
  export class FreshchatNotificationConfig {
    static readonly NotificationPriority: { PRIORITY_HIGH: number };
    priority: number;
    notificationSoundEnabled: boolean;
  }
  export class ConversationOptions {
    tags: string[] | null;
  }

  type OnError = (error: unknown) => void;
  export const Freshchat: {
    EVENT_USER_RESTORE_ID_GENERATED: string;
    init(config: FreshchatConfig): void;
    setNotificationConfig(config: FreshchatNotificationConfig): void;
    identifyUser(externalId: string, restoreId: string, onError: OnError): void;
    setUser(user: FreshchatUser, onError: OnError): void;
    setUserProperties(properties: Record<string, string>, onError: OnError): void;
    getUser(callback: (user: { restoreId?: string | null }) => void): void;
    getUnreadCountAsync(callback: (answer: { count?: number; status?: boolean }) => void): void;
    showConversations(options: ConversationOptions): void;
    resetUser(): void;
    addEventListener(event: string, listener: () => void): void;
    /** Ends all listeners of the event. */
    removeEventListeners(event: string): void;
  };
}
