import { useEffect } from 'react';
import { appStorage } from '@/core/storage/appStorage';
import i18n from '@/i18n';

/** Brings back the language that was chosen on this phone. */
export function useLanguage(): void {
  useEffect(() => {
    appStorage
      .getItem('language')
      .then((language) => (language && language !== 'en' ? i18n.changeLanguage(language) : undefined))
      .catch(() => {});
  }, []);
}
