import { kmBetween } from './fleet/roads';
import { type Geofence, geofencesOf } from './geofences';
import type { RegionWorld } from './regionWorld';

export const hubsOf = (region: RegionWorld): Geofence[] =>
  geofencesOf(region.id).filter(({ is_hub }) => is_hub);

export const kmToHub = ({ fence_center }: Geofence, { lat, lng }: { lat: number; lng: number }): number =>
  kmBetween([lat, lng], [fence_center.latitude, fence_center.longitude]);

/** The hub that a position lies in. */
export const hubAround = (
  hubs: readonly Geofence[],
  position: { lat: number; lng: number },
): Geofence | undefined => hubs.find((hub) => kmToHub(hub, position) * 1000 <= (hub.radius ?? 0));
