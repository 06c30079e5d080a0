import { HubStoppageCard, HubStoppageCardPlaceholder } from '../components/hubStoppage/HubStoppageCard';
import { PagedReportList } from '../components/PagedReportList';
import { useHubStoppageReports } from '../hooks/useHubStoppageReports';

export function VehicleHubStoppageScreen() {
  const stops = useHubStoppageReports();
  return (
    <PagedReportList
      {...stops}
      testID="hub-stoppage-list"
      idOf={({ v }) => v?.id}
      renderRow={(stop) => <HubStoppageCard data={stop} />}
      Placeholder={HubStoppageCardPlaceholder}
    />
  );
}
