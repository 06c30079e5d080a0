import { type ConfigOverrides, getConfig, setConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { messageOf } from '@/core/http/failure';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { getUserByTokenAPI, type UserByTokenAnswer } from './getUserByToken';

export type TokenCheck =
  | { valid: true; result: UserByTokenAnswer }
  /** The back end refused the token. */
  | { valid: false; error: ResponseEnvelope }
  /** There is no token, or no answer came. */
  | { valid: null; error: string };

interface StoredSession {
  token: string | null;
  baseUrl: string | null;
}

const withSlash = (url: string) => (url.endsWith('/') ? url : `${url}/`);

/** The session that this phone kept, with the region that it belongs to. */
export async function readStoredSession(overrides: ConfigOverrides = {}): Promise<StoredSession> {
  const { storage } = getConfig(overrides);
  const [token = null, baseUrl = null] = await Promise.all([
    storage?.getItem(STORAGE_KEYS.TOKEN),
    storage?.getItem(STORAGE_KEYS.BASE_URL),
  ]);
  return { token, baseUrl: baseUrl && withSlash(baseUrl) };
}

const isRefusal = (failure: unknown): failure is ResponseEnvelope =>
  typeof failure === 'object' && failure !== null && 'status' in failure && !(failure instanceof Error);

/**
 * Asks the back end whether the saved session still stands. When it does, the configuration holds the user and the
 * session's region before this resolves; it never rejects.
 */
export async function validateStoredToken(overrides: ConfigOverrides = {}): Promise<TokenCheck> {
  try {
    const stored = await readStoredSession(overrides);
    const token = overrides.token || stored.token;
    if (!token) throw new Error('No token found');

    const baseUrl = stored.baseUrl || withSlash(getConfig(overrides).baseUrl);
    const result = await getUserByTokenAPI({ token, baseUrl });
    setConfig({ user: result.user, ...(stored.baseUrl ? { baseUrl: stored.baseUrl } : {}) });
    return { valid: true, result };
  } catch (failure) {
    if (isRefusal(failure)) return { valid: false, error: failure };
    return { valid: null, error: messageOf(failure) ?? "Couldn't fetch" };
  }
}
