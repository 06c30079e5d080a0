import type { ExceptionRow, Period, ReportVehicle } from '@/features/fleet/reports/types';
import { Widget } from '@/features/shared/widgets/components/Widget';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { RowSkeleton } from '@/ui/placeholders/RowSkeleton';
import { LIST_LOOK } from '../listLook';
import { ReportCard } from '../ReportCard';
import { ExceptionLine, type ExceptionProps } from './ExceptionLine';
import { EXCEPTIONS_WIDGET } from './exceptionsWidget';
import { openException } from './openException';

const ExceptionsCard = (props: ExceptionProps) => (
  <ReportCard testID="exception" onPress={() => openException(props)}>
    <ExceptionLine {...props} />
  </ReportCard>
);

const ExceptionsCardPlaceHolder = () => <RowSkeleton hasIcon />;

const config = (
  extraData: ReportVehicle,
): WidgetConfig<ExceptionRow, ExceptionRow, ReportVehicle> & { widgetId: string } => ({
  ...EXCEPTIONS_WIDGET,
  widgetId: 'vehicle-performance/exceptions-daily-report',
  chartType: 'component-list',
  RenderComponent: ExceptionsCard,
  PlaceholderComponent: ExceptionsCardPlaceHolder,
  extraData,
  normalizingKey: 'timestamp',
  orderBy: 'timestamp',
  emptyIconEnabled: true,
  widgetOptions: { disablePagination: true },
  listProps: LIST_LOOK,
});

/** A vehicle's ten newest exceptions of a period, the oldest of them first. */
export const ExceptionsList = ({ vehicleId, plate, specId, startTime, endTime }: ReportVehicle & Period) => (
  <Widget
    config={config({ vehicleId, plate, specId })}
    filters={{ currentVehicleId: vehicleId, startTime, endTime }}
  />
);
