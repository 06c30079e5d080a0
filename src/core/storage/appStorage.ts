import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { getRandomBytes } from 'expo-crypto';
import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { readSecret, writeSecret } from '@/platform/secrets';
import { STORAGE_KEYS } from './storageKeys';

/** Whoever reads the phone's files must not find a session in them. */
const ENCRYPTED_KEYS = new Set<string>([STORAGE_KEYS.TOKEN, STORAGE_KEYS.USER]);
const KEY_NAME = 'storage-key';
const NONCE_LENGTH = 24;

let storageKey: Promise<Uint8Array> | undefined;

/** A key is kept from its first use on; a failure is not, so that the next use tries again. */
function keepKey(load: () => Promise<Uint8Array>): Promise<Uint8Array> {
  storageKey ??= load().catch((error: unknown) => {
    storageKey = undefined;
    throw error;
  });
  return storageKey;
}

async function createKey(): Promise<Uint8Array> {
  const key = getRandomBytes(32);
  await writeSecret(KEY_NAME, bytesToHex(key));
  return key;
}

async function readOrCreateKey(): Promise<Uint8Array> {
  const saved = await readSecret(KEY_NAME);
  return saved ? hexToBytes(saved) : createKey();
}

const getKey = () => keepKey(readOrCreateKey);
/** What a broken key has sealed is lost in any case; no login must fail for it. */
const getKeyForWriting = () => getKey().catch(() => keepKey(createKey));

async function encrypt(text: string): Promise<string> {
  const nonce = getRandomBytes(NONCE_LENGTH);
  const sealed = xchacha20poly1305(await getKeyForWriting(), nonce).encrypt(utf8ToBytes(text));
  return bytesToHex(concatBytes(nonce, sealed));
}

/** A value that this phone's key doesn't open reads as missing. */
async function decrypt(text: string): Promise<string | null> {
  try {
    const bytes = hexToBytes(text);
    const cipher = xchacha20poly1305(await getKey(), bytes.subarray(0, NONCE_LENGTH));
    return bytesToUtf8(cipher.decrypt(bytes.subarray(NONCE_LENGTH)));
  } catch {
    return null;
  }
}

/** The app's only lasting store: texts by key. */
export const appStorage: KeyValueStore = {
  async getItem(key) {
    const value = await keyValueStore.getItem(key);
    return value !== null && ENCRYPTED_KEYS.has(key) ? decrypt(value) : value;
  },
  async setItem(key, value) {
    await keyValueStore.setItem(key, ENCRYPTED_KEYS.has(key) ? await encrypt(value) : value);
  },
  removeItem: (key) => keyValueStore.removeItem(key),
};
