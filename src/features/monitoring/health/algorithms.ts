import type { ReceivedVehicle } from '@/core/records/vehicle';

/** In the order of their cards among findings that are equally bad. */
const ALGORITHM_KEYS = ['aid', 'ect', 'bat', 'frp', 'dpf'] as const;
export type AlgorithmKey = (typeof ALGORITHM_KEYS)[number];

/** Translation keys. */
const NAMES: Record<AlgorithmKey, string> = {
  aid: 'air intake diagnostics',
  ect: 'engine temperature check',
  bat: 'charging system analysis',
  frp: 'fuel rail pressure',
  dpf: 'diesel particulate filter',
};

export function getAlgorithmName(key: string | null | undefined): string | undefined {
  const known = ALGORITHM_KEYS.find((candidate) => candidate === key);
  return known && NAMES[known];
}

/** The algorithms that have come to a verdict, the worst first. */
export function orderBySeverity(results: ReceivedVehicle['health_algos']): AlgorithmKey[] {
  const statusOf = (key: AlgorithmKey) => results?.[key]?.algos?.health_status ?? undefined;
  return ALGORITHM_KEYS.filter((key) => statusOf(key) !== undefined).sort(
    (one, other) => Number(statusOf(other)) - Number(statusOf(one)),
  );
}

/** As milliseconds this is a day in 1973, as seconds one in the year 5138. */
const FIRST_MILLISECONDS = 100_000_000_000;

/** The time of a result as dates are shown from it; some algorithms count in seconds. */
export const readResultTime = (time: number | string) =>
  typeof time === 'number' && time < FIRST_MILLISECONDS ? time * 1000 : time;
