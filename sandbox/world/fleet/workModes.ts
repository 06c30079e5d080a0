import { isUnderWay, type Stretch } from './stretches';
import type { Vehicle } from './vehicles';

/** How time and fuel divide among the modes: of the work on the move, and of the work at a standstill. */
const SHARES = {
  transit: { underWay: true, time: 0.55, fuel: 0.5 },
  loader: { underWay: true, time: 0.45, fuel: 0.5 },
  idle: { underWay: false, time: 0.3, fuel: 0.12 },
  backhoe_eco: { underWay: false, time: 0.42, fuel: 0.44 },
  backhoe_power: { underWay: false, time: 0.28, fuel: 0.44 },
};

export const hasWorkModes = ({ spec }: Vehicle): boolean => spec.vehicle_type === 'backhoe_loader';

/** Of what an engine burns at a standstill on the average, a backhoe that does no work there burns so much. */
const IDLE_THIRST = SHARES.idle.fuel / SHARES.idle.time;

export const idlingFuelOf = (vehicle: Vehicle, burnt: number): number =>
  hasWorkModes(vehicle) ? burnt * IDLE_THIRST : burnt;

/** What a backhoe spends in each of its modes. */
export const WORK_MODES = Object.entries(SHARES).map(([name, { underWay, time, fuel }]) => ({
  name,
  millisecondsIn: (stretch: Stretch) =>
    isUnderWay(stretch) === underWay ? (stretch.to - stretch.from) * time : 0,
  fuelIn: (stretch: Stretch) => (isUnderWay(stretch) === underWay ? stretch.used * fuel : 0),
}));
