/*
 * Shows the button for choosing a period with times and no future dates, and hands the caller's
 * value and setter straight to it.
 */
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

interface Props {
  time: DateRangeValue;
  setTime: (time: DateRangeValue) => void;
  disabled?: boolean;
}

/** The replay's period, over the top of the map. */
export function DatePickerBar(props: Props) {
  // While the history is hidden nothing is mounted.
  const { mapHistoryVisible } = useMapHistoryState();
  return (
    mapHistoryVisible && <DatePickerButton {...props} timeEnabled futureDisabled animateOnMount absolute />
  );
}
