import type { Scope } from '../dashboard/table';
import { type Stretch, stretchesIn } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';

/** The rows of a table that adds up work: cut at midnight, so that each day gets what was done on it. */
export const stretchRows = (keep: (stretch: Stretch, vehicle: Vehicle) => boolean = () => true) => ({
  itemsOf: (vehicle: Vehicle, scope: Scope) =>
    stretchesIn(vehicle, scope, scope.days).filter((stretch) => keep(stretch, vehicle)),
  timeOf: ({ from }: Stretch) => from,
});

export const millisecondsOf = ({ from, to }: Stretch): number => to - from;
