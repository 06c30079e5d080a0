import { getConfig } from '@/core/config/configStore';
import { answerAhead } from '@/core/http/answerAhead';
import { isCancelled } from '@/core/http/client';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { VehicleListAnswer, VehicleListQuery } from '../types/list';
import { namesAccountsItself, vehicleListParameters } from './vehicleListParameters';

const ATTEMPTS = 5;
/** Of a failed transfer, within each attempt. */
const RETRIES = 5;

/** Rejects with null when no attempt succeeds; a cancellation ends the attempts and is passed on. */
async function fetchRetry(options: VehicleListQuery): Promise<VehicleListAnswer> {
  const session = { ...options, accountId: options.accountId || undefined };
  const query = vehicleListParameters(options, getConfig(session).accountId);
  const request = {
    as: session,
    without: options.noAccount || namesAccountsItself(options) ? ('account' as const) : undefined,
    signal: options.signal,
    retryCount: RETRIES,
    takesRefusal: true as const,
  };
  for (let attempt = 1; attempt <= ATTEMPTS; attempt += 1) {
    const answer = await getOwn<VehicleListAnswer>('vehicle/getlist?', query, request);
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
