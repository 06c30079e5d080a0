import { endOfDay, startOfDay } from 'date-fns';
import { useMemo } from 'react';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetState } from '@/features/shared/widgets/hooks/useWidgetState';
import { UTILIZATION_WIDGET, VehicleDailyWidgetId } from '../components/utilization/config';
import { useReportReturns } from '../hooks/useReportReturns';
import { useReportScope } from '../hooks/useReportScope';

/** Memoised by hand: the widget compares dates by identity, and would fetch again for each new object. */
const useSameDate = (time: number) => useMemo(() => new Date(time), [time]);

/** Each vehicle's totals over the whole days of the period. */
export function VehicleDailyScreen() {
  const { accountId, vehicleIds, ...period } = useReportScope();
  const returns = useReportReturns(useWidgetState({ widgetId: VehicleDailyWidgetId, key: 'data.output' }));
  const startTime = useSameDate(startOfDay(period.startTime).getTime());
  const endTime = useSameDate(endOfDay(period.endTime).getTime());
  return (
    // A widget fetches when it mounts, so each return gives it another key.
    <Widget
      key={returns}
      config={UTILIZATION_WIDGET}
      filters={{ currentAccountId: accountId, startTime, endTime, vehicleIds }}
    />
  );
}
