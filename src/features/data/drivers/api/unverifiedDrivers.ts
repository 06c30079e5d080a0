/*
 * Reads sightings page by page and posts the match between one sighting and a registered driver.
 * Both requests use the account of the config, with the caller's overrides applied.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { flag } from '@/core/http/query';
import type { UnverifiedDriverPage, UnverifiedPageOptions } from '../types';

export type Answer = ResponseEnvelope<UnverifiedDriverPage>;

/** One page of sightings. The paging tells the total even for a page past the end. */
export async function getUnverifiedDriversPageAPI(
  options: UnverifiedPageOptions & ConfigOverrides,
): Promise<UnverifiedDriverPage> {
  const { accountId } = getConfig(options);
  // An empty accound_id gives way to the config's account because of the "||". The paging falls
  // back by "??", so a 0 would be sent as it is.
  const query = {
    account_id: options.accound_id || accountId,
    get_vehicle_info: flag(options.get_vehicle_info),
    pnum: options.pnum ?? 1,
    psize: options.psize ?? 20,
  };
  // An answer without a result becomes an empty object, so callers must allow for missing fields.
  return (await getOwn<Answer>('unverified_driver/get?', query, { as: options })).result ?? {};
}

interface Verification extends ConfigOverrides {
  driverId?: string;
  unverifiedDriverId?: string;
  dayTimestamp?: number;
}

/** Tells the back end whose face a sighting shows. */
export async function verifyUnverifiedDriverAPI(options: Verification) {
  const { driverId, unverifiedDriverId, dayTimestamp } = options;
  // Both IDs are checked before the request is built, because one goes into the path and the other
  // into the body.
  if (!driverId) throw new Error('Driver ID is required');
  if (!unverifiedDriverId) throw new Error('Unverified Driver ID is required');
  const { accountId } = getConfig(options);
  return postOwn<ResponseEnvelope>(
    pathOf`unverified_driver/${unverifiedDriverId}/verify`,
    { driver_id: driverId, acc_id: accountId, day_timestamp: dayTimestamp },
    { as: options },
  );
}
