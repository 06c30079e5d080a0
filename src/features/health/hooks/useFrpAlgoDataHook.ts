import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useCurrentVehicleField } from '@/features/vehicle/hooks/useCurrentVehicleField';
import { setVehicleAlgoDetails } from '@/features/vehicle/state/actions/records';
import { getFrpGraphAPI } from '../api/getFrpGraph';

/** Replaces a good fuel rail pressure by the live one. A bad one stays: it is what the finding is about. */
export function useFrpAlgoDataHook() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const isGood = useCurrentVehicleField('health_algos.frp.algos.health_status') === 0;
  const [loader, setLoader] = useState(false);

  useEffect(() => {
    if (!vehicleId || !isGood) return;
    let isAwaited = true;
    setLoader(true);
    getFrpGraphAPI(vehicleId)
      .then(({ result }) => dispatch(setVehicleAlgoDetails({ v_id: vehicleId, algos: result?.algos })))
      // The stored reading stays.
      .catch(() => {})
      .finally(() => isAwaited && setLoader(false));
    return () => {
      isAwaited = false;
      setLoader(false);
    };
  }, [dispatch, vehicleId, isGood]);

  return { loader };
}
