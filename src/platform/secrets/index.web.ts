import type { SecretStore } from './types';

// A browser has no key store: here secrets are as safe as everything else that the page keeps.
const keyOf = (name: string) => `secret:${name}`;

export const readSecret: SecretStore['readSecret'] = async (name) => localStorage.getItem(keyOf(name));
export const writeSecret: SecretStore['writeSecret'] = async (name, value) =>
  localStorage.setItem(keyOf(name), value);
