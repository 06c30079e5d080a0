import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { watchSession } from '@/core/http/sessionEra';
import { useReturnCount } from '@/core/shared/useReturnCount';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { isDatedAhead } from '@/features/data/vehicle/isDatedAhead';
import { setVehicleDetails } from '@/features/data/vehicle/state/actions/records';
import { useNow } from '@/ui/dates/useNow';

const QUIET = 1000;

const selectIsDatedAhead = ({ vehicle }: AppState) =>
  isDatedAhead(
    vehicle?.vehicleList.hashedVehicles[vehicle.currentVehicle ?? '']?.last_state?.timestamp,
    'held',
  );

/**
 * Fetches the vehicle in focus again a second after its speed last changed: live messages tell only its position. The
 * same when the app comes back, since it may have missed such a change. A position from the future keeps all further
 * ones out, so the back end is asked every half minute until it knows a true one. A vehicle that lies behind another
 * screen waits until it is in front again.
 */
export function useVehicleDataRefresh(): void {
  const dispatch = useDispatch();
  const dpf = useIsDpfEnabled();
  const vehicleId = useCurrentVehicleId();
  const speed = useVehicleValue('last_state.sp', vehicleId);
  const isFocused = useIsFocused();
  const now = useNow();
  const aheadAt = useSelector(selectIsDatedAhead) && now;
  const cause = `${vehicleId} ${speed} ${aheadAt} ${useReturnCount()}`;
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
      // If the request fails, the held record stays until the next refresh.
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
