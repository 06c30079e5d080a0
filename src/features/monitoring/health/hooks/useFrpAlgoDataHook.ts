import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { HealthAlgorithm } from '@/core/records/vehicle';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { setVehicleAlgoDetails } from '@/features/data/vehicle/state/actions/records';
import { getFrpGraphAPI } from '../api/getFrpGraph';
import { useAlgorithmResult } from './useAlgorithmResult';

interface LiveReading {
  algos: HealthAlgorithm['algos'];
  /** The time of the stored result that it stands in for. */
  replaces: HealthAlgorithm['time'];
}

/** Replaces a good fuel rail pressure by the live one. A bad one stays: it is what the finding is about. */
export function useFrpAlgoDataHook() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const stored = useAlgorithmResult('frp');
  const isGood = stored?.algos?.health_status === 0;
  const [loader, setLoader] = useState(false);
  // Every refetch of the vehicle brings the stored values back, so the live ones are held here until a newer result comes.
  const [live, setLive] = useState<LiveReading>();
  const hold = useEffectEvent((algos: LiveReading['algos']) => setLive({ algos, replaces: stored?.time }));

  useEffect(() => {
    if (!vehicleId || !isGood) return;
    let isAwaited = true;
    setLoader(true);
    getFrpGraphAPI(vehicleId)
      .then(({ result }) => {
        dispatch(setVehicleAlgoDetails({ v_id: vehicleId, algos: result?.algos }));
        if (isAwaited) hold(result?.algos);
      })
      // The stored reading stays.
      .catch(() => {})
      .finally(() => isAwaited && setLoader(false));
    return () => {
      isAwaited = false;
      setLoader(false);
      setLive(undefined);
    };
  }, [dispatch, vehicleId, isGood]);

  const isLive = live && isGood && live.replaces === stored?.time;
  return { loader, algos: isLive ? live.algos : stored?.algos };
}
