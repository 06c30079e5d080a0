import { useEffect, useEffectEvent } from 'react';
import { useVisitCount } from '@/core/shared/useVisitCount';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useFetchRawLogs } from './useFetchRawLogs';
import { useLogsDevice } from './useLogsDevice';

/**
 * Asks for the messages at the start, and anew for each filter and vehicle. Where nobody has picked a period, also at
 * each visit: without the newest messages, a working tracker would look dead.
 */
export function useRawLogsRequest() {
  const vehicleId = useCurrentVehicleId();
  const { imei } = useLogsDevice();
  const chosen = useStateAtPath('ideviceSlice.logs.filters.timeRange');
  const visits = useVisitCount(Boolean(useStateAtPath('ideviceSlice.logs.list.length')));
  const period = chosen?.isPicked ? chosen : visits;
  const types = useStateAtPath('ideviceSlice.logs.filters.messageType.value');
  const psize = useStateAtPath('ideviceSlice.logs.filters.psize.value');
  const fetchLogs = useEffectEvent(useFetchRawLogs());

  // biome-ignore lint/correctness/useExhaustiveDependencies: these are all that the request is made of; a visit is an event, as is another vehicle, also for a picked device
  useEffect(() => fetchLogs(), [imei, period, types, psize, vehicleId]);
}
