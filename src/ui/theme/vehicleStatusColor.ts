import type { AppTheme, ColorRole } from './appTheme';

/** By the state's letters alone: records, chips and reports each spell a state their own way. */
const STATE_ROLES: ReadonlyMap<string, ColorRole> = new Map([
  ['moving', 'moving'],
  ['on', 'moving'],
  ['stopped', 'stopped'],
  ['off', 'stopped'],
  ['nogps', 'offline'],
  ['nofix', 'offline'],
  ['offline', 'offline'],
  ['idling', 'idling'],
  ['charging', 'charging'],
  ['parked', 'parked'],
]);

type State = string | null | undefined;

const roleOf = (state: State) => STATE_ROLES.get(state?.toLowerCase().replace(/[\s_-]/g, '') ?? '');

/** The primary colour for "ALL" and whatever else is no state. */
export const getVehicleStatusColor = (state: State, colors: AppTheme['colors']): string =>
  colors[roleOf(state) ?? 'primary'];

/** Of one vehicle: a pale grey where its state is unknown. */
export function getStatusColor(state: State, colors: AppTheme['colors']): string {
  const role = roleOf(state);
  return role ? colors[role] : '#bdbebf';
}
