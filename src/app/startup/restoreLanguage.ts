import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import i18n from '@/i18n';

/** Brings back the language that was chosen on this phone; without its texts the app speaks English. */
export async function restoreLanguage(): Promise<void> {
  const language = await appStorage.getItem(STORAGE_KEYS.LANGUAGE).catch(() => null);
  if (language && language !== 'en') await i18n.changeLanguage(language).catch(() => {});
}
