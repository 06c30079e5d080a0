/*
 * Shows the chosen period in a bar, with the filter button beside it. The period is read from the
 * store at valueKey, but a newly picked one goes only to onValueChange, so the text changes once
 * the parent has put the new period at that path.
 */
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import type { FilterName } from '@/features/shared/filters/types';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { PeriodBar, UNBROKEN_DATE } from '@/ui/datePicker/PeriodBar';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { getDateRangeString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';

interface Props {
  /** Where the store has the period. */
  valueKey: 'pushNotifications.filters.timeRange';
  onValueChange: (period: DateRangeValue) => void;
  filters?: readonly FilterName[];
}

/** The period and the filters of the list. */
export function BottomBar({ valueKey, onValueChange, filters }: Props) {
  const analytics = useMixpanel();
  // With nothing stored both ends are undefined. The text needs both of them, so a period with one
  // end missing shows as blank.
  const { startTime, endTime } = useStateAtPath(valueKey) ?? {};
  const { openDatePicker } = useDatePicker({
    timeEnabled: true,
    customTabEnabled: false,
    passedTime: { startTime, endTime },
  });

  const choosePeriod = () => {
    analytics?.track('AppV2: Notifications Screen - Date Picker is selected.');
    // The picker opens at the stored period, which was passed to the hook as passedTime, and hands
    // the new one straight to the parent.
    openDatePicker(onValueChange);
  };

  return (
    <PeriodBar
      testID="notifications-period"
      onChoosePeriod={choosePeriod}
      period={
        <Typography semiBold size={15}>
          {startTime && endTime ? getDateRangeString(startTime, endTime, { format: UNBROKEN_DATE }) : ''}
        </Typography>
      }
    >
      <FilterFAB buttonType="button" filters={filters} />
    </PeriodBar>
  );
}
