import { defineTable } from '../dashboard/table';
import { rounded } from '../world/fleet/fixRecord';
import { type Report, reportAt } from '../world/fleet/reports';
import { timelineBetween } from '../world/fleet/timeline';
import { chargePercentOf, isElectric } from '../world/fleet/totals';

/** The charge changes evenly within a segment, so its two ends draw all of it. */
export const charge = defineTable<Report>({
  timeColumn: 'timestamp',
  itemsOf: (vehicle, { from, to }) =>
    [...(isElectric(vehicle) && from < to ? timelineBetween(vehicle, from, to) : [])]
      .filter(({ signal }) => signal !== 'lost')
      .flatMap((segment) => [
        reportAt(segment, Math.max(from, segment.start)),
        reportAt(segment, Math.min(to, segment.end) - 1),
      ]),
  timeOf: ({ time }) => time,
  columns: {
    // Milliseconds here, as in the charging sessions that are drawn on the same axis.
    timestamp: ({ time }) => time,
    soc: ({ fuel }, vehicle) => rounded(chargePercentOf(vehicle, fuel), 1),
    odometer: ({ odometer }) => rounded(odometer, 1),
  },
});
