import type { Settings } from '@/core/env/settings';

/** Each maker's build has a project of its own at the push service. Empty in a build without pushes. */
export function getPushAppId(settings: Settings): string {
  const ofPartner: Partial<Record<string, string>> = {
    ortex: settings.ORTEX_ONESIGNAL_APP_ID,
    zelt: settings.ZELT_ONESIGNAL_APP_ID,
  };
  return settings.ONESIGNAL_APP_ID || (ofPartner[settings.THIRD_PARTY] ?? settings.MARSOLV_ONESIGNAL_APP_ID);
}
