/*
 * Fetches the notices for the app's key and keeps them, completed, in the state of the component
 * that calls the hook. A change of region changes the key and so starts a new request.
 */
import { useEffect, useState } from 'react';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { buildConfig } from '@/core/env/buildConfig';
import { isAmericanUrl, isEuropeanUrl } from '@/core/env/regions';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { getOutageMeta } from '../api/outageMeta';
import { completeBanner, type OutageBannerRecord } from '../bannerRules';

/**
 * The order counts: an Ortex build keeps its key in any region, while a Zelt build on an American
 * address gets `app-marsolv-us`.
 */
function getAppKey(baseUrl: string | undefined): string {
  if (isOrtexBuild) return 'app-ortex';
  if (isAmericanUrl(baseUrl)) return 'app-marsolv-us';
  if (isEuropeanUrl(baseUrl)) return 'app-marsolv-eu';
  return isZeltBuild ? 'app-zelt' : 'app-marsolv';
}

const isTest = buildConfig.ENV === 'alpha' || buildConfig.ENV === 'beta';

/** The banners that the operator has published for this app; a closed one stays closed until they are fetched again. */
export function useOutageApi() {
  const appKey = getAppKey(useBaseUrlInConfig());
  const [outageInfo, setOutageInfo] = useState<OutageBannerRecord[]>([]);

  useEffect(() => {
    const request = new AbortController();
    getOutageMeta({ isTest, signal: request.signal })
      .then((meta) => {
        // A key without an array empties the list; a failed request leaves it as it was.
        const banners = meta[appKey];
        setOutageInfo(Array.isArray(banners) ? banners.map(completeBanner) : []);
      })
      // No notice is worth an error message.
      .catch(() => {});
    // Otherwise an answer for the former key could come last and replace the new banners.
    return () => request.abort();
  }, [appKey]);

  // Compares by identity, so the argument must be an object from `outageInfo`, not a copy.
  const hideBanner = (hidden: OutageBannerRecord) =>
    setOutageInfo((banners) => banners.filter((banner) => banner !== hidden));

  return { outageInfo, hideBanner };
}
