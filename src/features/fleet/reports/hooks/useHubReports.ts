import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getVehicleHubReport } from '@/features/data/vehicle/state/actions/reports';
import { usePagedReport } from './usePagedReport';

export const useHubReports = () =>
  usePagedReport({
    name: 'hubReport',
    report: useStateAtPath('vehicle.hubReport'),
    ask: getVehicleHubReport,
  });
