import { HubReportCard, HubReportCardPlaceholder } from '../components/hubToHub/HubReportCard';
import { PagedReportList } from '../components/PagedReportList';
import { useHubReports } from '../hooks/useHubReports';

export function HubToHubReportScreen() {
  const trips = useHubReports();
  return (
    <PagedReportList
      {...trips}
      testID="hub-report-list"
      idOf={({ id }) => id}
      renderRow={(trip) => <HubReportCard data={trip} />}
      Placeholder={HubReportCardPlaceholder}
    />
  );
}
