/*
 * Fetches the published banners as one JSON object from the assets host, from the test file or the
 * live one, and rejects on an empty answer, so a caller gets an object or an error.
 */
import { ASSETS_URL } from '@/core/env/constants';
import { httpGet } from '@/core/http/httpGet';
import type { OutageBannerRecord } from '../bannerRules';

/** Banners by the key of the app that they are for. */
type OutageMeta = Record<string, Partial<OutageBannerRecord>[] | undefined>;

export async function getOutageMeta({
  isTest,
  signal,
}: {
  isTest: boolean;
  signal?: AbortSignal;
}): Promise<OutageMeta> {
  const file = isTest ? 'meta/banner-test-2.json' : 'meta/banner1.json';
  const meta = await httpGet<OutageMeta>(`${ASSETS_URL}${file}`, { signal });
  if (!meta) throw new Error('No notices came');
  return meta;
}
