import { useMapHistoryState } from '@/features/map/hooks/useMapHistoryState';
import { DatePickerButton } from '@/ui/date-picker/DatePickerButton';
import type { DateRangeValue } from '@/ui/date-picker/datePickerOptions';

interface Props {
  time: DateRangeValue;
  setTime: (time: DateRangeValue) => void;
  disabled?: boolean;
}

/** The replay's period, over the top of the map. */
export function DatePickerBar(props: Props) {
  const { mapHistoryVisible } = useMapHistoryState();
  return (
    mapHistoryVisible && <DatePickerButton {...props} timeEnabled futureDisabled animateOnMount absolute />
  );
}
