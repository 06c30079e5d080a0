/*
 * Lays the battery's two verdicts, context and forecast, out as the rows of a FlatTable, with a
 * message, a time and a health text for each. Both come from useBatteryTemperature, and a row
 * stays in place when its verdict is missing, so the columns have to cope with undefined.
 */
import { StyleSheet } from 'react-native';
import { useBatteryTemperature } from '@/features/monitoring/health/hooks/useBatteryTemperature';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import { getHealthScoreRole, getHealthText } from '@/ui/theme/healthScore';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FlatTable } from './FlatTable';

const Note = ({ children }: { children?: string }) => (
  <Typography size={12} color="muted_text" style={styles.note}>
    {children}
  </Typography>
);

export function BctAlertTable() {
  const { colors } = useAppTheme();
  const { context, forecast } = useBatteryTemperature();
  return (
    <FlatTable
      rows={[
        { name: 'BCT.context', verdict: context },
        { name: 'BCT.forecast', verdict: forecast },
      ]}
      columns={[
        {
          title: 'alert',
          flex: 20,
          draw: ({ name }) => (
            <Typography translatable startCase semiBold size={12}>
              {name}
            </Typography>
          ),
        },
        {
          title: 'BCT.message',
          flex: 25,
          // The dash stands for a missing verdict, not for an empty alert.
          draw: ({ verdict }) => <Note>{verdict ? verdict.alert : '-'}</Note>,
        },
        {
          title: 'time',
          flex: 30,
          // Breaks the line after the first comma, as replace with a string swaps one match; a
          // text without ', ' stays on one line.
          draw: ({ verdict }) => (
            <Note>{verdict ? getStandardDateString(verdict.time).replace(', ', ',\n') : '-'}</Note>
          ),
        },
        {
          title: 'BCT.prognosis',
          flex: 25,
          // There is no dash here: for a missing verdict the two health helpers get undefined and
          // choose the text and the colour.
          draw: ({ verdict }) => (
            <StatusText
              text={getHealthText(verdict?.health)}
              color={colors[getHealthScoreRole(verdict?.health)]}
            />
          ),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
