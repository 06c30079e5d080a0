import { answerAhead } from '@/core/http/answerAhead';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { getOwn } from '@/core/http/getOwn';
import { WAIT_LIMIT } from '@/core/http/limits';
import { flag, ifAny, ifSet } from '@/core/http/query';
import type { AccountListAnswer, AccountListQuery } from '../types';

const toParameters = (query: AccountListQuery) => ({
  psize: ifSet(query.psize ?? 50),
  acc_id: ifAny(query.accountId),
  acc_ids: ifAny(query.accIds),
  status: query.status || '*',
  query: query.query || '*',
  stage: query.stage === 'ALL' ? null : ifAny(query.stage),
  getrates: flag(query.getRates),
  get_user_info: flag(query.getUserInfo),
  search_dealer_id: flag(query.searchDealerId),
  // An empty list is sent, as an empty value.
  groups: ifSet(query.groups),
  parent: ifAny(query.parent),
  type: ifAny(query.type || query.typeFilter),
  state: ifAny(query.state),
  city: ifAny(query.city),
  service_center: flag(query.service_center),
  isGenset: flag(query.isGenset),
  get_checked_in_user: flag(query.getCheckedInUser),
  search_by_vehicle: ifAny(query.searchByVehicle),
  sort: query.sortAsc ? 'display_name asc' : null,
  accountid_to_access: ifAny(query.accountIdToAccess),
  otv_tab: query.otvTab,
  include_tags: ifAny(query.includeTags),
});

export async function getAccountListAPI(query: AccountListQuery = {}): Promise<AccountListAnswer> {
  async function fetchPage(pnum: number): Promise<AccountListAnswer> {
    const answer = await getOwn<Partial<AccountListAnswer>>(
      'account/listV2',
      { ...toParameters(query), pnum },
      { without: 'account', signal: query.signal, timeout: query.timeout },
    );
    if (!answer.paging) throw answer;
    return { ...answer, accounts: answer.accounts ?? [], paging: answer.paging };
  }

  if (query.pnum || !query.getAll) return fetchPage(query.pnum || 1);
  const { items, paging } = await fetchAllPages({ fetchPage, itemsOf: ({ accounts }) => accounts });
  return { accounts: items, paging };
}

/**
 * The pages of the account list, the first of which is asked for at the app's start. To staff and parent customers the
 * list is the way to everything else, so no page is waited for for ever.
 */
export const accountPages = answerAhead((query: AccountListQuery) =>
  getAccountListAPI({ ...query, timeout: WAIT_LIMIT }),
);
