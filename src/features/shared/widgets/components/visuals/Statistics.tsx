/*
 * Shows a widget's result as a single large figure. The translation reduces the result to one
 * value, taking the user's units into account, and the figure is then written by the configured
 * format.
 */
import { StyleSheet } from 'react-native';
import { useUnits } from '@/core/units/UnitsProvider';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { VisualProps } from '@/features/shared/widgets/types';
import { Typography } from '@/ui/text/Typography';
import { formatNumber } from './formatNumber';
import { translateDataForStat } from './translateDataForStat';

export function Statistics<Row, Extra>({ widgetId, unitProperty, chartProps }: VisualProps<Row, Extra>) {
  const data = useWidgetData({ widgetId });
  const query = useWidgetKey(widgetId, 'query');
  const { value } = translateDataForStat(data, query, unitProperty, useUnits(), chartProps);
  // Null and non-finite values show as "--", but 0 is a real figure. With the format "s" 12345
  // reads "12.3K"; without a format it is written as it is.
  return (
    <Typography testID="widget-stat" size={30} style={styles.figure}>
      {value !== null && Number.isFinite(value) ? formatNumber(value, chartProps?.valueFormat ?? '') : '--'}
    </Typography>
  );
}

const styles = StyleSheet.create({ figure: { padding: 9, textAlign: 'center' } });
