import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecretStore } from './types';

/** iOS can start an app while the phone is locked, where entries of the usual kind can't be read. */
const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const readSecret: SecretStore['readSecret'] = (name) => getItemAsync(name);
export const writeSecret: SecretStore['writeSecret'] = (name, value) => setItemAsync(name, value, OPTIONS);
