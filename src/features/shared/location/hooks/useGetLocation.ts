import { useRef, useState } from 'react';
import { usePermissionStatusSync } from '@/features/data/users/hooks/usePermissionStatusSync';
import i18n from '@/i18n';
import type { Coordinate } from '@/platform/map/types';
import { hasLocationPermission } from '../hasLocationPermission';
import { readPosition } from '../position';

async function requirePermission(): Promise<void> {
  if (!(await hasLocationPermission())) throw new Error(i18n.t('Location permission denied'));
}

/** The phone's position for a form, with a place for the address that the form looks up. */
export function useGetLocation() {
  const { setPermission } = usePermissionStatusSync();
  const [location, setLocation] = useState<Coordinate | null>(null);
  const [geoError, setGeoError] = useState<Error | null>(null);
  const [address, setAddress] = useState<string | null>(null);
  const underWay = useRef<Promise<void>>(undefined);

  const locate = async () => {
    setGeoError(null);
    try {
      await requirePermission();
      // A report that fails is sent afresh next time.
      setPermission(['location']).catch(() => {});
      const position = await readPosition();
      if (position) setLocation(position);
    } catch (error) {
      setLocation(null);
      setAddress(null);
      setGeoError(error instanceof Error ? error : new Error(String(error)));
    }
  };

  /** While the phone is being located, another press waits for that too: a second prompt would cover the first. */
  const getLocation = () => {
    if (!underWay.current)
      underWay.current = locate().finally(() => {
        underWay.current = undefined;
      });
    return underWay.current;
  };
  return { location, geoError, address, setAddress, getLocation };
}
