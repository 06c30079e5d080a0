/*
 * Answers questions about a vehicle's health, now or at the end of a trip, and about its live fuel
 * rail pressure. Each handler pairs a vehicle with a moment in a Sighting, from which the fleet
 * functions derive their figures.
 */
import { z } from 'zod';
import { aboutTrip } from '../requests/aboutTrip';
import { aboutVehicle } from '../requests/aboutVehicle';
import { get, noQuery } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { batteryTemperatureOf } from '../world/fleet/batteryTemperature';
import { healthRecordsOf, liveRailPressureOf } from '../world/fleet/healthRecord';
import { Sighting } from '../world/fleet/sighting';
import { isElectric } from '../world/fleet/totals';

const healthQuery = z.strictObject({ dpf: z.literal('true').optional() });

/**
 * Spreading a falsy value adds no keys, so a vehicle that isn't electric and has no check-up gives
 * {}. If both parts had a key in common, the battery's value would win, being spread last.
 */
function healthOutputOf(sighting: Sighting) {
  const { checkUp } = sighting.health;
  return {
    ...(checkUp && healthRecordsOf(checkUp)),
    ...(isElectric(sighting.vehicle) && batteryTemperatureOf(sighting)),
  };
}

export const healthEndpoints = [
  get(
    'vehicle/:vid/health_algos',
    healthQuery,
    aboutVehicle((vehicle, { region }) =>
      ok({ health_output: healthOutputOf(new Sighting(vehicle, region.clock.now())) }),
    ),
  ),

  get(
    'trip/:id/gethealthalgos',
    healthQuery,
    aboutTrip(({ id, vehicle, to }) =>
      ok({
        health_output: {
          ...healthOutputOf(new Sighting(vehicle, to)),
          pid_summary: { trip_id: id, graphs: { pids: [] } },
        },
      }),
    ),
  ),

  get(
    'streaming/graph/frp/:vid',
    noQuery,
    aboutVehicle((vehicle, { region }) => {
      // No pressure to tell ends in a 404 rather than in an empty result.
      const result = liveRailPressureOf(new Sighting(vehicle, region.clock.now()));
      return result ? ok({ result }) : fail(404, 'No fuel rail pressure');
    }),
  ),
];
