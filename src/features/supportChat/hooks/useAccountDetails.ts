/*
 * Combines the current account's id and settings with the user's role and type. Without an id the
 * result says "no-account", while the settings are still looked up with the id as it came.
 */
import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useAccountConfigValue } from '@/core/store/selectors';

export interface AccountDetails {
  accountId: string;
  account_level?: string;
  account_name?: string;
  role?: string;
  type?: string;
}

/**
 * Settings are of unknown type: a text is kept, a number such as 5 becomes undefined.
 */
const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** What the support team sees about the account that a person writes from. */
export function useAccountDetails(): AccountDetails {
  const accountId = useCurrentAccountIdInConfig();
  const user = useUserInConfig();
  return {
    accountId: accountId || 'no-account',
    account_level: textOf(useAccountConfigValue('marsolv_level', accountId)),
    account_name: textOf(useAccountConfigValue('display_name', accountId)),
    role: textOf(user?.role),
    type: textOf(user?.type),
  };
}
