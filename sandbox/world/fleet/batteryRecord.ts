/*
 * Sums up an electric vehicle's charge, range and recent charging sessions, as of its latest
 * report. One walk over the past week's timeline yields the sessions, which are split into
 * running, fast and slow before being counted and averaged.
 */
import { DAY } from './calendar';
import { rounded } from './fixRecord';
import type { Segment } from './segments';
import type { Sighting } from './sighting';
import { chargingTypeOf } from './tankFacts';
import { fuelFor } from './tanks';
import { timelineBetween } from './timeline';
import { chargePercentOf, sumOf } from './totals';

const MINUTE = 60_000;
/** The battery algorithm looks back this far. */
const LOOKS_BACK = 7 * DAY;
/** Percent of charge at which a battery counts as empty. */
const RESERVE = 10;

/**
 * Whole minutes; without sessions it is 0, which avoids dividing by zero.
 */
const meanMinutesOf = (sessions: readonly Segment[]) =>
  sessions.length > 0
    ? rounded(sumOf(sessions, ({ start, end }) => end - start) / sessions.length / MINUTE, 0)
    : 0;

/** What the record of an electric vehicle tells of its battery. */
export function batteryRecordOf({ vehicle, state: { report } }: Sighting) {
  const { time } = report;
  // The added millisecond takes in the moment of the report itself.
  const sessions = [...timelineBetween(vehicle, time - LOOKS_BACK, time + 1)].filter(
    ({ activity }) => activity === 'charging',
  );
  // A session that ends exactly at the report counts as over. The running one stays out of counts
  // and means, since its length isn't final.
  const running = sessions.find(({ end }) => end > time);
  const over = sessions.filter((session) => session !== running);
  const fast = over.filter((session) => chargingTypeOf(session) === 'fast');
  const slow = over.filter((session) => !fast.includes(session));
  // Scales the rota up to a full battery: 200 km that take 80 of a capacity of 100 give 250 km.
  const kmOnFullCharge = (vehicle.rota.km * vehicle.fuelTank.capacity) / fuelFor(vehicle, vehicle.rota);
  return {
    is_electric_vehicle: true,
    soc: { val: rounded(chargePercentOf(vehicle, report.fuel), 0), t: time },
    dte: { val: { dte: rounded(kmOnFullCharge), soc_amount: 100, end_soc: RESERVE } },
    bsa: {
      val: {
        last_charged_time: over.at(-1)?.end,
        time_to_charge: { time_to_charge: running ? Math.ceil((running.end - time) / MINUTE) : 0 },
        time_to_charge_fast: meanMinutesOf(fast),
        time_to_charge_slow: meanMinutesOf(slow),
        alert_count_fast: fast.length,
        alert_count_slow: slow.length,
        cycle_number: Math.floor(report.odometer / kmOnFullCharge),
      },
    },
  };
}
