import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';
import type { FuelInfo } from '../types';

export interface TankQuery extends Omit<ConfigOverrides, 'storage'> {
  vid: string;
  start: number;
  end: number;
  /** Only false is sent: it leaves the ignored events out. */
  ignore?: boolean;
  signal?: AbortSignal;
}

/** Levels and events of a period. Gives the body whatever its code, and nothing when none came. */
export function getFuelInfoAPI(query: TankQuery & { verified?: boolean; testIndex: boolean }) {
  const { vid, start, end, ignore, verified, testIndex, signal } = query;
  const { baseUrl, token, accountId } = getConfig(query);
  const url = withQuery(baseUrl + pathOf`fuel/infoV2/${vid}/${start}/${end}/?`, {
    testIndex,
    ignore: ignore === false ? false : undefined,
    verified,
  });
  return httpGet<FuelInfo>(url, { token, accountId, signal });
}
