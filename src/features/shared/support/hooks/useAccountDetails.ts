/*
 * Gathers account and user fields into one flat object, which `useChatIdentity` turns into text to
 * notice changes.
 */
import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useAccountConfigValue } from '@/core/store/selectors';

interface AccountDetails {
  accountId: string;
  account_level?: string;
  account_name?: string;
  role?: string;
  type?: string;
}

/** What the support team sees about the account that a person writes from. */
export function useAccountDetails(): AccountDetails {
  const accountId = useCurrentAccountIdInConfig();
  const user = useUserInConfig();
  // `||` turns null and empty text into undefined, and `JSON.stringify` then drops those keys.
  // Only `accountId` has a fallback, and the lookups use the raw id.
  return {
    accountId: accountId || 'no-account',
    account_level: useAccountConfigValue('marsolv_level', accountId) || undefined,
    account_name: useAccountConfigValue('display_name', accountId) || undefined,
    role: user?.role || undefined,
    type: user?.type || undefined,
  };
}
