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

/** The period of the replay, for as long as the caller lives. Its summary is fetched in history mode, or `always`. */
export function useMapHistory(always = false) {
  const dispatch = useDispatch();
  const vid = useCurrentVehicleId();
  const isWanted = useMapHistoryState().mapHistoryVisible || always;
  const [time, setTime] = useState(lastThreeHours);
  const { startTime: start, endTime: end } = time;

  useEffect(() => {
    if (isWanted && vid) dispatch(getHistorySummary({ start, end, vid }));
  }, [dispatch, isWanted, vid, start, end]);

  return { time, setTime };
}
