import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getOdoReport } from '@/features/data/vehicle/state/actions/reports';
import { usePagedReport } from './usePagedReport';

export const useOdoReports = () =>
  usePagedReport({ name: 'odoReport', report: useStateAtPath('vehicle.odoReport'), ask: getOdoReport });
