import { getStandardDateFormat } from '@/ui/dates/standardDates';
import { CustomRangeFields } from './CustomRangeFields';
import { useDatePickerContext } from './pickerContext';

const PATTERNS = {
  date: getStandardDateFormat(undefined, 'date'),
  time: getStandardDateFormat(undefined, 'time'),
};

/** The custom range under the tabs. It shows the range of the preset that is on, else its own. */
export function CustomTimeSection() {
  const { preset, now, customValues } = useDatePickerContext();
  const range = preset?.getRange(now);
  const shown = range
    ? { startDate: range.start, startTime: range.start, endDate: range.end, endTime: range.end }
    : customValues;
  return <CustomRangeFields shown={shown} patterns={PATTERNS} />;
}
