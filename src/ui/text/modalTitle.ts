import type { Translate } from '@/i18n/createI18n';
import { startCase } from './textCase';

/** The usual title of a modal route: a key's translation in start case. */
export const modalTitle = (key: string) => (t: Translate) => startCase(t(key));
