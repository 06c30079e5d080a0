/*
 * Defines a table of a vehicle's bad-health days that sets the mileage it reached beside the one
 * without the excess fuel.
 */
import { defineTable } from '../dashboard/table';
import { type BadHealthDay, badHealthDaysIn } from '../world/fleet/losses';
import { ratioOf } from '../world/fleet/totals';

export const badHealth = defineTable<BadHealthDay>({
  timeColumn: 'start_time',
  itemsOf: (vehicle, scope) => badHealthDaysIn(vehicle, scope, scope.now),
  timeOf: ({ from }) => from,
  columns: {
    id: ({ id }) => id,
    end_time: ({ to }) => new Date(to),
    distance: ({ totals }) => totals.km,
    excess_fuel_consumed: ({ excessFuel }) => excessFuel,
    observed_mileage: ({ totals }) => ratioOf(totals.km, totals.fuel),
    // With 300 km, 100 of fuel and 20 in excess, ratioOf gets 300 and 80.
    expected_mileage: ({ totals: { km, fuel = 0 }, excessFuel }) => ratioOf(km, fuel - excessFuel),
  },
});
