import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import i18n from '@/i18n';
import { getTimeZone } from '@/platform/device';

export type Headers = Record<string, string>;

export const TOKEN_HEADER = 'Marsolv-User-Token';

export const getTimeZoneAndLangHeaders = (): Headers => ({
  'marsolv-user-tz': getTimeZone(),
  'Marsolv-User-Lang': i18n.language || 'en',
});

function getBuildHeaders(): Headers {
  if (isOrtexBuild) return { 'marsolv-client': 'ortex_app', 'payments-enabled': 'true' };
  if (isZeltBuild) return { 'marsolv-client': 'zelt_app' };
  return {};
}

export const getCommonHeaders = (): Headers => ({
  ...getTimeZoneAndLangHeaders(),
  'Marsolv-Session-Type': 'mobile',
  ...getBuildHeaders(),
});
