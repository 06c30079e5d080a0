import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { getCurrentVehicleId, getVehicleByIdFromStore } from '@/core/store/accessors';
import { getVehicleById, setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';

/**
 * Puts the vehicle in focus and fetches all that its tabs show; a list's record holds only a part of it. A further
 * entry for the same vehicle, or a return to it, fetches only if it has lost focus or record meanwhile. Gives the
 * fetch, to be tried again.
 */
export function useFetchVehicle(
  vehicleId: string | undefined,
  fuel: boolean,
  enteredAt: number | undefined,
): () => void {
  const dispatch = useDispatch();
  const dpf = useIsDpfEnabled();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const lastRequest = useRef<string>(undefined);
  const request = `${vehicleId} ${fuel} ${dpf}`;

  const fetchVehicle = () => {
    if (!vehicleId) return;
    lastRequest.current = request;
    dispatch(setCurrentVehicle(vehicleId));
    dispatch(
      getVehicleById([vehicleId], {
        getAccountNames: true,
        lastLoc: true,
        dpf,
        frp: true,
        algos_only: true,
        fuel,
        getSpecs: true,
        noAccount: true,
      }),
    );
  };

  const fetchIfNeeded = useEffectEvent(() => {
    // `useLeaveWithAccount` may have left this vehicle since the render.
    if (!navigation.isFocused()) return;
    const isHeld = getCurrentVehicleId() === vehicleId && getVehicleByIdFromStore(vehicleId ?? '');
    if (request !== lastRequest.current || !isHeld) fetchVehicle();
  });
  // Before the first frame, which would show how the fetch of an earlier visit ended.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new entry is an event
  useLayoutEffect(() => {
    if (isFocused) fetchIfNeeded();
  }, [request, enteredAt, isFocused]);

  return fetchVehicle;
}
