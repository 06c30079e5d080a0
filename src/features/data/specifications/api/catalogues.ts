import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { ifSet, type QueryValue, withQuery } from '@/core/http/query';
import type {
  Connectors,
  EmissionStandards,
  HwConfigsAnswer,
  ManufacturersAnswer,
} from '../state/catalogues';
import type { Fields, HwConfigOptions, Reading } from '../types';

/** The catalogues are the same in every account, so their requests name none. */
async function getCatalogue<Answer>(path: string, options: Reading, query: Record<string, QueryValue> = {}) {
  const { baseUrl, token } = getConfig(options);
  const url = withQuery(`${baseUrl}${path}?`, query);
  return requireSuccess(await httpGet<Answer>(url, { token, signal: options.signal }));
}

export const getHwConfigListAPI = (options: HwConfigOptions = {}) =>
  getCatalogue<HwConfigsAnswer>('idevice/hwconfig/list', options, {
    is_aux: ifSet(options.is_aux),
    psize: ifSet(options.pSize),
  });

export const getManufacturersListAPI = (options: Reading & { psize: number; query?: string }) =>
  getCatalogue<ManufacturersAnswer>('manufacturers/listV2', options, {
    psize: options.psize,
    query: ifSet(options.query),
  });

export const getVehicleTypesAPI = async (options: Reading = {}) =>
  (await getCatalogue<ResponseEnvelope<Fields | null>>('vehicle/vehicletypes', options)).result;

export const getEmissionStandardsAPI = async (options: Reading = {}) =>
  (await getCatalogue<ResponseEnvelope<EmissionStandards>>('vehicle/emissionstandards', options)).result;

export const getAllConnectorsAPI = (options: Reading & { psize?: number; pnum?: number } = {}) =>
  getCatalogue<ResponseEnvelope<Connectors>>('charging/connectors', options, {
    psize: ifSet(options.psize),
    pnum: ifSet(options.pnum),
  });

export async function getHwPartListAPI({ body, ...overrides }: Omit<Reading, 'signal'> & { body: Fields }) {
  const { baseUrl, token } = getConfig(overrides);
  return requireSuccess(await httpPost<ResponseEnvelope>(`${baseUrl}dashboard_apis/fetch?`, { token, body }));
}
