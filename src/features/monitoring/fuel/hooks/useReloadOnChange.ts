import { useEffect, useEffectEvent, useRef } from 'react';
import type { TankPeriod } from '../tankPeriod';
import type { TankRequest } from '../types';

/** Reloads a tank's tab when its period or request has changed. Never on opening: the tabs' navigator has fetched. */
export function useReloadOnChange(
  { startTime, endTime }: TankPeriod,
  request: TankRequest,
  reload: () => void,
) {
  const asked = JSON.stringify([startTime, endTime, request]);
  const lastAsked = useRef(asked);
  const reloadNow = useEffectEvent(reload);
  useEffect(() => {
    if (asked !== lastAsked.current) reloadNow();
    lastAsked.current = asked;
  }, [asked]);
}
