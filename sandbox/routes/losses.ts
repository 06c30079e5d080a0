/*
 * Tells the fuel that regeneration took in a period, and the causes behind one day of bad health.
 * The second endpoint splits its id into vehicle and day, looks for the vehicle among those open
 * to the caller, and hands the day to causesOf.
 */
import { aboutVehicle } from '../requests/aboutVehicle';
import { periodOf } from '../requests/periodOf';
import { get, noQuery, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { faultsAt } from '../world/fleet/faults';
import { type BadHealthDay, badHealthOn, regenerationFuelIn } from '../world/fleet/losses';
import type { Vehicle } from '../world/fleet/vehicles';

/**
 * Failed checks come first, then faults. The faults are those that faultsAt gives for the day's
 * end, less those cleared by its start.
 */
function causesOf(vehicle: Vehicle, { from, to, findings, totals }: BadHealthDay) {
  const causes = [
    ...findings.map(({ check }) => ({ type: 'algo', alert: check.key, description: check.bad })),
    ...faultsAt(vehicle, to)
      .filter(({ cleared }) => cleared > from)
      .map(({ info }) => ({ type: 'dtc', alert: `${info.code}-${info.fmi}`, description: info.description })),
  ];
  const { km, fuel, engineHours } = totals;
  // Each cause carries the whole day's totals, not a share. With two causes and 300 km both rows
  // say 300, so adding up the rows would count the day twice.
  return causes.map((cause) => ({
    ...cause,
    count: 1,
    distance: km,
    fuel_consumed: fuel,
    total_engine_hours: engineHours,
  }));
}

export const lossEndpoints = [
  get(
    'dpf/regen_instance/excess_fuel/:vid/:from/:to',
    noQuery,
    aboutVehicle((vehicle, { region, params }) =>
      ok({
        result: { excess_fuel_consumed: regenerationFuelIn(vehicle, periodOf(params, region.clock.now())) },
      }),
    ),
  ),

  // Clients put a second slash before this path.
  get(
    '/streaming/loss_alert/:id/active_dtcs_algos',
    noQuery,
    signedIn(({ region, person, params }) => {
      // The first group is greedy, so the last hyphen separates: "ab-12-345" gives vehicle "ab-12"
      // and day 345. An id of another shape leaves both undefined, which matches no vehicle and
      // ends in the 404.
      const [, vehicleId, day] = /^(.+)-(\d{1,5})$/.exec(params.id ?? '') ?? [];
      const vehicle = vehiclesOpenTo(person, region.vehicles).find(({ id }) => id === vehicleId);
      const loss = vehicle && badHealthOn(vehicle, Number(day));
      // A day that isn't over yet gets the same answer as one without a loss.
      if (!loss || loss.to > region.clock.now()) return fail(404, 'No such loss');
      return ok({ result: causesOf(vehicle, loss) });
    }),
  ),
];
