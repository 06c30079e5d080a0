/*
 * Lists the overview's widgets in the order they appear. The engagement cards fetch their own
 * inputs through hooks, while the performance widgets are handed the chosen time as a prop.
 */
import { useAMContext } from '../hooks/useAMContext';
import { DailyEngagement } from './engagement/DailyEngagement';
import { EngagementCard } from './engagement/EngagementCard';
import { FleetSizeCard } from './engagement/FleetSizeCard';
import { UsageCard } from './engagement/UsageCard';
import { FuelTheftCount } from './performance/FuelTheftCount';
import { BEST_MILEAGE, MileageVehicles } from './performance/MileageVehicles';
import { UnutilizedVehiclesByOdo } from './performance/UnutilizedVehiclesByOdo';

export function OverviewWidgets() {
  const time = useAMContext()?.time;
  // Without a context or a time nothing is mounted, so the widgets below never receive an
  // undefined time.
  if (!time) return null;
  return (
    <>
      <EngagementCard />
      <DailyEngagement />
      <FleetSizeCard />
      <UsageCard />
      <FuelTheftCount time={time} />
      <MileageVehicles time={time} listType={BEST_MILEAGE} />
      <MileageVehicles time={time} />
      <UnutilizedVehiclesByOdo time={time} compareBy="odo" />
      <UnutilizedVehiclesByOdo time={time} compareBy="stoppage" />
    </>
  );
}
