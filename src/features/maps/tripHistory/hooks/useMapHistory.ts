import { subHours } from 'date-fns';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { getHistorySummary } from '@/features/data/vehicle/state/actions/summaries';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

function lastThreeHours(): DateRangeValue {
  const now = Date.now();
  return { startTime: subHours(now, 3).getTime(), endTime: now, timeString: 'Last 3 hours' };
}

/**
 * The period of the replay: the last three hours at the moment that it opens, or for as long as the caller lives what
 * somebody has picked. Its summary is fetched in history mode, or `always`.
 */
export function useMapHistory(always = false) {
  const dispatch = useDispatch();
  const vid = useCurrentVehicleId();
  const isOpen = useMapHistoryState().mapHistoryVisible || always;
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [latest, setLatest] = useState(lastThreeHours);
  const [picked, setTime] = useState<DateRangeValue>();
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    // The map may have been on screen for hours.
    if (isOpen) setLatest(lastThreeHours);
  }
  const time = picked ?? latest;
  const { startTime: start, endTime: end } = time;

  useEffect(() => {
    if (isOpen && vid) dispatch(getHistorySummary({ start, end, vid }));
  }, [dispatch, isOpen, vid, start, end]);

  return { time, setTime };
}
