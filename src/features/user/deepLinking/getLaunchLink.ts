import { getLaunchUrl } from '@/platform/urls';
import { isAppLink } from './links';

/** The link that started the app, if one did. */
export async function getLaunchLink(): Promise<string | undefined> {
  const url = await getLaunchUrl().catch(() => null);
  return url !== null && isAppLink(url) ? url : undefined;
}
