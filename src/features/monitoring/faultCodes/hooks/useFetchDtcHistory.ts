import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { DtcRecord } from '@/core/records/vehicle';
import { useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useToday } from '@/ui/dates/useToday';
import { useSameContent } from '@/ui/text/useSameContent';
import { getDtcHistory, setDtcSearchValue } from '../state/actions';
import { useDiagnosticTraits } from './useDiagnosticTraits';

const NO_CODES: readonly DtcRecord[] = [];

/**
 * Keeps the history of a vehicle fetched for the chosen period and search, and gives the function that fetches it once
 * more. Every focus begins without a search.
 */
export function useFetchDtcHistory(vehicleId: string | undefined) {
  const dispatch = useDispatch();
  const {
    manufacturer: ownManufacturer,
    protocolByVehicle: protocol,
    emissionStandard,
  } = useDiagnosticTraits(vehicleId);
  const lastManufacturer = useStateAtPath('dtcs.details.manufacturer');
  const manufacturer = ownManufacturer ?? lastManufacturer;
  // A moving vehicle brings an equal list every few seconds.
  const codes = useSameContent(useVehicleValue('dtcs_new', vehicleId) || NO_CODES);
  const status = useStateAtPath('dtcs.statusValue');
  const period = useStateAtPath('dtcs.dtcHistoryTime');
  // Until a period is picked, the last week ends with today.
  const today = useToday();
  const startDate = period?.startDate.getTime();
  const endDate = period?.endDate.getTime();

  // The search of the visit before is still stored when the screen mounts, and must not be sent.
  const [hasBegun, setBegun] = useState(false);
  const searchValue = useStateAtPath('dtcs.searchValue');
  const codeString = hasBegun ? searchValue : '';
  useFocusEffect(
    useCallback(() => {
      dispatch(setDtcSearchValue(''));
      setBegun(true);
    }, [dispatch]),
  );

  const fetchHistory = () => {
    if (!vehicleId) return;
    dispatch(
      getDtcHistory({ vehicleId, startDate, endDate, codeString, manufacturer, protocol, emissionStandard }),
    );
  };
  const fetchAnew = useEffectEvent(fetchHistory);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change is the event; new codes, another status and midnight, too
  useEffect(
    () => fetchAnew(),
    [
      vehicleId,
      startDate,
      endDate,
      codeString,
      manufacturer,
      protocol,
      emissionStandard,
      codes,
      status,
      today,
    ],
  );
  return fetchHistory;
}
