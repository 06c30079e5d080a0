import { messageOf } from '@/core/http/failure';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { Title } from '@/ui/controls/Title';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { MileageReportChart } from './MileageReportChart';

/** The chart of the days, or why there is none. */
export function MileageCard({ onTryAgain }: { onTryAgain: () => void }) {
  const error = useStateAtPath('vehicle.mileageReport.error');
  const { measure } = useVehicleFuel({ vehicleId: useCurrentVehicleId() });
  return (
    <WidgetContainer>
      {error ? (
        <EmptyStateInfographic
          disableFullscreen
          type="network"
          title={messageOf(error) ?? 'something went wrong'}
          subtitle="  "
          onTryAgain={onTryAgain}
        />
      ) : (
        <>
          <Title translate>{`daily ${measure === 'perHour' ? 'fuel rate' : 'mileage'} report`}</Title>
          <MileageReportChart />
        </>
      )}
    </WidgetContainer>
  );
}
