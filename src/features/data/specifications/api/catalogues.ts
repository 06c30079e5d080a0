import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { postOwn } from '@/core/http/postOwn';
import { ifSet, type QueryValue } from '@/core/http/query';
import type {
  Connectors,
  EmissionStandards,
  HwConfigsAnswer,
  ManufacturersAnswer,
} from '../state/catalogues';
import type { Fields, HwConfigOptions, Reading } from '../types';

/** The catalogues are the same in every account, so their requests name none. */
async function getCatalogue<Answer>(path: string, options: Reading, query: Record<string, QueryValue> = {}) {
  return getOwn<Answer>(`${path}?`, query, { as: options, without: 'account', signal: options.signal });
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
  return postOwn<ResponseEnvelope>('dashboard_apis/fetch', body, { as: overrides, without: 'account' });
}
