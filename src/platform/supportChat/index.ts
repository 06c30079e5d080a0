import {
  ConversationOptions,
  Freshchat,
  FreshchatConfig,
  FreshchatNotificationConfig,
  FreshchatUser,
} from 'react-native-freshchat-sdk';
import type { SupportChat } from './types';

const ignoreFailure = () => {};

export const startSupportChat: SupportChat['startSupportChat'] = ({ appId, appKey, domain }) => {
  if (!appId) return;
  const config = new FreshchatConfig(appId, appKey);
  config.domain = domain;
  Freshchat.init(config);

  const notifications = new FreshchatNotificationConfig();
  notifications.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
  notifications.notificationSoundEnabled = true;
  Freshchat.setNotificationConfig(notifications);
};

export const identifyChatUser: SupportChat['identifyChatUser'] = (externalId, restoreId) =>
  Freshchat.identifyUser(externalId, restoreId, ignoreFailure);

export const setChatUser: SupportChat['setChatUser'] = (user) =>
  Freshchat.setUser(Object.assign(new FreshchatUser(), user), ignoreFailure);

export const setChatUserProperties: SupportChat['setChatUserProperties'] = (properties) =>
  Freshchat.setUserProperties(properties, ignoreFailure);

export const getUnreadCount: SupportChat['getUnreadCount'] = () =>
  new Promise((resolve) => Freshchat.getUnreadCountAsync(resolve));

export const getRestoreId: SupportChat['getRestoreId'] = () =>
  new Promise((resolve) => Freshchat.getUser(({ restoreId }) => resolve(restoreId ?? undefined)));

export const onRestoreIdGenerated: SupportChat['onRestoreIdGenerated'] = (listener) => {
  Freshchat.addEventListener(Freshchat.EVENT_USER_RESTORE_ID_GENERATED, listener);
  return () => Freshchat.removeEventListeners(Freshchat.EVENT_USER_RESTORE_ID_GENERATED);
};

export const showConversations: SupportChat['showConversations'] = (tags) =>
  Freshchat.showConversations(Object.assign(new ConversationOptions(), { tags }));

export const resetChatUser: SupportChat['resetChatUser'] = () => Freshchat.resetUser();
