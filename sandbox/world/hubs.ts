import { type Geofence, geofencesOf } from './geofences';
import type { RegionWorld } from './regionWorld';

export const hubsOf = (region: RegionWorld): Geofence[] =>
  geofencesOf(region.id).filter(({ is_hub }) => is_hub);
