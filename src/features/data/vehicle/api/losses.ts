import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import type { QueryParameters, QueryRow, QueryTemplate } from '@/features/services/dashboardQuery/types';
import { requireParameters } from './requireParameters';

/** A refusal fails: it must not read as "nothing was lost". */
export const queryLosses = async <Row = QueryRow>(
  query: QueryTemplate,
  parameters: QueryParameters,
  signal?: AbortSignal,
) => requireSuccess(await runDashboardQuery<Row>(query, parameters, [], { signal })).result;

/** The fuel that regenerations of the particulate filter burnt. */
export async function getExcessFuelConsumedData(
  { vid, start = 0, end = 0 }: { vid: string; start?: number; end?: number },
  signal?: AbortSignal,
) {
  requireParameters('vid , start , end', vid, start, end);
  const url = getConfig().baseUrl + pathOf`dpf/regen_instance/excess_fuel/${vid}/${start}/${end}`;
  return requireSuccess(
    await httpGet<ResponseEnvelope<{ excess_fuel_consumed?: number | string }>>(url, { signal }),
  );
}

/** The fault codes and health findings that were active in a period of bad health. */
export async function getLossAlertActiveDtcsAlgos({ id }: { id?: string }, signal?: AbortSignal) {
  if (!id) throw new Error('id is not defined');
  const { baseUrl, token } = getConfig();
  // The back end knows this path with its second slash.
  const url = baseUrl + pathOf`/streaming/loss_alert/${id}/active_dtcs_algos`;
  return requireSuccess(await httpGet<ResponseEnvelope<QueryRow[]>>(url, { token, signal }));
}
