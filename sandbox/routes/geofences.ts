import { z } from 'zod';
import { SPREADSHEET_TYPE, spreadsheet } from '../files/spreadsheet';
import { FileAnswer, get, signedIn } from '../server/endpoint';
import { geofencesOf } from '../world/geofences';
import type { RegionId } from '../world/regions';

/** "*" asks for every name. */
export function geofenceSheet(region: RegionId, search: string): Uint8Array {
  const rows = geofencesOf(region)
    .filter(({ tag }) => search === '*' || tag.toLowerCase().includes(search.toLowerCase()))
    .map(({ tag, fence_center: { latitude, longitude }, radius, is_hub }) => [
      tag,
      latitude,
      longitude,
      radius,
      is_hub ? 'Yes' : 'No',
    ]);
  return spreadsheet('Geofences', [['Name', 'Latitude', 'Longitude', 'Radius (m)', 'Hub'], ...rows]);
}

export const geofenceEndpoints = [
  get(
    'geofence/exportV2',
    z.strictObject({ status: z.literal('*'), query: z.string().min(1) }),
    signedIn(({ region, query }) => new FileAnswer(SPREADSHEET_TYPE, geofenceSheet(region.id, query.query))),
  ),
];
