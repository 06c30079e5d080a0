/*
 * Totals what vehicles did in a period, overall and split by driving mode. Both mode views start
 * from the same per-mode totals: the summary of one vehicle lists each mode with its single spans,
 * while the trip endpoint flattens the modes into sums for several vehicles. Vehicles without
 * driving modes get no mode figures from either.
 */
import { z } from 'zod';
import { aboutVehicle } from '../requests/aboutVehicle';
import { periodOf } from '../requests/periodOf';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { DRIVING_MODES, hasDrivingModes, modeSpansIn } from '../world/fleet/drivingModes';
import type { Period } from '../world/fleet/stretches';
import { ratioOf, totalsIn, totalsOf } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';

/**
 * Gives one entry for each known mode in a fixed order, even when the vehicle didn't use it. The
 * spans are fetched once and then shared out by mode.
 */
function modesIn(vehicle: Vehicle, period: Period) {
  const all = modeSpansIn(vehicle, period);
  return DRIVING_MODES.map((traits) => {
    const spans = all.filter(({ mode }) => mode === traits.mode);
    // Fuel can be missing from the totals, and 0 keeps the products and sums further on numeric.
    const {
      km,
      movingSeconds,
      fuel = 0,
    } = totalsOf(
      vehicle,
      spans.flatMap(({ stretches }) => stretches),
    );
    // The seconds are rounded here, once, so both views report and weight by the same whole
    // number.
    return { ...traits, spans, km, fuel, seconds: Math.round(movingSeconds) };
  });
}

/**
 * A mode that wasn't used has 0 seconds and therefore reports 0 for both torques instead of the
 * mode's usual values.
 */
const modeRecordsOf = (vehicle: Vehicle, period: Period) =>
  modesIn(vehicle, period).map(({ mode, spans, km, fuel, seconds, actualTorque, demandedTorque }) => ({
    mode,
    duration: seconds,
    distance: km,
    fuel_consumed: fuel,
    actual_torque: seconds && actualTorque,
    driver_demand_torque: seconds && demandedTorque,
    instances: spans.map(({ from, to, previous }) => ({
      start_time: from,
      end_time: to,
      from: previous,
      to: mode,
    })),
  }));

/** The torques come multiplied by the time, so that clients can average over several answers. */
const modeSumsOf = (vehicle: Vehicle, period: Period) =>
  Object.fromEntries(
    modesIn(vehicle, period).flatMap(({ name, km, fuel, seconds, actualTorque, demandedTorque }) => [
      [`${name}_dist`, km],
      [`${name}_fc`, fuel],
      [`${name}_dur`, seconds],
      [`${name}_at_dur`, actualTorque * seconds],
      [`${name}_ddt_dur`, demandedTorque * seconds],
    ]),
  );

export const summaryEndpoints = [
  get(
    'vehicle/:vid/summary/:from/:to',
    z.strictObject({ drvEnabled: z.literal('true').optional() }),
    aboutVehicle((vehicle, { region, params }) => {
      const period = periodOf(params, region.clock.now());
      const { km, engineHours, fuel, kwh, chargePercent, regeneratedKwh } = totalsIn(vehicle, period);
      // The mode records are undefined, and so left out of the JSON, when the vehicle has no
      // driving modes or didn't move.
      return ok({
        result: {
          distance: km,
          distance_obd: km,
          engine_hours: engineHours,
          fuel_consumed: fuel,
          mileage: ratioOf(km, fuel),
          calibrated_kwh_consumed: kwh,
          calibrated_charge_consumed: chargePercent,
          total_regeneration: regeneratedKwh,
          rdv_multi_mode: hasDrivingModes(vehicle) && km > 0 ? modeRecordsOf(vehicle, period) : undefined,
        },
      });
    }),
  ),

  get(
    'trip/rdv_multi_mode/:from/:to',
    z.strictObject({ vid: idList, vehicle_ids: idList }),
    signedIn(({ region, person, params, query }) => {
      const period = periodOf(params, region.clock.now());
      // The two id lists are joined into one test per vehicle, so a vehicle named in both comes
      // once.
      const vehicles = vehiclesOpenTo(person, region.vehicles).filter(
        (vehicle) => hasDrivingModes(vehicle) && isAmong([...query.vid, ...query.vehicle_ids], vehicle.id),
      );
      // As an example of the weighting, torques of 40 for 60 s and 10 for 180 s are sent as 2400
      // and 1800. Their sum over 240 s is 17.5, where a plain average would say 25.
      return ok({
        result: vehicles.map((vehicle) => ({
          vehicle_id: vehicle.id,
          values: [modeSumsOf(vehicle, period)],
        })),
      });
    }),
  ),
];
