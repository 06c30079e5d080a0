import { showNativeAlert } from '@/platform/alert';
import { onDelivery, platformDouble, recordCall } from '@/platform/browser/platformDouble';
import type { SupportChat } from './types';

let restoreId: string | undefined;

export const startSupportChat: SupportChat['startSupportChat'] = ({ domain }) =>
  recordCall('supportChat', 'startSupportChat', { domain });

export const identifyChatUser: SupportChat['identifyChatUser'] = (...args) =>
  recordCall('supportChat', 'identifyChatUser', ...args);

export const setChatUser: SupportChat['setChatUser'] = (user) =>
  recordCall('supportChat', 'setChatUser', user);

export const setChatUserProperties: SupportChat['setChatUserProperties'] = (properties) =>
  recordCall('supportChat', 'setChatUserProperties', properties);

export const getUnreadCount: SupportChat['getUnreadCount'] = async () => ({
  count: platformDouble.answers.unreadChatMessages,
  status: true,
});

export const getRestoreId: SupportChat['getRestoreId'] = async () => restoreId;

export const onRestoreIdGenerated: SupportChat['onRestoreIdGenerated'] = (listener) =>
  onDelivery('chatRestoreId', (id) => {
    restoreId = id;
    listener();
  });

export const showConversations: SupportChat['showConversations'] = (tags) => {
  recordCall('supportChat', 'showConversations', tags);
  showNativeAlert('Support chat', 'Conversations open only in the phone app.', [{ text: 'OK' }]);
};

export const resetChatUser: SupportChat['resetChatUser'] = () => recordCall('supportChat', 'resetChatUser');
