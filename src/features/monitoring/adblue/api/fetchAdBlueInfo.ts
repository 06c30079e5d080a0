import { getConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';
import type { TankQuery } from '@/features/monitoring/fuel/api/getFuelInfo';
import type { AdBlueInfo } from '../types';

/** Levels and events of a period. Gives the body whatever its code, and nothing when none came. */
export function fetchAdBlueInfo(query: TankQuery) {
  const { vid, start, end, ignore, signal } = query;
  const { baseUrl, token, accountId } = getConfig(query);
  const url = withQuery(baseUrl + pathOf`adblue/info/${vid}/${start}/${end}/?`, {
    ignore: ignore === false ? false : undefined,
  });
  return httpGet<AdBlueInfo>(url, { token, accountId, signal });
}
