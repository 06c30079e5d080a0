import type { StateCounts } from '@/features/data/vehicle/types/list';

/** The back end's states that each chip stands for, in the order in which they are asked for. */
const API_STATES = {
  MOVING: ['moving'],
  STOPPED: ['stopped'],
  IDLING: ['idling'],
  PARKED: ['parked'],
  CHARGING: ['charging'],
  'NO GPS': ['no_fix'],
  OFFLINE: ['out_of_network,offline'],
  ON: ['on', 'moving', 'idling'],
  OFF: ['off', 'stopped', 'parked'],
} as const;

type FilteringState = keyof typeof API_STATES;
export type ChipState = FilteringState | 'ALL';

/** Never empty, and "ALL" only alone. */
export type StateSelection = readonly ChipState[];

interface StateChip {
  status: ChipState;
  count: number;
}

interface FleetKind {
  /** Construction equipment; wins over `isEvAccount`. */
  isCeAccount?: boolean;
  isEvAccount?: boolean;
}

export const getVehicleStateArray = (selection: readonly string[]): string[] =>
  Object.entries(API_STATES).flatMap(([chip, states]) => (selection.includes(chip) ? states : []));

function chipsOf({ isCeAccount, isEvAccount }: FleetKind): FilteringState[] {
  if (isCeAccount) return ['ON', 'OFF', 'NO GPS', 'OFFLINE'];
  const charging: FilteringState[] = isEvAccount ? ['CHARGING'] : [];
  return ['IDLING', 'MOVING', 'PARKED', ...charging, 'STOPPED', 'NO GPS', 'OFFLINE'];
}

/** A chip counts the very states that it lists; "ALL" also those that have no chip. */
export function getStatesCounts(counts: StateCounts, kind: FleetKind = {}): { vehicleStatuses: StateChip[] } {
  const sum = (states: string[]) => states.reduce((total, state) => total + (Number(counts[state]) || 0), 0);
  const chips = chipsOf(kind).map((status) => ({
    status,
    count: sum(API_STATES[status].flatMap((states) => states.split(','))),
  }));
  return { vehicleStatuses: [{ status: 'ALL', count: sum(Object.keys(counts)) }, ...chips] };
}

/** Always a new list, also where nothing changes: the vehicle list fetches anew for each. */
export function getNextState(selection: StateSelection, pressed: ChipState): StateSelection {
  if (pressed === 'ALL') return ['ALL'];
  const others = selection.filter((state) => state !== 'ALL' && state !== pressed);
  if (!selection.includes(pressed)) return [...others, pressed];
  return others.length > 0 ? others : ['ALL'];
}
