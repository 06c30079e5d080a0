/*
 * Asks the back end for the message with which an entity can be shared. The options serve twice:
 * type and id form the path, and the whole object goes along as `as`, config overrides included.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { WAIT_LIMIT } from '@/core/http/limits';
import { flag } from '@/core/http/query';

export interface ShareableMessage {
  title?: string;
  content?: string;
  /** Opens the entity for whoever has it. */
  url?: string;
}

interface Options extends Omit<ConfigOverrides, 'storage'> {
  entityId: string;
  entityType: string;
  isOrtex?: boolean;
}

export async function getShareableLinkAPI(options: Options) {
  // Encoded one by one, so a slash inside an id, as in `a/b`, becomes `a%2Fb` and adds no step.
  const path = [options.entityType, options.entityId].map(encodeURIComponent).join('/');
  return getOwn<ResponseEnvelope<{ notification_msg?: ShareableMessage }>>(
    `entity/getshareablelink/${path}?`,
    { is_ortex: flag(options.isOrtex) },
    { as: options, timeout: WAIT_LIMIT },
  );
}
