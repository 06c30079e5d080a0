import { defineTable } from '../dashboard/table';
import { rounded } from '../world/fleet/fixRecord';
import { levelReportsOf } from '../world/fleet/levelReports';
import type { Report } from '../world/fleet/reports';
import { chargePercentOf, isElectric } from '../world/fleet/totals';

export const charge = defineTable<Report>({
  timeColumn: 'timestamp',
  itemsOf: (vehicle, period) => (isElectric(vehicle) ? levelReportsOf(vehicle, period) : []),
  timeOf: ({ time }) => time,
  columns: {
    // Milliseconds here, as in the charging sessions that are drawn on the same axis.
    timestamp: ({ time }) => time,
    soc: ({ fuel }, vehicle) => rounded(chargePercentOf(vehicle, fuel), 1),
    odometer: ({ odometer }) => rounded(odometer, 1),
  },
});
