import { useEffect, useRef, useState } from 'react';
import { distanceBetween } from '@/core/geo/distance';
import { getAddressAPI } from '@/core/geo/getAddress';
import type { Coordinate } from '@/platform/map/types';

export interface TimedPoint extends Coordinate {
  timestamp?: number;
}

const LEAST_MILLISECONDS = 600_000;
const LEAST_METRES = 5000;

const isFarFrom = (last: TimedPoint, point: TimedPoint) =>
  Math.abs(Number(point.timestamp) - Number(last.timestamp)) > LEAST_MILLISECONDS &&
  distanceBetween(last, point) > LEAST_METRES;

/** What is known of one track. */
interface Lookups {
  asked?: TimedPoint;
  hasAddress?: boolean;
}

/** The address of a point that moves on, looked up again only when it is both much later and far away. */
export function useLocationAddress(point: TimedPoint | null | undefined): string | undefined {
  const [address, setAddress] = useState<string>();
  const lookups = useRef<Lookups>({});

  useEffect(() => {
    if (!point) {
      // Every track begins without a point, and must not inherit another's address or its late answers.
      lookups.current = {};
      setAddress(undefined);
      return;
    }
    const track = lookups.current;
    if (!point.latitude || !point.longitude) return;
    if (track.hasAddress && track.asked && !isFarFrom(track.asked, point)) return;
    track.asked = point;
    getAddressAPI(point.latitude, point.longitude).then(
      (answer) => {
        if (track !== lookups.current) return;
        track.hasAddress = Boolean(answer.address);
        setAddress(answer.address);
      },
      // If the look-up fails, the last address stays.
      () => {},
    );
  }, [point]);

  return address;
}
