/*
 * Picks the hubs among an account's geofences and finds the one around a position. Where hubs
 * overlap, the first in the account's list wins.
 */
import { kmBetween } from './fleet/roads';
import type { Asker, Corner, Geofence } from './geofences';
import { isInPolygon } from './isInPolygon';
import type { RegionWorld } from './regionWorld';

interface Position {
  lat: number;
  lng: number;
}

const toPoint = ({ latitude, longitude }: Corner) => [latitude, longitude] as const;

/** Of the account that a request comes through. */
export const hubsOf = (call: Asker & { region: RegionWorld }): Geofence[] =>
  call.region.geofences
    .of(call)
    .list()
    .filter(({ is_hub }) => is_hub);

export const kmToHub = ({ fence_center }: Geofence, { lat, lng }: Position): number =>
  kmBetween([lat, lng], toPoint(fence_center));

/**
 * The distance is in kilometres and the radius in metres, hence the factor. Without a radius the
 * corners decide, and a hub with neither contains nothing.
 */
export const isInHub = (hub: Geofence, position: Position): boolean =>
  hub.radius
    ? kmToHub(hub, position) * 1000 <= hub.radius
    : isInPolygon([position.lat, position.lng], hub.points?.map(toPoint) ?? []);

/** The hub that a position lies in. */
export const hubAround = (hubs: readonly Geofence[], position: Position): Geofence | undefined =>
  hubs.find((hub) => isInHub(hub, position));
