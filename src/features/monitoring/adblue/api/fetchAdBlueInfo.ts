import { dropNulls } from '@/core/http/dropNulls';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { TankQuery } from '@/features/monitoring/fuel/api/getFuelInfo';
import type { AdBlueInfo } from '../types';

/** Levels and events of a period. Gives the body whatever its code, and nothing when none came. */
export async function fetchAdBlueInfo(query: TankQuery): Promise<AdBlueInfo | undefined> {
  const { vid, start, end, ignore, signal } = query;
  const answer = await getOwn<AdBlueInfo>(
    pathOf`adblue/info/${vid}/${start}/${end}/?`,
    {
      ignore: ignore === false ? false : undefined,
    },
    { as: query, signal, takesRefusal: true },
  );
  if (!answer?.result) return answer;
  const { levels, alerts } = answer.result;
  return { ...answer, result: { levels: dropNulls(levels), alerts: { logs: dropNulls(alerts?.logs) } } };
}
