import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { withQuery } from '@/core/http/query';
import type { Fields, ModelSummaryRow } from '../types';

export async function getSpecAttachDetachLogsAPI(vehicleId?: string, signal?: AbortSignal) {
  if (!vehicleId) throw new Error('Please provide correct vehicle id');
  const { baseUrl, token, accountId } = getConfig();
  // The back end knows this address with two slashes after the base.
  const url = baseUrl + pathOf`/vehicle/${vehicleId}/get_spec_attach_detach_logs`;
  return requireSuccess(
    await httpGet<ResponseEnvelope<{ logs?: Fields[] | null } | null>>(url, { token, accountId, signal }),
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
  const url = withQuery(getConfig().baseUrl + pathOf`reports/model/${start}/${end}`, { spec_id: specId });
  return requireSuccess(await httpGet<ResponseEnvelope<ModelSummaryRow[] | null>>(url, { signal }));
}
