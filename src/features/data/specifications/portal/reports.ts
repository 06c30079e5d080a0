import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { Fields, ModelSummaryRow } from '../types';

export async function getSpecAttachDetachLogsAPI(vehicleId?: string, signal?: AbortSignal) {
  if (!vehicleId) throw new Error('Please provide correct vehicle id');
  // The back end knows this address with two slashes after the base.
  return getOwn<ResponseEnvelope<{ logs?: Fields[] | null } | null>>(
    pathOf`/vehicle/${vehicleId}/get_spec_attach_detach_logs`,
    {},
    { signal },
  );
}

export interface ModelSummaryOptions {
  start?: number;
  end?: number;
  /** One id, or several between commas. */
  specId?: string;
}

export async function getModelSummaryAPI({ start, end, specId }: ModelSummaryOptions, signal?: AbortSignal) {
  if (!start || !end || !specId) {
    throw new Error('Please pass  the valid value for all the required parameters: start , end , specId ');
  }
  return getOwn<ResponseEnvelope<ModelSummaryRow[] | null>>(
    pathOf`reports/model/${start}/${end}`,
    { spec_id: specId },
    { without: 'session', signal },
  );
}
