import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getHubStoppageReport } from '@/features/data/vehicle/state/actions/reports';
import { usePagedReport } from './usePagedReport';

export const useHubStoppageReports = () =>
  usePagedReport({
    name: 'hubStoppageReport',
    report: useStateAtPath('vehicle.hubStoppageReport'),
    ask: getHubStoppageReport,
    hubId: useStateAtPath('filters.hubIds'),
  });
