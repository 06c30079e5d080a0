import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { watchSession } from '@/core/http/sessionEra';
import { useReturnCount } from '@/core/shared/useReturnCount';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { setVehicleDetails } from '@/features/data/vehicle/state/actions/records';

const QUIET = 1000;

/**
 * Fetches the vehicle in focus again a second after its speed last changed: live messages tell only its position. The
 * same when the app comes back, since it may have missed such a change. A vehicle that lies behind another screen waits
 * until it is in front again.
 */
export function useVehicleDataRefresh(): void {
  const dispatch = useDispatch();
  const dpf = useIsDpfEnabled();
  const vehicleId = useCurrentVehicleId();
  const speed = useVehicleValue('last_state.sp', vehicleId);
  const isFocused = useIsFocused();
  const cause = `${vehicleId} ${speed} ${useReturnCount()}`;
  const lastCause = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const refresh = useEffectEvent(() => {
    if (!vehicleId) return;
    getVehicleListAPI({
      query: { vid: vehicleId },
      obd: true,
      lastLoc: true,
      dpf,
      frp: true,
      algos_only: true,
    }).then(
      ({ v }) => dispatch(setVehicleDetails(v?.[0])),
      // The held record serves until the next change.
      () => {},
    );
  });

  useEffect(() => {
    if (!isFocused || cause === lastCause.current) return;
    lastCause.current = cause;
    // A refresh that is due outlives the sheet, but not the session.
    const hasEnded = watchSession();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => hasEnded() || refresh(), QUIET);
  }, [cause, isFocused]);
}
