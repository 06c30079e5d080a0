import spanish from '../../src/i18n/tables/es';
import french from '../../src/i18n/tables/fr_ca';
import turkish from '../../src/i18n/tables/tr';
import { countReports, type Outcome } from './outcome';
import { findTranslationKeys } from './translationKeys/findTranslationKeys';
import { readAppSources } from './translationKeys/readAppSources';

const WHOLE_TABLES = { fr_ca: french, es: spanish, tr: turkish };

/** The languages that people can choose have a text for every key that the sources write out. */
export async function checkTranslations(): Promise<Outcome> {
  const { keys } = findTranslationKeys(readAppSources());
  if (keys.size === 0) return countReports(['No keys were found.']);
  return countReports(
    Object.entries(WHOLE_TABLES).map(([code, { translation }]) =>
      [...keys]
        .filter(([key]) => !Object.hasOwn(translation, key))
        .map(([key, [place]]) => `${place}: src/i18n/tables/${code}.ts lacks "${key}"`)
        .join('\n'),
    ),
  );
}
