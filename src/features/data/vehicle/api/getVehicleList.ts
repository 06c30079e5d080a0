import { getConfig } from '@/core/config/configStore';
import { answerAhead } from '@/core/http/answerAhead';
import { isCancelled } from '@/core/http/client';
import type { Paging } from '@/core/http/fetchAllPages';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { VehicleListAnswer, VehicleListQuery } from '../types/list';
import { namesAccountsItself, vehicleListParameters } from './vehicleListParameters';

const ATTEMPTS = 5;
/** Of a failed transfer, within each attempt. */
const RETRIES = 5;

/** Rejects with null when no attempt succeeds; a cancellation ends the attempts and is passed on. */
async function fetchRetry(options: VehicleListQuery): Promise<VehicleListAnswer> {
  const { baseUrl, token, accountId } = getConfig({ ...options, accountId: options.accountId || undefined });
  const url = withQuery(`${baseUrl}vehicle/getlist?`, vehicleListParameters(options, accountId));
  const request = {
    token,
    accountId: options.noAccount || namesAccountsItself(options) ? undefined : accountId,
    signal: options.signal,
    retryCount: RETRIES,
  };
  for (let attempt = 1; attempt <= ATTEMPTS; attempt += 1) {
    const answer = await httpGet<VehicleListAnswer>(url, request);
    if (answer?.status?.code === 200) return answer;
  }
  throw null;
}

interface VehicleRows {
  data?: ReceivedVehicle[];
  paging?: Paging;
}

async function fetchRows(options: VehicleListQuery): Promise<VehicleRows> {
  try {
    const { v, paging } = await fetchRetry(options);
    return { data: Array.isArray(v) ? v.map((vehicle) => ({ ...vehicle })) : undefined, paging };
  } catch (failure) {
    if (isCancelled(failure)) return {};
    throw failure;
  }
}

/** The one request through which the app reads vehicles. With `widgetFormatted` it gives rows for a widget. */
export function getVehicleListAPI(
  options: VehicleListQuery & { widgetFormatted: true },
): Promise<VehicleRows>;
export function getVehicleListAPI(options?: VehicleListQuery): Promise<VehicleListAnswer>;
export function getVehicleListAPI(options: VehicleListQuery & { widgetFormatted?: boolean } = {}) {
  return options.widgetFormatted ? fetchRows(options) : fetchRetry(options);
}

/** The pages of the home list, the first of which is asked for at the app's start. */
export const homePages = answerAhead<VehicleListQuery, VehicleListAnswer>(getVehicleListAPI);
