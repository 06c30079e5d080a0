import { useEffect } from 'react';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { getCustomerSupportInfo, getRegionalConfig } from '../api/regionalConfig';

/** Puts the region's support contact and feature switches into the configuration, anew when the region changes. */
export function useRegionalConfig(): void {
  const baseUrl = useBaseUrlInConfig();

  useEffect(() => {
    const request = new AbortController();
    getRegionalConfig({ baseUrl, signal: request.signal })
      .then((regional) =>
        setConfig({
          supportInfo: getCustomerSupportInfo(regional?.support_info),
          userTypeFeatureConfig: regional?.user_type_feature_access_config ?? {},
        }),
      )
      // Without an answer the contacts and switches stay as they are.
      .catch(() => {});
    return () => request.abort();
  }, [baseUrl]);
}
