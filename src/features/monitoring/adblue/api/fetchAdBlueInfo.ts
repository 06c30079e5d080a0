import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { TankQuery } from '@/features/monitoring/fuel/api/getFuelInfo';
import type { AdBlueInfo } from '../types';

/** Levels and events of a period. Gives the body whatever its code, and nothing when none came. */
export function fetchAdBlueInfo(query: TankQuery) {
  const { vid, start, end, ignore, signal } = query;
  return getOwn<AdBlueInfo>(
    pathOf`adblue/info/${vid}/${start}/${end}/?`,
    {
      ignore: ignore === false ? false : undefined,
    },
    { as: query, signal, takesRefusal: true },
  );
}
