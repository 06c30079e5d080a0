/** Small secrets in the phone's own key store. */
export interface SecretStore {
  readSecret(name: string): Promise<string | null>;
  writeSecret(name: string, value: string): Promise<void>;
}
