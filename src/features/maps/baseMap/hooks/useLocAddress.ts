import { useEffect, useRef, useState } from 'react';
import { getAddressAPI } from '@/core/geo/getAddress';
import type { Coordinate, MarkerHandle } from '@/platform/map/types';

/** By then the marker has its callout. */
const CALLOUT_DELAY = 500;

/** Looks a place's address up once, and then opens its marker's callout. */
export function useLocAddress(place: Coordinate | undefined) {
  const { latitude, longitude } = place ?? {};
  const [address, setAddress] = useState('');
  const markerRef = useRef<MarkerHandle>(null);

  useEffect(() => {
    if (address || !latitude || !longitude) return;
    let isWanted = true;
    getAddressAPI(latitude, longitude).then(
      (answer) => isWanted && setAddress(answer.address ?? ''),
      // Without an address the screen shows its other facts.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [address, latitude, longitude]);

  useEffect(() => {
    if (!address) return;
    const timer = setTimeout(() => markerRef.current?.showCallout(), CALLOUT_DELAY);
    return () => clearTimeout(timer);
  }, [address]);

  return { address, markerRef };
}
