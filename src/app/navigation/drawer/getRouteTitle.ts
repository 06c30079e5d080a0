import type { Translate } from '@/i18n/createI18n';
import { startCase } from '@/ui/text/textCase';

/** Keys that have capitals, and whose translations are spelt as they are to be shown. */
const AS_TRANSLATED = ['Check_in_history'];

/** What a drawer route is called, in the panel and in its header. */
export const getRouteTitle = (t: Translate, label = '') =>
  AS_TRANSLATED.includes(label) ? t(label) : startCase(t(label.toLowerCase()));
