import { isOrtexBuild } from '@/core/env/variants';
import { useOwnAccountValue } from '@/core/store/selectors';

/** Only in the first partner's build does the particulate filter wait for the account's setting. */
export const useIsDpfEnabled = () =>
  Boolean(useOwnAccountValue('config.ui.fleet_health.dieselParticulateFilter')) || !isOrtexBuild;

export const useCanAccessTripDetails = () => Boolean(useOwnAccountValue('config.ui.map.trip_details'));

const useAccessAllVehicles = () => Boolean(useOwnAccountValue('config.ui.accessAllVehicles'));

/** The account's lists hold the vehicles of its child accounts too. */
export const useCanAccessAllVehiclesUsingUIConfig = () => ({
  canAccessAllVehiclesUsingUIConfig: useAccessAllVehicles(),
});

export const useCanAccessChildAccounts = () => ({ canAccessChildAccounts: useAccessAllVehicles() });
