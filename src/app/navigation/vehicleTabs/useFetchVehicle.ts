import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { getVehicleById, setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';

/** Puts the vehicle in focus and fetches all that its tabs show; a list's record holds only a part of it. */
export function useFetchVehicle(vehicleId: string | undefined, fuel: boolean): void {
  const dispatch = useDispatch();
  const dpf = useIsDpfEnabled();
  useEffect(() => {
    if (!vehicleId) return;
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
  }, [dispatch, vehicleId, fuel, dpf]);
}
