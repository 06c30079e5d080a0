import { getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecretStore } from './types';

export const readSecret: SecretStore['readSecret'] = (name) => getItemAsync(name);
export const writeSecret: SecretStore['writeSecret'] = (name, value) => setItemAsync(name, value);
