import { type Column, defineTable } from '../dashboard/table';
import { isUnderWay, type Stretch } from '../world/fleet/stretches';
import { millisecondsOf, stretchRows } from './stretchRows';

/** How time and fuel divide among the modes: of the work on the move, and of the work at a standstill. */
const MODES = {
  transit: { underWay: true, time: 0.55, fuel: 0.5 },
  loader: { underWay: true, time: 0.45, fuel: 0.5 },
  idle: { underWay: false, time: 0.3, fuel: 0.12 },
  backhoe_eco: { underWay: false, time: 0.42, fuel: 0.44 },
  backhoe_power: { underWay: false, time: 0.28, fuel: 0.44 },
};

const modeColumns = Object.entries(MODES).flatMap(
  ([mode, { underWay, time, fuel }]): [string, Column<Stretch>][] => [
    [
      `data.mode_${mode}_dur`,
      (stretch) => (isUnderWay(stretch) === underWay ? millisecondsOf(stretch) * time : 0),
    ],
    [`data.mode_${mode}_fc`, (stretch) => (isUnderWay(stretch) === underWay ? stretch.used * fuel : 0)],
  ],
);

export const backhoeModes = defineTable<Stretch>({
  ...stretchRows((_, { spec }) => spec.vehicle_type === 'backhoe_loader'),
  timeColumn: 'time',
  columns: {
    'data.total_dur': millisecondsOf,
    'data.total_fc': ({ used }) => used,
    ...Object.fromEntries(modeColumns),
  },
});
