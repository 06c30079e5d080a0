import type { LiveLocationMessage, VehicleRecord } from '@/core/records/vehicle';
import { isDatedAhead } from '../isDatedAhead';
import type { FleetState } from '../types/state';
import { timeSinceOf, withVehicle } from './withVehicle';

const CARGO_FIELDS = ['cargo_temperature', 'cargo_humidity', 'cargo_temp_sensor_battery_percent'] as const;

/** Points of a trail: more than five hours of driving, at a fix every ten seconds. */
export const LONGEST_TRAIL = 2000;

/** A fix that doesn't say how good it is counts as three-dimensional. */
const GOOD_FIX = 3;

/** Moves a held vehicle to a newer fix. For any other message the very same state comes back. */
export function mergeLiveLocation<State extends FleetState>(
  state: State,
  message: LiveLocationMessage,
): State {
  const id = message.vehicle?.id;
  const tracker = message.tracker;
  const { hashedVehicles: records } = state.vehicleList;
  // The id comes from outside, and every object answers to "constructor".
  const held = id !== undefined && Object.hasOwn(records, id) ? records[id] : undefined;
  if (id === undefined || !held || !tracker?.geocode) return state;

  const { exb, hd, sp, timestamp } = tracker;
  const { lat, lng, fix } = tracker.geocode;
  // Trackers without a fix report zero for both.
  if (typeof lat !== 'number' || typeof lng !== 'number' || (!lat && !lng)) return state;
  const heldTime = held.last_state?.timestamp;
  if (heldTime && timestamp && heldTime >= timestamp && !isDatedAhead(heldTime)) return state;

  const loc = { lat, lng };
  const polyline = held.polyline?.slice(1 - LONGEST_TRAIL) ?? [];
  polyline.push(loc);
  const fields: Partial<VehicleRecord> = {
    polyline,
    last_state: { exb, fix: fix ?? GOOD_FIX, hd, sp, loc, timestamp },
    location: [lng, lat],
    timeSince: timeSinceOf(held.status_object),
  };
  for (const field of CARGO_FIELDS) {
    const value = tracker[field];
    if (typeof value !== 'number' || !Number.isFinite(value)) continue;
    fields[field] = value;
    fields.cargoLastUpdatedTime = timestamp;
  }
  return withVehicle(state, id, fields);
}
