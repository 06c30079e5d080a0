/*
 * Fetches a region's configuration and picks from it the support contact for the brand of this
 * build. The request goes out without a session, and parts of the answer may be missing, in which
 * case the contact falls back to empty strings.
 */
import type { SupportInfo } from '@/core/config/configStore';
import { isOrtexBuild } from '@/core/env/variants';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import type { FeaturesByUserType } from '@/core/records/featureSwitches';
import type { PhoneNumber } from '@/core/records/user';

type Brand = 'marsolv' | 'ortex';

interface RegionalConfig {
  support_info?: {
    phone?: Partial<Record<Brand, PhoneNumber>>;
    email?: Partial<Record<Brand, string>>;
  };
  user_type_feature_access_config?: FeaturesByUserType;
}

export async function getRegionalConfig({
  baseUrl,
  signal,
}: {
  baseUrl?: string;
  signal?: AbortSignal;
}): Promise<RegionalConfig | undefined> {
  return (
    await getOwn<ResponseEnvelope<RegionalConfig>>(
      'utils/regional/configurations',
      {},
      { as: { baseUrl }, without: 'session', signal },
    )
  ).result;
}

/** The support contact of this build's brand. */
export function getCustomerSupportInfo(supportInfo: RegionalConfig['support_info']): SupportInfo {
  const brand: Brand = isOrtexBuild ? 'ortex' : 'marsolv';
  // Country code and number are joined with nothing between them: +91 and 20 give +9120, and a
  // missing code leaves just the number.
  const phone = supportInfo?.phone?.[brand];
  return {
    phone: `${phone?.country_code ?? ''}${phone?.phone ?? ''}`,
    email: supportInfo?.email?.[brand] ?? '',
  };
}
