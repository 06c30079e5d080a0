import { flatAction } from '@/core/store/flatAction';
import type { ReportTime } from '@/features/data/vehicle/types/reports';

export const setOdoReportTime = flatAction('vehicle/SET_ODO_REPORT_TIME', (time: ReportTime) => ({ time }));

export const setHubStoppageReportTime = flatAction(
  'vehicle/SET_HUB_STOPPAGE_REPORT_TIME',
  (time: ReportTime) => ({ time }),
);

/** Mails the vehicle list to these addresses. */
export const exportVehicleAction = flatAction('vehicle/EXPORT_VEHICLE', (body?: string[]) => ({ body }));
