/*
 * Creates or updates a driver by posting the form's fields together with the account. That account
 * comes from the config with the caller's overrides, which go along with the request too.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import type { DriverRecord } from '@/core/records/driver';
import type { DriverBody } from '../types';

interface SaveOptions extends ConfigOverrides {
  body: DriverBody;
  appendAccountIdFromConfig?: boolean;
}

/** The saved driver comes first. */
type Answer = ResponseEnvelope<DriverRecord[] | null>;

export async function createDriverAPI({ body, appendAccountIdFromConfig, ...overrides }: SaveOptions) {
  const { accountId } = getConfig(overrides);
  // Spread after the body, so these values win over fields of the same name in it. A new driver
  // gets the first two in any case.
  const account = {
    account_id: accountId,
    acc_id: accountId,
    ...(appendAccountIdFromConfig && { account: accountId }),
  };
  return postOwn<Answer>('driver/create', { ...body, ...account }, { as: overrides });
}

export async function updateDriverAPI({
  id,
  body,
  appendAccountIdFromConfig,
  ...overrides
}: SaveOptions & { id: string | null | undefined }) {
  // Without an ID the promise rejects and nothing is sent.
  if (!id) throw new Error('Driver ID is required');
  const { accountId } = getConfig(overrides);
  return postOwn<Answer>(
    pathOf`driver/${id}/update`,
    { ...body, ...(appendAccountIdFromConfig && { account_id: accountId }) },
    { as: overrides },
  );
}
