import type { Translate } from '@/i18n/createI18n';
import { translateTitle } from '@/i18n/translateTitle';
import type { ShareableMessage } from './api/getShareableLink';

export interface ShareTexts {
  title: string;
  description: string;
  link: string;
  /** All three as one message. */
  shareText: string;
}

export const NO_TEXTS: ShareTexts = { title: '', description: '', link: '', shareText: '' };

/** Nothing for a message without content. */
export function readShareTexts({
  title = '',
  content,
  url: link = '',
}: ShareableMessage = {}): ShareTexts | undefined {
  if (typeof content !== 'string') return undefined;
  const description = content.replace('Click here for more details', '');
  return {
    title,
    description: description.replace(/^[\r\n]+|[\r\n]+$/g, ''),
    link,
    shareText: `${title}\n\n${description}\n${link}`,
  };
}

/** Without a title the id tells what is shared: it is a vehicle's id, a type and a time, between hyphens. */
export function getShareHeading(title: string, entityId: string | undefined, t: Translate): string {
  const type = entityId?.split('-')[1]?.replaceAll('_', ' ').replace('chori', 'theft');
  const subject = title ? translateTitle(title, t) : type && `${t(type)} ${t('Details')}`;
  return subject ? `${t('Share ')} ${subject}`.replace('  ', ' ') : t('Share Details');
}
