import type { Vehicle } from '../world/fleet/vehicles';
import { groupsOf } from '../world/groups';

/** A zone is a group too. */
const groupIdsOf = (vehicle: Vehicle) => groupsOf(vehicle).map(({ id }) => id);

/** What every row knows through its vehicle, by column path. A list meets a condition when one member does. */
export const VEHICLE_COLUMNS = new Map<string, (vehicle: Vehicle) => unknown>([
  ['vehicle.id', ({ id }) => id],
  ['vehicle.plate', ({ plate }) => plate],
  ['vehicle.tag', ({ plate }) => plate],
  ['vehicle.account_id', ({ owner }) => owner.id],
  ['vehicle.accounts_with_access', ({ accountsWithAccess }) => accountsWithAccess],
  ['vehicle.spec_id', ({ spec }) => spec.id],
  ['vehicle.group', groupIdsOf],
  ['vehicle.zone', groupIdsOf],
  ['spec.id', ({ spec }) => spec.id],
  ['spec.manufacturer', ({ spec }) => spec.manufacturer],
  ['spec.model', ({ spec }) => spec.model],
  ['spec.platform', ({ spec }) => spec.platform],
  ['spec.emmission_standard', ({ spec }) => spec.emmission_standard],
]);
