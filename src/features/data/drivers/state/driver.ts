import type { DriverRecord } from '@/core/records/driver';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';

export interface DriverState {
  /** Every driver fetched so far. */
  hashedDrivers: Record<string, DriverRecord>;
  /** The ids of the last answer. */
  list?: string[];
  gettingDriversByIds?: boolean;
}

interface NormalisedDrivers {
  result: { drivers?: string[] };
  entities: { drivers?: Record<string, DriverRecord> };
}

export const getDriversByIds = flatAction('driver/GET_DRIVERS_BY_IDS', (driverIds: readonly string[]) => ({
  driverIds,
}));
export const getDriversByIdsSuccess = flatAction('driver/GET_DRIVERS_BY_IDS_SUCCESS');
export const getDriversByIdsFailed = flatAction('driver/GET_DRIVERS_BY_IDS_FAILED', (error: unknown) => ({
  error,
}));
export const driversListSuccess = flatAction(
  'driver/GET_DRIVER_LIST_SUCCESS',
  (drivers: NormalisedDrivers) => ({ drivers }),
);

const on = casesOf<DriverState>();

export const driverReducer = caseReducer<DriverState>({ hashedDrivers: {} }, [
  on(getDriversByIds, () => ({ gettingDriversByIds: true })),
  on(getDriversByIdsSuccess, () => ({ gettingDriversByIds: false })),
  on(getDriversByIdsFailed, () => ({ gettingDriversByIds: false })),
  on(driversListSuccess, ({ hashedDrivers }, { drivers: { result, entities } }) => ({
    list: result.drivers ?? [],
    hashedDrivers: { ...hashedDrivers, ...entities.drivers },
  })),
]);
