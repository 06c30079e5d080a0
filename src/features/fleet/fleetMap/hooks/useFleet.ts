import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { VehicleListQuery, VehiclesById } from '@/features/data/vehicle/types/list';
import { keepFleetFresh } from '../keepFleetFresh';

const NO_IDS: readonly string[] = [];
const NO_RECORDS: VehiclesById = {};

/** The vehicles that the request selects, kept fresh while the screen lives. */
export function useFleet(request: VehicleListQuery) {
  const store = useStore<AppState>();
  const [fetches, setFetches] = useState<ReturnType<typeof keepFleetFresh>>();
  useEffect(() => {
    const started = keepFleetFresh(store, request);
    setFetches(started);
    return started.stop;
  }, [store, request]);

  const ids = useStateAtPath('vehicle.allVehicles.allVehicles');
  const records = useStateAtPath('vehicle.allVehicles.hashedVehicles');
  const loading = useStateAtPath('vehicle.allVehicles.loading') ?? false;
  const loaded = useStateAtPath('vehicle.allVehicles.loaded') ?? false;
  return {
    // Until the first fetch has begun, the store holds the fleet of the last visit.
    ids: (fetches && ids) ?? NO_IDS,
    records: records ?? NO_RECORDS,
    loading,
    loaded: Boolean(fetches) && loaded,
    hasFailed: Boolean(fetches) && !loading && !loaded,
    refresh: fetches?.refresh,
  };
}
