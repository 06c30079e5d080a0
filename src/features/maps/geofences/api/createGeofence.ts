import { postOwn } from '@/core/http/postOwn';
import type { GeofenceObject, SentShape } from '@/features/data/geofenceList/types';

export const validateGeofenceObj = (shape: SentShape) =>
  ('center' in shape && 'radius' in shape) || 'points' in shape;

/** Here `addTags` marks a hub; only a change carries the tag type in it. */
const toBody = ({ gobj, name, isHub, is_hub }: GeofenceObject) => ({
  gobj: {
    options: { isHub },
    name,
    ...(gobj.center ? { center: gobj.center, radius: gobj.radius } : { points: gobj.points }),
    ...(isHub && { addTags: ['_HUB'] }),
    ...((isHub || is_hub) && { is_hub: true }),
    apply_all: true,
    fence_tag_type: gobj.fence_tag_type,
  },
});

/** Gives nothing, and asks nobody, for a geofence without a name or a shape. */
export async function createGeofenceAPI(geofence: GeofenceObject): Promise<true | undefined> {
  if (!geofence.name || !validateGeofenceObj(geofence.gobj)) return undefined;
  await postOwn('geofence/createV2', toBody(geofence));
  return true;
}
