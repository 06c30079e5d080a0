import type { Call } from '../server/endpoint';
import { REGIONS } from '../world/regions';

function isKnown(timeZone: string): boolean {
  try {
    return Boolean(new Intl.DateTimeFormat('en-US', { timeZone }));
  } catch {
    return false;
  }
}

/** Days are those of the phone that asks; downloads name no zone and get the region's. */
export const timeZoneOf = ({ client: { timeZone }, region }: Call<unknown, unknown>): string =>
  timeZone && isKnown(timeZone) ? timeZone : REGIONS[region.id].timeZone;
