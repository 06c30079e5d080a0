/*
 * Lists geofences, exports them as a sheet and measures how far vehicles are from hubs. The list
 * and the sheet share geofencesNamed, so the same search finds the same geofences in both. The
 * distance route takes each vehicle's position at the time of the region's clock and lets
 * distancesTo rank the hubs.
 */
import { z } from 'zod';
import { type SheetColumns, tableSheet } from '../files/tableSheet';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { stateAt } from '../world/fleet/states';
import type { Geofence } from '../world/geofences';
import { hubsOf, isInHub, kmToHub } from '../world/hubs';

/**
 * A geofence drawn from points has no radius, so its radius column gets no value.
 */
const COLUMNS: SheetColumns<Geofence> = {
  Name: ({ tag }) => tag,
  // As texts: figures are rounded to what suits a report.
  Latitude: ({ fence_center }) => fence_center.latitude.toFixed(6),
  Longitude: ({ fence_center }) => fence_center.longitude.toFixed(6),
  'Radius (m)': ({ radius }) => radius,
  Hub: ({ is_hub }) => (is_hub ? 'Yes' : 'No'),
};

/** "*" asks for every name. */
const geofencesNamed = (call: SignedInCall<unknown, unknown>, search: string) =>
  call.region.geofences
    .of(call)
    .list()
    .filter(({ tag }) => matchesSearch(search, tag));

/**
 * Takes every geofence that the search finds, without paging.
 */
export const geofenceSheet = (call: SignedInCall<unknown, unknown>, search: string) =>
  tableSheet('Geofences', COLUMNS, geofencesNamed(call, search));

/** The nearest first; 0 metres for a hub that the position lies in. */
const distancesTo = (hubs: readonly Geofence[], position: { lat: number; lng: number }) =>
  hubs
    .map((hub) => {
      // Kilometres become whole metres, so 1.2344 km gives 1234.
      const metres = Math.round(kmToHub(hub, position) * 1000);
      // Lying inside a hub overrides the measured distance, which also puts that hub first in the
      // sort.
      return { hub_id: hub.id, hub_name: hub.tag, distance: isInHub(hub, position) ? 0 : metres };
    })
    .sort((a, b) => a.distance - b.distance);

const TYPES = { hub: 'Hub', warehouse: 'Warehouse', fuel_station: 'Fuel Station', other: 'Other' };
const yesOrNo = z.enum(['true', 'false']).optional();
/**
 * Query values arrive as text, so "3" is turned into 3; zero and negative numbers are refused.
 */
const positive = z.coerce.number().positive();

export const geofenceEndpoints = [
  get(
    'geofence/listV2',
    z.strictObject({ ...pageQuery, query: z.string().min(1), otv_tab: yesOrNo }),
    signedIn((call) => {
      const { page, paging } = pageOf(geofencesNamed(call, call.query.query), call.query);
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
    signedIn(({ region, person, accountId, query: { geofence_count, distance: reach = Infinity }, body }) => {
      // A set makes repeated ids harmless. Ids of vehicles that are not open to this person are
      // left out of the answer without an error.
      const asked = new Set(body.vids);
      const hubs = hubsOf({ region, person, accountId });
      const now = region.clock.now();
      const entries = vehiclesOpenTo(person, region.vehicles)
        .filter(({ id }) => asked.has(id))
        .map((vehicle) => {
          const near = distancesTo(hubs, stateAt(vehicle, now).report);
          // The hubs are sorted already, so cutting the list keeps the nearest. With hubs at 0,
          // 400 and 900 metres, a distance of 500 and a count of 1, only the first remains. If no
          // distance is sent, the reach is infinite. A vehicle with no hub in reach still gets an
          // entry, with an empty list.
          return [vehicle.id, near.filter(({ distance }) => distance <= reach).slice(0, geofence_count)];
        });
      // The pairs become one object with the vehicle ids as keys.
      return ok({ result: Object.fromEntries(entries) });
    }),
  ),

  get(
    'geofence/exportV2',
    z.strictObject({ status: z.literal('*'), query: z.string().min(1) }),
    signedIn((call) => geofenceSheet(call, call.query.query)),
  ),
];
