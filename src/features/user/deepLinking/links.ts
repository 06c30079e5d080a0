import { buildConfig } from '@/core/env/buildConfig';
import { isBrismarInstaller } from '@/core/env/variants';

const { WEB_APP_DOMAIN, SHORT_LINK_DOMAIN } = buildConfig;

/** Whether a web address lies on a domain or one of its subdomains; an empty domain has none. */
function isOn(domain: string, link: string): boolean {
  if (domain === '' || !/^https?:/i.test(link) || !URL.canParse(link)) return false;
  const { hostname } = new URL(link);
  return hostname === domain || hostname.endsWith(`.${domain}`);
}

export const isShortLink = (link: string) => isOn(SHORT_LINK_DOMAIN, link);
/** Links lead to the fleet's screens, which the installer's build never shows. */
export const isAppLink = (link: string) =>
  !isBrismarInstaller && (isShortLink(link) || isOn(WEB_APP_DOMAIN, link));

/** The token as it stands in the link, still encoded. */
export const getTempToken = (link: string) => /temp_token=([^&#]*)/.exec(link)?.[1] || undefined;
