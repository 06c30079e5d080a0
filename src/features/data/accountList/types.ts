import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import type { AccountRecord } from '@/core/records/account';

/** Every stage of an account but "CLOSED". */
export const OPEN_STAGES = 'LIVE,POC,PAID_PILOT';

export interface AccountListQuery {
  psize?: number;
  pnum?: number;
  /** Every page, unless `pnum` names one. */
  getAll?: boolean;
  accountId?: string | null;
  accIds?: readonly string[];
  status?: string;
  query?: string;
  /** "ALL" for any. */
  stage?: string;
  /** Types of account, joined by ","; `typeFilter` is the same by another name. */
  type?: string;
  typeFilter?: string;
  getRates?: boolean;
  getUserInfo?: boolean;
  searchDealerId?: boolean;
  /** Ids of zones and area offices. */
  groups?: readonly string[] | string;
  parent?: string;
  state?: string;
  city?: string;
  service_center?: boolean;
  isGenset?: boolean;
  getCheckedInUser?: boolean;
  /** Part of a plate or chassis number. */
  searchByVehicle?: string;
  /** By name. */
  sortAsc?: boolean;
  /** Only the accounts below this one. */
  accountIdToAccess?: string | null;
  otvTab?: boolean | null;
  includeTags?: string;
  signal?: AbortSignal;
  /** Milliseconds. */
  timeout?: number;
}

export interface AccountListAnswer extends ResponseEnvelope {
  accounts: AccountRecord[];
  paging: Paging;
}
