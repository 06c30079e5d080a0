import type { ConfigOverrides } from '@/core/config/configStore';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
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
  return getOwn<FuelInfo>(
    pathOf`fuel/infoV2/${vid}/${start}/${end}/?`,
    {
      testIndex,
      ignore: ignore === false ? false : undefined,
      verified,
    },
    { as: query, signal, takesRefusal: true },
  );
}
