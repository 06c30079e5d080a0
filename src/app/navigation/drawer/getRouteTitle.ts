import type { Translate } from '@/i18n/createI18n';
import { startCase } from '@/ui/text/textCase';

/** What a drawer route is called, in the panel and in its header. */
export const getRouteTitle = (t: Translate, label = '') => startCase(t(label.toLowerCase()));
