/*
 * Sends the writes for specifications, their configurations and their attachment to vehicles. Each
 * function separates the configuration overrides from the data and passes both to `post`. The
 * answer is then checked by the caller: registration demands status 201, the others rely on
 * `requireSuccess`.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import type { Attachment, Fields } from '../types';

interface SavedAnswer extends ResponseEnvelope {
  /** A registered specification comes here, an updated one under `result`. */
  specs?: unknown;
}

function post(path: string, overrides: ConfigOverrides, body?: object) {
  return postOwn<SavedAnswer | undefined>(`${path}`, body, { as: overrides, takesRefusal: true });
}

type Saving = ConfigOverrides & { body: Fields };

const CREATED = 201;

/**
 * Drops both ids from the body. An update still reads `body.id` for its path, from the original
 * object.
 */
const withoutIds = ({ id: _id, _id: _storedId, ...fields }: Fields) => fields;

export async function registerSpecsAPI({ body, ...overrides }: Saving): Promise<SavedAnswer> {
  const answer = await post('specs/createV2', overrides, withoutIds(body));
  // What is thrown is the answer itself, possibly undefined, and not an Error. The code is
  // converted first, so the string "201" passes too.
  if (!answer || Number(answer.status?.code) !== CREATED) throw answer;
  return answer;
}

export const updateSpecsAPI = async ({ body, ...overrides }: Saving) =>
  requireSuccess(await post(pathOf`v2/specs/${String(body.id)}/update`, overrides, withoutIds(body)));

export interface SpecConfigRequest {
  specification_id?: unknown;
  configs: { section: string; name?: string; value: unknown }[];
}

export const createSpecConfigAPI = async ({
  specification_id,
  configs,
  ...overrides
}: SpecConfigRequest & ConfigOverrides) =>
  requireSuccess(await post('specs/config/createV2', overrides, { configs, specification_id }));

const changeAttachment =
  (step: string) =>
  async ({ vehicleId, specId, accountId, ...overrides }: Attachment) => {
    const path = pathOf`vehicle/${vehicleId}/${step}/${specId}`;
    // An empty account id is sent as undefined, so it does not count as a chosen account.
    return requireSuccess(await post(path, { ...overrides, accountId: accountId || undefined }));
  };

export const attachSpec = changeAttachment('attachspecV2');
export const detachSpec = changeAttachment('detachspecV2');
