import { useState } from 'react';
import { usePermissionStatusSync } from '@/features/data/users/hooks/usePermissionStatusSync';
import type { Coordinate } from '@/platform/map/types';
import { hasLocationPermission } from '../hasLocationPermission';
import { readPosition } from '../position';

/** The phone's position for a form, with a place for the address that the form looks up. */
export function useGetLocation() {
  const { setPermission } = usePermissionStatusSync();
  const [location, setLocation] = useState<Coordinate | null>(null);
  const [geoError, setGeoError] = useState<Error | null>(null);
  const [address, setAddress] = useState<string | null>(null);

  const getLocation = async () => {
    setGeoError(null);
    if (!(await hasLocationPermission())) return;
    // A report that fails is sent afresh next time.
    setPermission(['location']).catch(() => {});
    await readPosition().then(
      (position) => {
        if (!position) return;
        setLocation(position);
        setGeoError(null);
      },
      (error: unknown) => {
        setLocation(null);
        setAddress(null);
        setGeoError(error instanceof Error ? error : new Error(String(error)));
      },
    );
  };
  return { location, geoError, address, setAddress, getLocation };
}
