import { isUnderWay, type Stretch } from './stretches';

/** How the time and the fuel of driving, of idling and of digging divide among the modes. */
const SHARES = {
  transit: { work: 'driving', time: 0.55, fuel: 0.5 },
  loader: { work: 'driving', time: 0.45, fuel: 0.5 },
  idle: { work: 'idling', time: 1, fuel: 1 },
  backhoe_eco: { work: 'digging', time: 0.6, fuel: 0.5 },
  backhoe_power: { work: 'digging', time: 0.4, fuel: 0.5 },
};

const workIn = (stretch: Stretch) => (isUnderWay(stretch) ? 'driving' : stretch.segment.activity);

/** What a backhoe spends in each of its modes. */
export const WORK_MODES = Object.entries(SHARES).map(([name, { work, time, fuel }]) => ({
  name,
  millisecondsIn: (stretch: Stretch) => (workIn(stretch) === work ? (stretch.to - stretch.from) * time : 0),
  fuelIn: (stretch: Stretch) => (workIn(stretch) === work ? stretch.used * fuel : 0),
}));
