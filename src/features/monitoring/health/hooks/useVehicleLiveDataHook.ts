import { useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import type { AppState } from '@/core/store/appState';
import { useVehicleValue } from '@/core/store/selectors';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { type Finding, readResult } from '../readFinding';

/** Milliseconds that the details wait for the fresh load before they show what is at hand. */
const PATIENCE = 3000;

interface Subject {
  isDPF: boolean;
  /** Opened by a link about a finding whose advice lies in the vehicle's record, which nothing has fetched. */
  isLinked: boolean;
  vehicleId?: string;
  accountId?: string;
}

/** Fetches the vehicle anew where the details depend on it. Gives its particulate filter's result, if they are about that. */
export function useVehicleLiveDataHook({ isDPF, isLinked, vehicleId, accountId }: Subject) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useTokenInConfig());
  const id = isSignedIn && (isDPF || isLinked) ? vehicleId : undefined;
  const result = useVehicleValue('health_algos.dpf', isDPF ? id : undefined) || undefined;
  const isLoading = useSelector(({ vehicle }: AppState) => Boolean(id && vehicle?.vehicleLoaders[id]));

  // Before the first frame, which would show the old load.
  useLayoutEffect(() => {
    if (id)
      dispatch(getVehicleById([id], { accountId, noAccount: isLinked, dpf: true, frp: true, fuel: true }));
  }, [dispatch, id, accountId, isLinked]);

  // The sheet underneath fetches a moving vehicle again and again; only the first fetch is waited for.
  const [refreshedId, setRefreshedId] = useState<string>();
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setRefreshedId(id), PATIENCE);
    return () => {
      clearTimeout(timer);
      setRefreshedId(id);
    };
  }, [isLoading, id]);

  const live: Finding = { ...readResult(result?.algos), time: result?.time };
  return { live, isRefreshing: isLoading && refreshedId !== id };
}
