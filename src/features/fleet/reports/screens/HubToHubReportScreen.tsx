/*
 * Lists trips between hubs page by page, joining the stored report, the action that asks for it
 * and the card for a row.
 */
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getVehicleHubReport } from '@/features/data/vehicle/state/actions/reports';
import { HubReportCard, HubReportCardPlaceholder } from '../components/hubToHub/HubReportCard';
import { PagedReportList } from '../components/PagedReportList';
import { usePagedReport } from '../hooks/usePagedReport';

/**
 * Calls useStateAtPath while building its argument, so the rules of hooks apply: call it at the
 * top level of a component.
 */
export const useHubReports = () =>
  usePagedReport({
    name: 'hubReport',
    report: useStateAtPath('vehicle.hubReport'),
    ask: getVehicleHubReport,
  });

export function HubToHubReportScreen() {
  // Everything the hook returns is spread into the list, so its result must fit the props of
  // PagedReportList.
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
