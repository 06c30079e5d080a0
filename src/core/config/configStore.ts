import { buildConfig } from '@/core/env/buildConfig';
import type { AccountConfig, SelectedAccount } from '@/core/records/account';
import type { FeaturesByUserType } from '@/core/records/featureSwitches';
import type { UserRecord } from '@/core/records/user';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { tidyUser } from './tidyUser';

export interface SupportInfo {
  phone: string;
  email: string;
}

/** What every request and many screens need to know about the session. */
export interface ConfigRecord {
  /** Null when the phone holds no saved session. */
  token: string | null;
  accountId: string | null;
  /** Ends in "/"; every endpoint's path is appended to it. */
  baseUrl: string;
  storage?: KeyValueStore;
  user: UserRecord | null;
  account: SelectedAccount | null;
  accountConfig: AccountConfig | null;
  supportInfo: SupportInfo | null;
  /** Feature switches by user type. */
  userTypeFeatureConfig: FeaturesByUserType | null;
}

type ConfigChanges = Partial<ConfigRecord>;
export type ConfigOverrides = Partial<Pick<ConfigRecord, 'token' | 'accountId' | 'baseUrl' | 'storage'>>;
export type ConfigListener = (
  changes: ConfigChanges,
  records: { oldConfig: ConfigRecord; newConfig: ConfigRecord },
) => void;

const withSlash = (url: string) => (url.endsWith('/') ? url : `${url}/`);

let record: ConfigRecord = {
  token: '',
  accountId: '',
  baseUrl: withSlash(buildConfig.BASE_URL),
  user: null,
  account: null,
  accountConfig: null,
  supportInfo: null,
  userTypeFeatureConfig: null,
};
let listeners: ConfigListener[] = [];
let tokenWrites = 0;

/** A copy of the record, in which a caller's own token, base URL, account or storage win. */
export function getConfig(overrides: ConfigOverrides = {}): ConfigRecord {
  const config = { ...record };
  if (overrides.token) config.token = overrides.token;
  if (overrides.baseUrl) config.baseUrl = overrides.baseUrl;
  if (overrides.accountId || overrides.accountId === null) config.accountId = overrides.accountId;
  if (overrides.storage) config.storage = overrides.storage;
  return config;
}

const isAccountId = (value: unknown): value is string | null =>
  value === null || (typeof value === 'string' && value.trim() !== '');

/** Takes over the given fields; null is a value, an absent field changes nothing. */
export function setConfig(changes: ConfigChanges): void {
  const oldConfig = getConfig();
  const next = { ...record };

  if (changes.token !== undefined) {
    tokenWrites += 1;
    next.token = changes.token;
    if (changes.token) record.storage?.setItem(STORAGE_KEYS.TOKEN, changes.token).catch(() => {});
  }
  if (isAccountId(changes.accountId)) next.accountId = changes.accountId;
  // An account's settings don't pass on to the next one.
  if (next.accountId !== record.accountId) next.accountConfig = null;
  if (changes.baseUrl !== undefined) next.baseUrl = withSlash(changes.baseUrl);
  if (changes.user !== undefined) next.user = changes.user && tidyUser(changes.user);
  if (changes.account !== undefined) next.account = changes.account;
  if (changes.accountConfig !== undefined) next.accountConfig = changes.accountConfig;
  if (changes.supportInfo !== undefined) next.supportInfo = changes.supportInfo;
  if (changes.userTypeFeatureConfig !== undefined) next.userTypeFeatureConfig = changes.userTypeFeatureConfig;
  if (changes.storage !== undefined) next.storage = changes.storage;

  record = next;
  if (changes.storage && !changes.token) void restoreToken(changes.storage);
  for (const listener of [...listeners]) listener(changes, { oldConfig, newConfig: getConfig() });
}

/** A token set while the saved one was being read is the newer of the two and stays. */
async function restoreToken(storage: KeyValueStore): Promise<void> {
  const writesBefore = tokenWrites;
  const token = await storage.getItem(STORAGE_KEYS.TOKEN).catch(() => null);
  if (writesBefore === tokenWrites) record = { ...record, token };
}

export function onConfigUpdate(listener: ConfigListener): void {
  listeners = [...listeners, listener];
}

export function removeUpdateListener(listener: ConfigListener): void {
  listeners = listeners.filter((entry) => entry !== listener);
}
