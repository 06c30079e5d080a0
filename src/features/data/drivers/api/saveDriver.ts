import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import type { DriverRecord } from '@/core/records/driver';
import type { DriverBody } from '../types';

interface SaveOptions extends ConfigOverrides {
  body: DriverBody;
  appendAccountIdFromConfig?: boolean;
}

/** The saved driver comes first. */
type Answer = ResponseEnvelope<DriverRecord[] | null>;

export async function createDriverAPI({ body, appendAccountIdFromConfig, ...overrides }: SaveOptions) {
  const { baseUrl, token, accountId } = getConfig(overrides);
  const account = {
    account_id: accountId,
    acc_id: accountId,
    ...(appendAccountIdFromConfig && { account: accountId }),
  };
  return requireSuccess(
    await httpPost<Answer>(`${baseUrl}driver/create?`, { token, accountId, body: { ...body, ...account } }),
  );
}

export async function updateDriverAPI({
  id,
  body,
  appendAccountIdFromConfig,
  ...overrides
}: SaveOptions & { id: string | null | undefined }) {
  if (!id) throw new Error('Driver ID is required');
  const { baseUrl, token, accountId } = getConfig(overrides);
  return requireSuccess(
    await httpPost<Answer>(baseUrl + pathOf`driver/${id}/update?`, {
      token,
      accountId,
      body: { ...body, ...(appendAccountIdFromConfig && { account_id: accountId }) },
    }),
  );
}
