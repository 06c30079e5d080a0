import type { AlertLog } from '@/core/records/alert';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useUnits } from '@/core/units/UnitsProvider';
import { DriverInfo } from '@/features/data/drivers/components/DriverInfo';
import { getContextualInfo } from '@/features/monitoring/alerts/details/contextualInfo';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { AlertStatsOverview } from './AlertStatsOverview';

/** Whom the camera saw and what it measured. */
export function CameraFacts({ data }: { data: AlertLog }) {
  const { Distance } = useUnits();
  // A list row learns its driver from the details; until then everybody would be called unverified.
  if (useStateAtPath('entity.gettingDetails') && !data.alert_values) {
    return (
      <Placeholder>
        <PlaceholderLine width="50%" height={50} />
      </Placeholder>
    );
  }
  return (
    <>
      <DriverInfo alertInfo={data} />
      <AlertStatsOverview stats={getContextualInfo(data, Distance).stats} />
    </>
  );
}
