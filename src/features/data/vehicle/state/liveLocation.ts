import type { LiveLocationMessage, VehicleRecord } from '@/core/records/vehicle';
import { isDatedAhead } from '../isDatedAhead';
import type { FleetState } from '../types/state';
import { timeSinceOf, withVehicle } from './withVehicle';

const CARGO_FIELDS = ['cargo_temperature', 'cargo_humidity', 'cargo_temp_sensor_battery_percent'] as const;

/** Points of a trail: more than five hours of driving, at a fix every ten seconds. */
export const LONGEST_TRAIL = 2000;

/** A fix that doesn't say how good it is counts as three-dimensional. */
const GOOD_FIX = 3;

/**
 * Moves held vehicles to their newer fixes, each by one copy of its record, however many fixes have come together.
 * Without any, the very same state comes back.
 */
export function mergeLiveLocations<State extends FleetState>(
  state: State,
  messages: readonly LiveLocationMessage[],
): State {
  const { hashedVehicles: records } = state.vehicleList;
  const moves = new Map<string, Partial<VehicleRecord>>();

  for (const { vehicle, tracker } of messages) {
    const id = vehicle?.id;
    // The id comes from outside, and every object answers to "constructor".
    const held = id !== undefined && Object.hasOwn(records, id) ? records[id] : undefined;
    if (id === undefined || !held || !tracker?.geocode) continue;

    const { exb, hd, sp, timestamp } = tracker;
    const { lat, lng, fix } = tracker.geocode;
    // Trackers without a fix report zero for both.
    if (typeof lat !== 'number' || typeof lng !== 'number' || (!lat && !lng)) continue;
    const move = moves.get(id);
    const heldTime = (move ?? held).last_state?.timestamp;
    if (heldTime && timestamp && heldTime >= timestamp && !isDatedAhead(heldTime)) continue;

    const loc = { lat, lng };
    const polyline = move?.polyline ?? held.polyline?.slice() ?? [];
    polyline.push(loc);
    if (polyline.length > LONGEST_TRAIL) polyline.shift();
    const fields: Partial<VehicleRecord> = {
      ...move,
      polyline,
      last_state: { exb, fix: fix ?? GOOD_FIX, hd, sp, loc, timestamp },
      location: [lng, lat],
    };
    for (const field of CARGO_FIELDS) {
      const value = tracker[field];
      if (typeof value !== 'number' || !Number.isFinite(value)) continue;
      fields[field] = value;
      fields.cargoLastUpdatedTime = timestamp;
    }
    moves.set(id, fields);
  }

  let moved = state;
  for (const [id, fields] of moves)
    moved = withVehicle(moved, id, { ...fields, timeSince: timeSinceOf(records[id]?.status_object) });
  return moved;
}
