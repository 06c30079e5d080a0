/*
 * Builds the back-end calls for reading and saving fault code descriptions, and for listing the
 * vehicles whose codes have none. Both reads translate their options into query entries for
 * `getOwn` and pass on the caller's abort signal. Create and update share `save`, which posts a
 * body with the account in the query and takes no signal. Nothing is caught here, so failures
 * reach the caller as rejections.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { ifAny, ifSet, type QueryEntry, type QueryValue, withQuery } from '@/core/http/query';
import type { DtcInfoRecord } from '../types';

/** The back end's names for the fields that the catalogue is filtered by; all others keep theirs. */
const FILTER_KEYS = new Map([
  ['id', 'ids'],
  ['code', 'niyam'],
  ['severity_level', 'severity'],
  ['is_sae_defined', 'sae'],
  ['manufacturer', 'utpadak'],
  ['emission_standards', 'emissions'],
]);

export interface PageRequest {
  pnum?: number;
  psize?: number;
}

interface CataloguePage extends ResponseEnvelope {
  dtcs?: DtcInfoRecord[];
  paging?: Paging;
}

/** A page of all descriptions. */
export async function getAllDtcsAPI(
  { pnum, psize, filters = {} }: PageRequest & { filters?: Record<string, QueryValue> },
  signal?: AbortSignal,
) {
  // Filter fields are renamed where `FILTER_KEYS` has an entry and pass unchanged otherwise: `{
  // code: '5392', system: 'brakes' }` becomes `niyam=5392` and `system=brakes`.
  return getOwn<CataloguePage>(
    'dtc/listV2',
    [
      ['all', true],
      ['pnum', ifSet(pnum)],
      ['psize', ifSet(psize)],
      ...Object.entries(filters).map(
        ([field, value]): QueryEntry => [FILTER_KEYS.get(field) ?? field, value],
      ),
    ],
    { without: 'session', signal },
  );
}

/**
 * The account is read from the config at each call, so a save goes to the account that is set when
 * it starts.
 */
async function save(path: string, body: object) {
  const { accountId } = getConfig();
  return postOwn<ResponseEnvelope>(withQuery(path, { acc_id: ifAny(accountId) }), body, {
    without: 'session',
  });
}

export const createDtcInfoAPI = ({ dtcs }: { dtcs: readonly DtcInfoRecord[] }) =>
  save('dtc/info/create', { dtcsList: dtcs });

/**
 * The id goes into the path and also stays in the body, since the whole record is posted; hence
 * the type demands an id here, though it is optional in `DtcInfoRecord`.
 */
export const updateDtcInfoAPI = ({ dtcs }: { dtcs: DtcInfoRecord & { id: string } }) =>
  save(pathOf`dtc/info/${dtcs.id}/update`, dtcs);

export interface NoInfoVehiclesRequest extends PageRequest {
  noinfodtc?: boolean;
  additionalInfo?: boolean;
  filters?: Record<string, string | number | null | undefined>;
}

/** The vehicles that hold a code which nobody has described. */
export async function getNoInfoDtcVehiclesAPI(request: NoInfoVehiclesRequest = {}, signal?: AbortSignal) {
  const { noinfodtc, pnum = 1, psize = 50, additionalInfo = false, filters = {} } = request;
  // The type leaves `noinfodtc` optional, but a call without it, or with false, rejects before any
  // request is sent.
  if (!noinfodtc) throw new Error('Please pass the valid value for all the parameters :  noinfodtc');
  // Filters of blank text are left out of the query, while a numeric 0 stays because its text is
  // "0".
  return getOwn<ResponseEnvelope & { vehicles?: unknown[]; paging?: Paging }>(
    'vehicle/noinfodtc/list',
    [
      ...Object.entries({ pnum, psize, noinfodtc, additional_info: additionalInfo, lang: 'en' }),
      ...Object.entries(filters).filter(([, value]) => String(value).trim()),
    ],
    { without: 'session', signal },
  );
}
