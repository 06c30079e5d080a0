import type { UserRecord } from '@/core/records/user';

export interface OutageBannerRecord {
  /** The banner's window in epoch milliseconds, both ends included. */
  startTime: number;
  endTime: number;
  isEnabled: boolean;
  bannerText: string;
  bannerType: string;
  clickableText: string;
  url: string;
  /** Shown to everybody everywhere, whatever `isEnabled` says. */
  showAll: boolean;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The file is written by hand: what an entry leaves out, or gives as something else, has its empty value. */
export const completeBanner = (entry: Partial<OutageBannerRecord> | null): OutageBannerRecord => ({
  startTime: Number(entry?.startTime) || 0,
  endTime: Number(entry?.endTime) || 0,
  isEnabled: Boolean(entry?.isEnabled),
  bannerText: textOf(entry?.bannerText),
  bannerType: textOf(entry?.bannerType),
  clickableText: textOf(entry?.clickableText),
  url: textOf(entry?.url),
  showAll: Boolean(entry?.showAll),
});

export interface BannerAudience {
  isAmerican: boolean;
  isEuropean: boolean;
  currentScreen: string;
  isLoadingAccounts: boolean;
  /** Parent of the account that the user works in. */
  accountParent: string;
  excludedParent: string;
  user: UserRecord | null | undefined;
}

const MAX_SHOWN = 2;
const TYPES_WITH_LINKS = ['customer_parent', 'customer', 'marsolv'];

type BannerStatus = 'pre_outage' | 'general_info' | 'post_outage';

export function returnBannerStatus(startTime: number, endTime: number, now = Date.now()): BannerStatus {
  if (now > endTime) return 'post_outage';
  return now < startTime ? 'pre_outage' : 'general_info';
}

/** Banners with a link are for those who manage an account, once it is known which. */
function maySeeLink({
  currentScreen,
  isLoadingAccounts,
  accountParent,
  excludedParent,
  user,
}: BannerAudience) {
  const isExcluded = excludedParent !== '' && accountParent.includes(excludedParent);
  const managesAccounts = user?.role === 'admin' && TYPES_WITH_LINKS.includes(user.type ?? '');
  return !isLoadingAccounts && currentScreen !== 'AccountScreen' && !isExcluded && managesAccounts;
}

function isVisible(banner: OutageBannerRecord, audience: BannerAudience): boolean {
  if (returnBannerStatus(banner.startTime, banner.endTime) !== 'general_info') return false;
  if (banner.showAll) return true;
  if (!banner.isEnabled || audience.isAmerican || audience.isEuropean) return false;
  return !banner.clickableText || maySeeLink(audience);
}

export const getShownBanners = (banners: OutageBannerRecord[], audience: BannerAudience) =>
  banners.filter((banner) => isVisible(banner, audience)).slice(0, MAX_SHOWN);
