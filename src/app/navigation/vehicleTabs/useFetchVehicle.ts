import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { getVehicleByIdFromStore } from '@/core/store/accessors';
import { getVehicleById, setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';

/**
 * Puts the vehicle in focus and fetches all that its tabs show; a list's record holds only a part of it. A further
 * entry for the same vehicle fetches only if the list has dropped its record meanwhile.
 */
export function useFetchVehicle(
  vehicleId: string | undefined,
  fuel: boolean,
  enteredAt: number | undefined,
): void {
  const dispatch = useDispatch();
  const dpf = useIsDpfEnabled();
  const lastRequest = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new entry is an event
  useEffect(() => {
    if (!vehicleId) return;
    const request = `${vehicleId} ${fuel} ${dpf}`;
    if (request === lastRequest.current && getVehicleByIdFromStore(vehicleId)) return;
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
  }, [dispatch, vehicleId, fuel, dpf, enteredAt]);
}
