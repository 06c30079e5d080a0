import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifSet, type QueryEntry } from '@/core/http/query';
import type { AccountRecord } from '@/core/records/account';

export interface DealershipOptions {
  token?: string;
  baseUrl?: string;
  psize?: number;
  /** Only this page. */
  pnum?: number;
  getAll?: boolean;
  accIds?: readonly string[];
  status?: string;
  query?: string;
  stage?: string;
  typeFilter?: string;
  getRates?: boolean;
  getUserInfo?: boolean;
  searchDealerId?: boolean;
  groups?: string | readonly string[];
  parent?: string;
  /** Account types between commas. */
  type?: string;
  state?: string;
  city?: string;
  service_center?: boolean;
  isGenset?: boolean;
}

type Answer = ResponseEnvelope<{ accounts?: AccountRecord[]; paging?: Paging }>;

const toQuery = ({ psize = 50, accIds = [], ...options }: DealershipOptions): QueryEntry[] => [
  ['psize', ifSet(psize)],
  ['acc_ids', accIds],
  ['status', options.status || '*'],
  ['query', options.query || '*'],
  ['stage', options.stage === 'ALL' ? undefined : ifSet(options.stage)],
  ['type', ifSet(options.typeFilter)],
  ['getrates', flag(options.getRates)],
  ['get_user_info', flag(options.getUserInfo)],
  ['search_dealer_id', flag(options.searchDealerId)],
  ['groups', ifSet(options.groups)],
  ['parent', ifSet(options.parent)],
  ['type', ifSet(options.type)],
  ['state', ifSet(options.state)],
  ['city', ifSet(options.city)],
  ['service_center', flag(options.service_center)],
  ['isGenset', flag(options.isGenset)],
];

/** The last page's answer, with the accounts of all pages. One failed page fails them all. */
export async function fetchDealershipAccounts(options: DealershipOptions = {}, signal?: AbortSignal) {
  const wantsAll = options.getAll && !options.pnum;
  const accounts: AccountRecord[] = [];
  for (let pnum = options.pnum || 1; ; pnum += 1) {
    const answer = await getOwn<Answer>('account/dealership/list?', toQuery(options), {
      as: options,
      without: 'account',
      pnum,
      signal,
    });
    accounts.push(...(answer.result?.accounts ?? []));
    if (!wantsAll || answer.result?.paging?.isLastPage !== false) return { ...answer, accounts };
  }
}
