import type { Paging } from '@/core/http/fetchAllPages';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { AlertLogRecord } from '@/features/data/alertLogs/api/alertLogs';
import type { VehicleSpan } from '@/features/data/vehicle/types/history';
export const getAllIncidents = flatAction('vehicle/GET_ALL_INCIDENTS', (body: VehicleSpan) => ({ body }));
export const getVehicleIncidentsSuccess = flatAction(
  'vehicle/GET_ALL_INCIDENTS_SUCCESS',
  (data?: { logs?: AlertLogRecord[]; paging?: Paging }) => ({ data }),
);
export const getVehicleIncidentsFailed = failureAction('vehicle/GET_ALL_INCIDENTS_FAILED');
