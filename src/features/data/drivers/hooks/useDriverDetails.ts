/*
 * Looks up the driver of an alert for a component, passing the work to findDriver and findPhoto.
 */
import { useCurrentAccountIdInConfig, useTokenInConfig } from '@/core/config/ConfigProvider';
import { useCurrentAccountId } from '@/core/config/currentAccountContext';
import type { DriverRecord } from '@/core/records/driver';
import { useLookUp } from '@/core/shared/useLookUp';
import { findDriver, findPhoto } from '../findDriver';

type DriverDetails = DriverRecord & { img?: string };

/** The driver whom a camera saw, as soon as that is known, and then with a photo. */
export function useDriverDetails(
  driverId: string,
  driverType: string,
  vehicleId?: string,
  ownAccountId?: string,
) {
  const currentAccountId = useCurrentAccountIdInConfig();
  const screenAccountId = useCurrentAccountId();
  const accountId = ownAccountId || screenAccountId || currentAccountId;
  // Without a token there is no key. A vehicle's ID is wrapped in an object, so
  // [{"vehicleId":"7"},"unverified"] can't be mistaken for driver "7".
  const key = useTokenInConfig() ? JSON.stringify([driverId || { vehicleId }, driverType]) : undefined;
  return useLookUp<DriverDetails>(key, async (show, signal) => {
    const driver = await findDriver({ driverId, driverType, vehicleId, accountId }, signal);
    if (!driver) return;
    // Shown before the photo is requested, so the name needn't wait for it.
    show(driver);
    show({ ...driver, img: await findPhoto(driver, accountId, signal) });
  }).value;
}
