import { Pressable } from 'react-native';
import type { ExceptionRow, Period, ReportVehicle } from '@/features/fleet/reports/types';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { ExpandableList } from '@/ui/lists/ExpandableList';
import { RowSkeleton } from '@/ui/placeholders/RowSkeleton';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ExceptionLine, type ExceptionProps } from './ExceptionLine';
import { EXCEPTIONS_WIDGET } from './exceptionsWidget';
import { openException } from './openException';

const hubExceptionsWidgetId = 'vehicle-performance/hub-exceptions-daily-report';

const config = { ...EXCEPTIONS_WIDGET, widgetId: hubExceptionsWidgetId, chartType: 'custom' } as const;

function HubExceptionsCard(props: ExceptionProps) {
  const styles = useStyles();
  return (
    <Pressable
      testID="exception"
      role="button"
      android_ripple={styles.ripple}
      onPress={() => openException(props)}
      style={styles.row}
    >
      <ExceptionLine {...props} />
    </Pressable>
  );
}

function ExceptionListWrapper(vehicle: ReportVehicle) {
  const styles = useStyles();
  const rows = useWidgetData<WidgetResult<ExceptionRow>>()?.output;
  const isFetched = useWidgetKey(hubExceptionsWidgetId, 'fetchedData');

  if (rows?.length) {
    return (
      <ExpandableList data={rows} renderItem={({ item }) => <HubExceptionsCard data={item} {...vehicle} />} />
    );
  }
  if (!isFetched) return <RowSkeleton hasIcon />;
  return (
    <Typography translatable capitalize style={styles.none}>
      no exceptions found
    </Typography>
  );
}

/** The ten newest exceptions of a trip, the newest first. */
export const HubExceptionsList = ({ startTime, endTime, ...vehicle }: ReportVehicle & Partial<Period>) => (
  <Widget config={config} filters={{ currentVehicleId: vehicle.vehicleId, startTime, endTime }}>
    <ExceptionListWrapper {...vehicle} />
  </Widget>
);

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: colors.border_color },
  ripple: { color: colors.border },
  none: { marginVertical: 8, textAlign: 'center' },
}));
