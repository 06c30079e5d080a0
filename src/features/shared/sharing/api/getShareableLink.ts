import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, withQuery } from '@/core/http/query';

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
  const { baseUrl, token, accountId } = getConfig(options);
  const path = [options.entityType, options.entityId].map(encodeURIComponent).join('/');
  const url = withQuery(`${baseUrl}entity/getshareablelink/${path}?`, { is_ortex: flag(options.isOrtex) });
  return requireSuccess(
    await httpGet<ResponseEnvelope<{ notification_msg?: ShareableMessage }>>(url, { token, accountId }),
  );
}
