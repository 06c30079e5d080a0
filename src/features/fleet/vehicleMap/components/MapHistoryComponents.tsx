import { useStateAtPath } from '@/core/store/useStateAtPath';
import { mapHistoryIndex } from '@/features/maps/tripHistory/components/mapHistoryIndex';
import { HistorySheetHelper } from '@/features/maps/tripHistory/components/sheet/HistorySheetHelper';
import { useMapHistory } from '@/features/maps/tripHistory/hooks/useMapHistory';
import { useHistoryLocation } from '../hooks/useHistoryLocation';
import { HistoryInfoWindow } from './HistoryInfoWindow';

const { DatePicker, Bottomsheet, MultimodesLoading } = mapHistoryIndex;

/** The one piece of the page that each step of the replay redraws. */
function FollowReplay() {
  const position = useStateAtPath('locationHistory.currentPosition');
  useHistoryLocation(position);
  return <HistoryInfoWindow point={position} />;
}

/** What the replay lays over the map. A period that was picked stays until the page closes, also outside history mode. */
export function MapHistoryComponents() {
  const { time, setTime } = useMapHistory();
  return (
    <>
      <FollowReplay />
      <DatePicker time={time} setTime={setTime} />
      <HistorySheetHelper>
        <Bottomsheet time={time} />
      </HistorySheetHelper>
      <MultimodesLoading time={time} />
    </>
  );
}
