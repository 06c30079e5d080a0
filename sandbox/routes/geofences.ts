import { z } from 'zod';
import { SPREADSHEET_TYPE, spreadsheet } from '../files/spreadsheet';
import { FileAnswer, get, noQuery, post, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { matchesSearch } from '../server/matchesSearch';
import { pageOf, pageQuery } from '../server/paging';
import { vehiclesOpenTo } from '../world/access';
import { stateAt } from '../world/fleet/states';
import { type Geofence, geofencesOf } from '../world/geofences';
import { hubsOf, kmToHub } from '../world/hubs';
import type { RegionId } from '../world/regions';

/** "*" asks for every name. */
export function geofenceSheet(region: RegionId, search: string): Uint8Array {
  const rows = geofencesOf(region)
    .filter(({ tag }) => matchesSearch(search, tag))
    .map(({ tag, fence_center: { latitude, longitude }, radius, is_hub }) => [
      tag,
      latitude,
      longitude,
      radius,
      is_hub ? 'Yes' : 'No',
    ]);
  return spreadsheet('Geofences', [['Name', 'Latitude', 'Longitude', 'Radius (m)', 'Hub'], ...rows]);
}

/** The nearest first; 0 metres for a hub that the position lies in. */
const distancesTo = (hubs: readonly Geofence[], position: { lat: number; lng: number }) =>
  hubs
    .map((hub) => {
      const metres = Math.round(kmToHub(hub, position) * 1000);
      return { hub_id: hub.id, hub_name: hub.tag, distance: metres <= hub.radius ? 0 : metres };
    })
    .sort((a, b) => a.distance - b.distance);

const TYPES = { hub: 'Hub', warehouse: 'Warehouse', fuel_station: 'Fuel Station', other: 'Other' };
const yesOrNo = z.enum(['true', 'false']).optional();
const positive = z.coerce.number().positive();

export const geofenceEndpoints = [
  get(
    'geofence/listV2',
    z.strictObject({ ...pageQuery, query: z.string().min(1), otv_tab: yesOrNo }),
    signedIn(({ region, query }) => {
      const found = geofencesOf(region.id).filter(({ tag }) => matchesSearch(query.query, tag));
      const { page, paging } = pageOf(found, query);
      return ok({ gf: page, paging });
    }),
  ),

  get(
    'geofence/getTypes',
    noQuery,
    signedIn(() => ok({ result: { types: TYPES } })),
  ),

  post(
    'vehicle/getnearestgeofencedistance',
    z.strictObject({
      lastloc: yesOrNo,
      geofence_count: positive.default(1),
      /** Metres within which hubs count. */
      distance: positive.optional(),
      use_geokdbush: z.literal('true'),
    }),
    z.strictObject({ vids: z.array(z.string().min(1)) }),
    signedIn(({ region, person, query: { geofence_count, distance: reach = Infinity }, body }) => {
      const asked = new Set(body.vids);
      const hubs = hubsOf(region);
      const now = region.clock.now();
      const entries = vehiclesOpenTo(person, region.vehicles)
        .filter(({ id }) => asked.has(id))
        .map((vehicle) => {
          const near = distancesTo(hubs, stateAt(vehicle, now).report);
          return [vehicle.id, near.filter(({ distance }) => distance <= reach).slice(0, geofence_count)];
        });
      return ok({ result: Object.fromEntries(entries) });
    }),
  ),

  get(
    'geofence/exportV2',
    z.strictObject({ status: z.literal('*'), query: z.string().min(1) }),
    signedIn(({ region, query }) => new FileAnswer(SPREADSHEET_TYPE, geofenceSheet(region.id, query.query))),
  ),
];
