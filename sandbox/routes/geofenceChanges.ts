/*
 * Creates, changes and deletes geofences. For the first two, strict schemas check what was sent,
 * draftOf and shapeOf turn it into a draft, and the draft is stored among the geofences that
 * belong to the call. A deletion names its account in the path instead, so it checks the person's
 * access and rights before it touches anything.
 */
import { z } from 'zod';
import { noQuery, post, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse } from '../world/access';
import type { GeofenceDraft, Shape } from '../world/geofences';
import type { Person } from '../world/people';

/**
 * Points arrive as lat and lng but are kept as latitude and longitude, so everything after the
 * parsing uses the long names.
 */
const point = z
  .strictObject({ lat: z.number().min(-90).max(90), lng: z.number().min(-180).max(180) })
  .transform(({ lat, lng }) => ({ latitude: lat, longitude: lng }));

const common = {
  options: z.strictObject({ isHub: z.boolean() }),
  name: z.string().regex(/\S/),
  apply_all: z.literal(true),
  fence_tag_type: z.string(),
  center: point.optional(),
  radius: z.number().positive().optional(),
  points: z.array(point).min(1).optional(),
};

const created = z.strictObject({
  ...common,
  addTags: z.tuple([z.literal('_HUB')]).optional(),
  is_hub: z.literal(true).optional(),
});

/** Here `addTags` holds the tag type. */
const changed = z.strictObject({ ...common, addTags: z.tuple([z.string()]), is_hub: z.boolean() });

type Sent = z.infer<typeof created> | z.infer<typeof changed>;

/**
 * Needs at least one value, since reduce without a starting value throws on an empty array. The
 * schema's min(1) on points ensures that.
 */
const mean = (values: number[]) => values.reduce((sum, value) => sum + value) / values.length;

function shapeOf({ center, radius, points }: Sent): Shape {
  // A shape is either a circle or a list of points. A mixture, half a circle or nothing at all
  // ends in the refusal below.
  if (center && radius && !points) return { fence_center: center, radius };
  if (!points || center || radius) throw new Refusal(400, 'a geofence has a centre and a radius, or points');
  // The centre is the plain average of the points: latitudes 10, 10 and 13 give 11.
  const latitude = mean(points.map(({ latitude }) => latitude));
  const longitude = mean(points.map(({ longitude }) => longitude));
  return { fence_center: { latitude, longitude }, points };
}

/**
 * A missing is_hub means no hub, and an empty tag type is stored as undefined.
 */
const draftOf = (sent: Sent): GeofenceDraft => ({
  tag: sent.name,
  is_hub: sent.is_hub ?? false,
  fence_tag_type: sent.fence_tag_type || undefined,
  ...shapeOf(sent),
});

/**
 * The setting is not always an object; any other form gives no right to delete, and neither does a
 * delete that is not exactly true.
 */
function mayDelete({ record }: Person): boolean {
  const rights = record.access_config.manage_geofences;
  return typeof rights === 'object' && rights.delete === true;
}

const noSuchGeofence = () => fail(404, 'No such geofence');

export const geofenceChangeEndpoints = [
  post(
    'geofence/createV2',
    noQuery,
    z.strictObject({ gobj: created }),
    signedIn((call) => ok({ result: call.region.geofences.of(call).add(draftOf(call.body.gobj)) })),
  ),

  post(
    'v2/geofence/update',
    noQuery,
    changed.extend({ gobj: changed, id: z.string().min(1), update: z.literal(true), isHub: z.boolean() }),
    signedIn((call) => {
      const { id, gobj } = call.body;
      const geofences = call.region.geofences.of(call);
      // Only an id that exists already reaches put, so callers cannot create a geofence under an
      // id of their own choice.
      return geofences.has(id) ? ok({ result: geofences.put({ id, ...draftOf(gobj) }) }) : noSuchGeofence();
    }),
  ),

  post(
    'account/:id/remove/geofences',
    noQuery,
    z.strictObject({ geofences: z.array(z.string().min(1)).min(1) }),
    signedIn(({ region, person, params: { id: accountId = '' }, body }) => {
      if (!mayUse(person, accountId) || !mayDelete(person)) return fail(403, 'You may not delete geofences');
      const geofences = region.geofences.of({ person, accountId });
      // Every id is checked before the first removal, so one unknown id leaves all the geofences
      // in place.
      if (!body.geofences.every((id) => geofences.has(id))) return noSuchGeofence();
      for (const id of body.geofences) geofences.remove(id);
      return ok();
    }),
  ),
];
