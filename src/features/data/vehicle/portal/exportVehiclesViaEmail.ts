/*
 * Asks the back end, with a single GET to `vehicle/list/export`, for a list of vehicles that match
 * the caller's filters. The camelCase options are first renamed to the endpoint's query names,
 * then added one at a time to the URL, while the token and account go to `httpGet` apart from it.
 * The answer has to pass `requireSuccess`; a request that fails and an answer that is refused both
 * reach the caller as an `Error` with a readable text.
 */
import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { addQueryParams } from '@/core/shared/addQueryParams';
import { sortTextOf } from '../api/vehicleListParameters';
import { failureText } from '../failureText';
import type { SortOrder } from '../types/list';

interface VehicleExportOptions {
  query?: string;
  deviceStatusExport?: boolean;
  onlyOwner?: boolean;
  sendEmail?: boolean;
  drivers?: boolean;
  lastLoc?: boolean;
  emails?: readonly string[];
  sort?: readonly SortOrder[];
  msort?: readonly SortOrder[];
  connectionString?: readonly unknown[];
  cameraStatus?: readonly unknown[];
}

/** This endpoint wants a comma after every order, the last one too. */
const sortValueOf = (orders: readonly SortOrder[] = []) =>
  orders.map((order) => `${sortTextOf(order)},`).join('');

/** Has the back end build the list of the account's vehicles and mail it. */
export async function exportVehiclesViaEmail(options: VehicleExportOptions) {
  const { baseUrl, token, accountId } = getConfig();
  // The path is joined on without a slash, so `baseUrl` has to end in one.
  const url = new URL(`${baseUrl}vehicle/list/export`);
  // An order list that is left out becomes an empty text here, not undefined, unlike the other
  // options.
  const parameters = {
    query: options.query,
    device_status_export: options.deviceStatusExport,
    only_owner: options.onlyOwner,
    send_email: options.sendEmail,
    drivers: options.drivers,
    lastloc: options.lastLoc,
    emails: options.emails,
    sort: sortValueOf(options.sort),
    msort: sortValueOf(options.msort),
    connection_string: options.connectionString,
    camera_status: options.cameraStatus,
  };
  for (const [name, value] of Object.entries(parameters)) addQueryParams(url, name, value);
  try {
    return requireSuccess(await httpGet(url.toString(), { token, accountId }));
  } catch (failure) {
    throw new Error(failureText(failure, 'Something wrong happened! Please try again later.'));
  }
}
