interface SupportChatSettings {
  appId: string;
  appKey: string;
  domain: string;
}

export interface ChatUser {
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneCountryCode?: string;
  phone?: string;
}

export interface SupportChat {
  startSupportChat(settings: SupportChatSettings): void;
  identifyChatUser(externalId: string, restoreId: string): void;
  setChatUser(user: ChatUser): void;
  setChatUserProperties(properties: Record<string, string>): void;
  /** The count stands only when the service also gave a status. */
  getUnreadCount(): Promise<{ count?: number; status?: boolean }>;
  getRestoreId(): Promise<string | undefined>;
  /** Takes one listener at a time: the service can only end all at once. */
  onRestoreIdGenerated(listener: () => void): () => void;
  showConversations(tags: string[]): void;
  resetChatUser(): void;
}
