import { canAccessPage } from '@/core/access/pages';
import type { UserRecord } from '@/core/records/user';
import type { ReceivedVehicle } from '@/core/records/vehicle';

/** The tabs that a vehicle has data for and that the user may see. */
export const getVisibleTabs = (vehicle: ReceivedVehicle | null | undefined, user: UserRecord | null) => ({
  faults: canAccessPage(user, 'vehicle_health'),
  health: canAccessPage(user, 'vehicle_health') && Boolean(vehicle?.health_algos),
  soc: Boolean(vehicle?.is_electric_vehicle),
  fuel: canAccessPage(user, 'fuel') && Boolean(vehicle?.fuel_enabled),
  adblue: canAccessPage(user, 'adblue') && Boolean(vehicle?.is_adblue),
  performance: canAccessPage(user, 'performance'),
  internalLogs: Boolean(user?.is_marsolv_user),
});
