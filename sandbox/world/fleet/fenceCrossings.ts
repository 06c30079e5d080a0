import { type Geofence, initialGeofences } from '../geofences';
import { isInHub } from '../hubs';
import type { RegionId } from '../regions';
import type { Facts } from './alertRules';
import { HOUR } from './calendar';
import { reportAt } from './reports';
import { positionAlong, type Road } from './roads';
import type { Segment } from './segments';

/** Where a road crosses the edge of a geofence. */
interface Gate {
  km: number;
  fence: Geofence;
  /** Coming from the road's beginning. */
  leadsIn: boolean;
}

const STEP_KM = 0.05;
const gatesByRoad = new Map<Road, Gate[]>();

/** Of the geofences that every account begins with: one drawn today must raise no alerts for yesterday. */
function findGates(road: Road, region: RegionId): Gate[] {
  const steps = Math.floor(Math.max(...road.places.values()) / STEP_KM);
  const line = Array.from({ length: steps + 1 }, (_, step) => positionAlong(road, step * STEP_KM));
  return initialGeofences(region)
    .filter(({ tag }) => tag)
    .flatMap((fence) =>
      line
        .map((position) => isInHub(fence, position))
        .flatMap((isInside, step, all) =>
          step > 0 && isInside !== all[step - 1]
            ? { km: (step - 0.5) * STEP_KM, fence, leadsIn: isInside }
            : [],
        ),
    );
}

/** When a drive passes a point of its road. Its pace varies little, so a few corrections of a guess are enough. */
function timeAt(segment: Segment, km: number): number {
  const { start, end, fromKm, toKm, before } = segment;
  const way = Math.abs(km - fromKm);
  let time = start + ((end - start) * way) / Math.abs(toKm - fromKm);
  for (let round = 0; round < 3; round += 1) {
    const { odometer, speed } = reportAt(segment, time);
    time += ((before.odometer + way - odometer) / speed) * HOUR;
  }
  return Math.min(end - 1, Math.max(start, Math.floor(time)));
}

/** The geofences that a vehicle enters and leaves in a segment. */
export function crossingsIn(segment: Segment, region: RegionId): { time: number; facts: Facts }[] {
  const { road, fromKm, toKm } = segment;
  if (fromKm === toKm) return [];
  const gates = gatesByRoad.get(road) ?? findGates(road, region);
  gatesByRoad.set(road, gates);
  return gates
    .filter(({ km }) => km > Math.min(fromKm, toKm) && km <= Math.max(fromKm, toKm))
    .map(({ km, fence: { id, tag }, leadsIn }, order) => ({
      // Two edges may lie at one step, and an alert's id needs a time of its own.
      time: timeAt(segment, km) + order,
      facts:
        leadsIn === toKm > fromKm
          ? { fence_id: id, motion: 'entry', target_zone: tag }
          : { fence_id: id, motion: 'exit', source_zone: tag },
    }));
}
