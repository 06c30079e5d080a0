import { buildConfig } from '@/core/env/buildConfig';

const hasChat = buildConfig.FRESHCHAT_APP_ID !== '';
const TYPES_WITH_CHAT = ['marsolv', 'oem', 'oem_dealer'];

interface ChatRule {
  userType: string | undefined;
  accountLevel: string | undefined;
  /** Levels of the account that open the chat for users of every type. */
  allowedLevels: readonly string[];
  isAmerican: boolean;
}

/** The support team chats with partners and with chosen customers, but not in the USA. */
export const canUseSupportChat = ({
  userType = '',
  accountLevel = '',
  allowedLevels,
  isAmerican,
}: ChatRule) =>
  hasChat && !isAmerican && (TYPES_WITH_CHAT.includes(userType) || allowedLevels.includes(accountLevel));
