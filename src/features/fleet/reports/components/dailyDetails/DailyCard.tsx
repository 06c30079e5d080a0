import { startOfDay } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import type { DailyDetailsRow } from '@/features/fleet/reports/types';
import type { RowProps } from '@/features/shared/widgets/types';
import { useTranslation } from '@/i18n';
import { type DateInput, getStandardDateString, toDate } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { IdleTime } from '../IdleTime';
import { ReportCard } from '../ReportCard';
import { TotalsGrid } from '../TotalsGrid';

/** What a day's row doesn't say. */
export interface DayContext {
  specId?: string;
  /** Of the period, which may begin in the middle of its first day. */
  startTime: number;
}

function isMidnight(time: DateInput): boolean {
  const date = toDate(time);
  return date !== undefined && startOfDay(date).getTime() === date.getTime();
}

/** What a vehicle did on one day. */
export function DailyCard({ data, position, specId, startTime }: RowProps<DailyDetailsRow> & DayContext) {
  const { t } = useTranslation();
  return (
    <ReportCard testID="day-card">
      <View style={styles.header}>
        <View>
          <Typography semiBold size={17}>
            {getStandardDateString(data.day, 'date')}
          </Typography>
          {position === 'start' && isMidnight(data.day) && (
            <Typography size={12} color="muted_text">
              {isMidnight(startTime) ? startCase(t('all day')) : getStandardDateString(startTime, 'time')}
            </Typography>
          )}
        </View>
        <IdleTime seconds={data.idle_time} />
      </View>
      <TotalsGrid showsZero totals={{ ...data, spec_id: specId }} movingTime={data.total_moving_time} />
    </ReportCard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
