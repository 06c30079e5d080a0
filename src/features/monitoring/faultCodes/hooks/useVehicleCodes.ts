import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getDtcInfo } from '../state/actions';
import { useDiagnosticTraits } from './useDiagnosticTraits';

/** A vehicle's live and stored codes. Every new list of them has the missing descriptions fetched. */
export function useVehicleCodes(vehicleId: string | undefined) {
  const dispatch = useDispatch();
  const codes = useVehicleValue('dtcs_new', vehicleId) || undefined;
  const {
    manufacturer = '',
    emissionStandard = '',
    protocolBySpec,
    dtcInfoWithFmi,
  } = useDiagnosticTraits(vehicleId);
  const describe = useCallback(() => {
    if (!vehicleId || !codes) return;
    dispatch(
      getDtcInfo(codes, manufacturer, protocolBySpec, vehicleId, emissionStandard, { dtcInfoWithFmi }),
    );
  }, [dispatch, codes, manufacturer, protocolBySpec, vehicleId, emissionStandard, dtcInfoWithFmi]);
  useEffect(describe, [describe]);

  const summary = useSelector(({ dtcs }: AppState) => dtcs?.codeSummaries[vehicleId ?? '']);
  const gettingInfo = useStateAtPath('dtcs.gettingInfo');
  const hasFailed = Boolean(useStateAtPath('dtcs.error'));
  const isReady = !codes || ((summary !== undefined || hasFailed) && !gettingInfo);

  // A moving vehicle brings a new list every few seconds: only its first descriptions are waited for.
  const [shownId, setShownId] = useState<string>();
  if (isReady && shownId !== vehicleId) setShownId(vehicleId);

  return {
    isWaiting: !isReady && shownId !== vehicleId,
    liveCodes: summary?.liveCodes,
    storedCodes: summary?.storedCodes,
    /** Given when the codes are there, but not what they mean. */
    tryAgain: codes && hasFailed ? describe : undefined,
  };
}
