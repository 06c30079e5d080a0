import { setConfig } from '@/core/config/configStore';
import { onSessionEnd } from '@/core/http/sessionEra';
import { getCustomerSupportInfo, getRegionalConfig } from './api/regionalConfig';

/** Puts the region's support contact and feature switches into the configuration; it never rejects. */
export async function loadRegionalConfig(request: Parameters<typeof getRegionalConfig>[0] = {}) {
  try {
    const regional = await getRegionalConfig(request);
    setConfig({
      supportInfo: getCustomerSupportInfo(regional?.support_info),
      userTypeFeatureConfig: regional?.user_type_feature_access_config ?? {},
    });
  } catch {
    // Without an answer the contacts and switches stay as they are.
  }
}

// The next person's region may be another.
onSessionEnd(() => setConfig({ supportInfo: null, userTypeFeatureConfig: null }));
