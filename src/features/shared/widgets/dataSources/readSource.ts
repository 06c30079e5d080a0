import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { type SourceRequest, urlOf } from './queryKeys';
import type { DataSourceParams } from './types';

/** The answer whatever its code, or nothing when none came. */
export function requestSource<Answer>(request: SourceRequest, params: DataSourceParams, withAccount = true) {
  const config = getConfig(params);
  return httpGet<Answer>(urlOf(request, params, config), {
    token: config.token,
    accountId: withAccount ? config.accountId : undefined,
  });
}

/** A source whose `result` is a list: it gives a widget the formatted rows, and others the whole answer. */
export const rowSource =
  <Row, Shown>(request: SourceRequest, format: (rows: Row[], params: DataSourceParams) => Shown[]) =>
  async (params: DataSourceParams) => {
    const answer = requireSuccess(await requestSource<ResponseEnvelope<Row[]>>(request, params));
    return params.widgetFormatted ? format(answer.result ?? [], params) : answer;
  };
