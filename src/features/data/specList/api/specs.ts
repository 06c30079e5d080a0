import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { ReceivedSpecification } from '@/core/records/specification';

interface SpecsRequest extends ConfigOverrides {
  /** The current account unless given. */
  accountId?: string | null;
  signal?: AbortSignal;
}

export interface SpecsAnswer extends ResponseEnvelope {
  specs?: ReceivedSpecification[];
  paging?: Paging;
  additional_info_keys?: string[] | null;
}

/** Those of the account's vehicles and of the accounts below it. With `noThrow` a refusal is an answer too. */
export async function getAccountSpecsAPI(
  request: SpecsRequest & { noThrow?: boolean } = {},
): Promise<SpecsAnswer> {
  const { accountId } = getConfig({ ...request, accountId: request.accountId || undefined });
  const answer = await getOwn<SpecsAnswer>(
    pathOf`account/${String(accountId)}/specsV2?get_child_acc_specs=true`,
    {},
    {
      as: { ...request, accountId: request.accountId || undefined },
      signal: request.signal,
      takesRefusal: true,
    },
  );
  return request.noThrow ? (answer ?? {}) : requireSuccess(answer);
}

export async function getSpecByIdAPI({ specId, ...request }: SpecsRequest & { specId?: string } = {}) {
  if (!specId) throw new Error('Please provide correct spec id');
  return getOwn<ResponseEnvelope<ReceivedSpecification>>(
    pathOf`specs/${specId}`,
    {},
    { as: { ...request, accountId: request.accountId || undefined }, signal: request.signal },
  );
}
