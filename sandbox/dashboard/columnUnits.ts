/*
 * Works out which unit each output column of a file is in, and how to convert its values. Units
 * for distance, speed and fuel come from the file's settings, while times and charge levels are
 * the same everywhere. Outputs without a known unit are absent from the map.
 */
import type { FileUnits } from '../requests/fileUnitsOf';
import type { Vehicle } from '../world/fleet/vehicles';
import type { Output } from './outputs';

/** In what a file tells a column. */
interface ColumnUnit {
  /**
   * Left out when the value is already in the unit of the symbol.
   */
  symbol: string;
  convert?: (value: number, vehicle: Vehicle | undefined) => number;
}

/** The only duration that clients don't divide, though it comes in milliseconds. */
const CHARGING_TIME = 'alert_log_ev_charged.duration';

/** By name of output. Most outputs count nothing. */
export function columnUnitsOf(outputs: readonly Output[], units: FileUnits): Map<string, ColumnUnit> {
  const distance = { symbol: units.distance, convert: units.fromKm };
  const speed = { symbol: units.speed, convert: units.fromKm };
  const time = { symbol: 's' };
  const charge = { symbol: '%' };
  const byColumn: Readonly<Record<string, ColumnUnit>> = {
    distance,
    distance_covered: distance,
    total_km_travelled: distance,
    hub_distance: distance,
    last_discharge_distance: distance,
    vehicle_end_odo: distance,
    max_speed: speed,
    high_speed: speed,
    stsp: speed,
    ensp: speed,
    fuel_consumed: { symbol: `${units.fuel} or kWh`, convert: units.fromFuel },
    duration: time,
    idletime: time,
    dur: time,
    total_stoppage_time: time,
    start_soc: charge,
    end_soc: charge,
    last_discharge_soc: charge,
  };
  return new Map(
    outputs.flatMap(({ name, path }) => {
      // Only the last step of the path counts, so "trip.distance" is looked up as "distance",
      // whatever name the output has.
      const unit = byColumn[path.split('.').at(-1) ?? ''];
      if (!unit) return [];
      // Turns 90000 ms into 90, to match the "s" of the other durations.
      return [[name, path === CHARGING_TIME ? { ...time, convert: (ms) => ms / 1000 } : unit]];
    }),
  );
}
