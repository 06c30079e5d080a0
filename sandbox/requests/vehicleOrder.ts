import { z } from 'zod';
import type { Point } from '../world/fleet/data/places';
import { kmBetween } from '../world/fleet/roads';
import type { Sighting } from '../world/fleet/sighting';
import { idList } from './vehiclesAsked';

type Rank = (sighting: Sighting) => number | string;

const lastHeard: Rank = ({ state }) => state.report.time;

const RANKS: Record<string, Rank> = {
  // The health of a vehicle whose subscription has lapsed is nobody's concern.
  health: ({ vehicle, health }) => (vehicle.subscription.daysLeft >= 0 ? health.score : -1),
  last_state_time: lastHeard,
  last_msg: lastHeard,
  tag: ({ vehicle }) => vehicle.plate,
};

interface Order {
  rank: Rank;
  direction: 1 | -1;
}

/** Orders such as "health desc", the weightiest first. */
export const orderList = idList.transform((texts, context) =>
  texts.flatMap((text): Order[] => {
    const [, property = '', way] = /^(\w+) (asc|desc)$/.exec(text) ?? [];
    const rank = Object.hasOwn(RANKS, property) ? RANKS[property] : undefined;
    if (!rank) context.addIssue({ code: z.ZodIssueCode.custom, message: `unknown order "${text}"` });
    return rank ? [{ rank, direction: way === 'asc' ? 1 : -1 }] : [];
  }),
);

export const nearestFirst = (point: Point): Order => ({
  rank: ({ state: { report } }) => kmBetween(point, [report.lat, report.lng]),
  direction: 1,
});

/** Vehicles that rank alike keep the order of their fleet, so that pages follow each other. */
export function inOrder(sightings: Sighting[], orders: readonly Order[]): Sighting[] {
  return orders.reduceRight(
    (sorted, { rank, direction }) =>
      sorted
        .map((sighting) => ({ sighting, value: rank(sighting) }))
        .sort((one, other) => direction * (Number(one.value > other.value) - Number(one.value < other.value)))
        .map(({ sighting }) => sighting),
    sightings,
  );
}
