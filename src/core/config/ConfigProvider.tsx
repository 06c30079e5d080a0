/*
 * Mirrors the config store in React state and shares it through contexts. A call of setConfig
 * reaches the listener registered here, which puts the new record into the state; the hooks at the
 * end read from the contexts.
 */
import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import type { AccessConfig } from '@/core/records/user';
import {
  type ConfigListener,
  type ConfigRecord,
  getConfig,
  onConfigUpdate,
  removeUpdateListener,
} from './configStore';

/** Outside any provider the hooks return nothing. */
const ConfigContext = createContext<ConfigRecord | undefined>(undefined);
const UserContext = createContext<ConfigRecord['user'] | undefined>(undefined);
const AccessContext = createContext<AccessConfig | undefined>(undefined);
const AccountContext = createContext<ConfigRecord['account'] | undefined>(undefined);
const AccountConfigContext = createContext<ConfigRecord['accountConfig'] | undefined>(undefined);
const BaseUrlContext = createContext<string | undefined>(undefined);
const TokenContext = createContext<string | null | undefined>(undefined);
const AccountIdContext = createContext<string | null | undefined>(undefined);

/**
 * One shared object, because a fresh {} on each render would count as a change and redraw the
 * readers of AccessContext.
 */
const NO_ACCESS_CONFIG: AccessConfig = {};

/** One context for each field, so that a change redraws only those who read that field. */
export function ConfigProvider({ children }: { children: ReactNode }) {
  const [config, setState] = useState(getConfig);

  useLayoutEffect(() => {
    // newConfig is a new copy on each call, so even setConfig({}) renders the provider again.
    // Contexts whose field is still the same value leave their readers alone.
    const listener: ConfigListener = (_changes, { newConfig }) => setState(newConfig);
    onConfigUpdate(listener);
    // The store removes listeners by identity, so this must be the very function that was
    // registered.
    return () => removeUpdateListener(listener);
  }, []);

  return (
    <ConfigContext value={config}>
      <UserContext value={config.user}>
        <AccessContext value={config.user?.access_config ?? NO_ACCESS_CONFIG}>
          <AccountContext value={config.account}>
            <AccountConfigContext value={config.accountConfig}>
              <BaseUrlContext value={config.baseUrl}>
                <TokenContext value={config.token}>
                  <AccountIdContext value={config.accountId}>{children}</AccountIdContext>
                </TokenContext>
              </BaseUrlContext>
            </AccountConfigContext>
          </AccountContext>
        </AccessContext>
      </UserContext>
    </ConfigContext>
  );
}

/**
 * Redraws its reader after each setConfig, since the record is always a new object; prefer a hook
 * for a single field where one exists.
 */
export const useConfig = () => useContext(ConfigContext);
export const useUserInConfig = () => useContext(UserContext);
export const useAccessConfig = () => useContext(AccessContext);
export const useAccountInConfig = () => useContext(AccountContext);
export const useAccountConfigInConfig = () => useContext(AccountConfigContext);
export const useBaseUrlInConfig = () => useContext(BaseUrlContext);
export const useTokenInConfig = () => useContext(TokenContext);
export const useCurrentAccountIdInConfig = () => useContext(AccountIdContext);
