import { useEffect } from 'react';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { loadRegionalConfig } from '../loadRegionalConfig';

/** Loads the region's support contact and feature switches, anew when the region changes. */
export function useRegionalConfig(): void {
  const baseUrl = useBaseUrlInConfig();

  useEffect(() => {
    const request = new AbortController();
    void loadRegionalConfig({ baseUrl, signal: request.signal });
    return () => request.abort();
  }, [baseUrl]);
}
