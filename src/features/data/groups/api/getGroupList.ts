import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { ifSet } from '@/core/http/query';

/** A named set of vehicles. */
export interface GroupRecord {
  id: string;
  name?: string;
  /** "zone" or "area_office" in a maker's network. */
  label?: string;
  /** "otv" marks the groups of other-territory vehicles. */
  tags?: string[];
  [field: string]: unknown;
}

export interface GroupListQuery {
  psize?: number;
  pnum?: number;
  query?: string;
  tags?: string;
  /** Tags that a group must not have. */
  tags_nin?: string;
  otv_tab?: boolean | null;
  account_id?: string | null;
  signal?: AbortSignal;
}

interface GroupListAnswer extends ResponseEnvelope {
  groups?: GroupRecord[];
  paging?: Paging;
}

export async function getGroupListAPI(options: GroupListQuery = {}): Promise<GroupListAnswer> {
  const { psize = 100, pnum = 1, query, tags_nin, tags, otv_tab, account_id, signal } = options;
  const parameters = {
    psize: ifSet(psize),
    pnum: ifSet(pnum),
    query: ifSet(query),
    tags_nin: ifSet(tags_nin),
    tags: ifSet(tags),
    otv_tab,
  };
  return getOwn<GroupListAnswer>('group/listV2?', parameters, {
    as: { accountId: account_id || undefined },
    signal,
  });
}
