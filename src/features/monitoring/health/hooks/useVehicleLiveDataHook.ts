import { useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useVehicleValue } from '@/core/store/selectors';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { type Finding, readResult } from '../readFinding';

interface Subject {
  isDPF: boolean;
  vehicleId?: string;
  accountId?: string;
}

/** For details about the particulate filter: fetches the vehicle anew and gives its result. Empty for all others. */
export function useVehicleLiveDataHook({ isDPF, vehicleId, accountId }: Subject) {
  const dispatch = useDispatch();
  const id = isDPF ? vehicleId : undefined;
  const result = useVehicleValue('health_algos.dpf', id) || undefined;
  const isLoading = useSelector(({ vehicle }: AppState) => Boolean(id && vehicle?.vehicleLoaders[id]));

  // Before the first frame, which would show the old load.
  useLayoutEffect(() => {
    if (id) dispatch(getVehicleById([id], { accountId, dpf: true, frp: true, fuel: true }));
  }, [dispatch, id, accountId]);

  // The sheet underneath fetches a moving vehicle again and again; only the first fetch is waited for.
  const [refreshedId, setRefreshedId] = useState<string>();
  useEffect(() => (isLoading ? () => setRefreshedId(id) : undefined), [isLoading, id]);

  const live: Finding = { ...readResult(result?.algos), time: result?.time };
  return { live, isRefreshing: isLoading && refreshedId !== id };
}
