import { useState } from 'react';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { RawLogRecord } from '../types';
import { useFetchRawLogs } from './useFetchRawLogs';
import { useLogsDevice } from './useLogsDevice';

const NO_ROWS: RawLogRecord[] = [];

/** Gives stored messages only for the device that they came from, and no list at all without the module. */
export function useLogs() {
  const fetchLogs = useFetchRawLogs();
  const { imei } = useLogsDevice();
  const logs = useStateAtPath('ideviceSlice.logs');
  const [fullScreenVisible, setFullScreenVisible] = useState(false);
  const own = imei && logs?.request?.imei === imei ? logs : undefined;
  return {
    logsList: logs && (own?.list ?? NO_ROWS),
    // The request for another device goes out right after this render.
    fetching: own?.fetching ?? Boolean(logs && imei),
    refreshing: own?.refreshing ?? false,
    /** Given after a failed request only. */
    tryAgain: own?.error ? fetchLogs : undefined,
    fullScreenVisible,
    setFullScreenVisible,
  };
}
