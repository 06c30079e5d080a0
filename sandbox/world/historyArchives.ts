import { gzipSync } from 'node:zlib';
import { tarArchive } from '../files/tarArchive';
import { DAY, HOUR } from './fleet/calendar';
import { historyRecordsBetween } from './fleet/historyRecords';
import type { Period } from './fleet/stretches';
import type { Vehicle } from './fleet/vehicles';
import type { RegionWorld } from './regionWorld';

/** Clients draw the line 61 days before their own midnight, so the two stores overlap around it. */
export const KEPT_RECENT_FOR = 63 * DAY;
const ARCHIVED_AFTER = 60 * DAY;
const FILE_SPAN = 6 * HOUR;

/** Presigned addresses of the files that touch a period. Each is packed when it is first asked for. */
export function listArchives(
  { objects, clock }: RegionWorld,
  vehicle: Vehicle,
  { from, to }: Period,
): string[] {
  const addresses: string[] = [];
  const last = Math.min(to, clock.now() - ARCHIVED_AFTER);
  for (let start = from - (from % FILE_SPAN); start <= last; start += FILE_SPAN) {
    const name = `history/${vehicle.id}/${start}.json.gz`;
    if (!objects.get(name)) {
      const records = historyRecordsBetween(vehicle, start, start + FILE_SPAN);
      if (records.length === 0) continue;
      const body = gzipSync(tarArchive('history.json', JSON.stringify(records)));
      objects.put(name, { contentType: 'application/gzip', body });
    }
    addresses.push(objects.presign('GET', name));
  }
  return addresses;
}
