/*
 * Answers three GET requests about accounts: a filtered and paged list, the settings of one
 * account with its alert configuration, and a sign-in URL for one account. Each runs for a
 * signed-in caller and asks mayUse about the account; the list leaves out what the caller may not
 * use, while the other two answer 403. For the list, the account's own fields are tested first,
 * then records are built, and those whose vehicle search found nothing are dropped before sorting
 * and paging.
 */
import { z } from 'zod';
import { alertConfigOf } from '../requests/alertConfigOf';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, noQuery, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';
import { type Account, accountsWithAccess } from '../world/accounts';
import type { Vehicle } from '../world/fleet/vehicles';
import { isAccountInGroups } from '../world/groups';

const yes = z.literal('true').optional();

/**
 * Strict, so a key that is not declared here fails the parse. Keys that change nothing in the
 * answer, such as get_user_info, therefore still have to stand in the list.
 */
const listQuery = z.strictObject({
  ...pageQuery,
  status: z.literal('*'),
  query: z.string().min(1),
  acc_ids: idList,
  stage: idList,
  type: idList,
  /** Zones and area offices. */
  groups: idList,
  accountid_to_access: z.string().min(1).optional(),
  search_by_vehicle: z.string().min(1).optional(),
  sort: z.literal('display_name asc').optional(),
  // A maker has the same dealers under both of its tabs, and every record tells the rest anyway.
  otv_tab: z.enum(['true', 'false']).optional(),
  get_user_info: yes,
  get_checked_in_user: yes,
});

type ListCall = SignedInCall<z.infer<typeof listQuery>, undefined>;

/**
 * All the conditions must hold together. An id list that is absent or empty lets every account
 * pass, because isAmong takes an empty list as no restriction.
 */
const isAskedFor = (account: Account, asked: z.infer<typeof listQuery>) =>
  matchesSearch(asked.query, account.name) &&
  isAmong(asked.acc_ids, account.id) &&
  isAmong(asked.stage, account.stage) &&
  isAmong(asked.type, account.type) &&
  isAccountInGroups(account, asked.groups) &&
  (!asked.accountid_to_access || accountsWithAccess(account).includes(asked.accountid_to_access));

/**
 * Three letters and fourteen digits make the seventeen characters of a real VIN: key 42 gives
 * SBX00000000000042.
 */
const vinOf = ({ key }: Vehicle) => `SBX${String(key).padStart(14, '0')}`;

/** Of several who are visiting an account, the caller is told of themselves, and otherwise of the last to come. */
function checkedInAt({ id }: Account, { region, person }: ListCall): string | null {
  // The caller is found by object identity, not by id. With no visitors, at(-1) gives undefined
  // and the answer is null.
  const visitors = region.visits.ongoingAt(id).map(({ visitor }) => visitor);
  return (visitors.includes(person) ? person : visitors.at(-1))?.record.id ?? null;
}

/**
 * The region is taken out so that it doesn't end up in the answer. Without a vehicle search,
 * vehicles is undefined; with one that matches nothing it is an empty array, and the list handler
 * relies on that difference. The fleet size counts all the vehicles the account owns, whatever the
 * search.
 */
function recordOf(account: Account, call: ListCall) {
  const { region: _region, ...fields } = account;
  const { search_by_vehicle: text, get_checked_in_user } = call.query;
  const fleet = call.region.vehicles.filter(({ owner }) => owner.id === account.id);
  return {
    ...fields,
    accounts_with_access: accountsWithAccess(account),
    fleet_size: fleet.length,
    alert_config: alertConfigOf(account.id, call),
    user_checked_in: get_checked_in_user && checkedInAt(account, call),
    vehicles: text
      ? fleet
          .map((vehicle) => ({ plate: vehicle.plate, vin: vinOf(vehicle) }))
          .filter(({ plate, vin }) => matchesSearch(text, plate) || matchesSearch(text, vin))
      : undefined,
  };
}

export const accountEndpoints = [
  get(
    'account/listV2',
    listQuery,
    signedIn((call) => {
      const { region, person, query, accountId } = call;
      const records = region.accounts
        .filter((account) => mayUse(person, account.id) && isAskedFor(account, query))
        .filter((account) => !accountId || accountsWithAccess(account).includes(accountId))
        .map((account) => recordOf(account, call))
        .filter(({ vehicles }) => vehicles?.length !== 0);
      // Sorting has to come before paging, or each page would be sorted only within itself. It
      // works in place on the new array of records, so the region's own list keeps its order.
      if (query.sort) records.sort((a, b) => a.name.localeCompare(b.name));
      const { page, paging } = pageOf(records, query);
      return ok({ accounts: page, paging });
    }),
  ),

  get(
    'alertconfigV2/account/:id/all',
    z.strictObject({ data_export_config: z.literal('true') }),
    signedIn((call) => {
      const { region, person } = call;
      const { id = '' } = call.params;
      const ui = region.accountById(id)?.config.ui;
      // An unknown account and one closed to the caller get the same answer, so the caller can't
      // learn from it which ids exist.
      if (!ui || !mayUse(person, id)) return fail(403, 'No access to this account');
      const ui_config = { config: ui, ui_config_all: ui };
      const alert_config = alertConfigOf(id, call);
      return ok({ result: { account_id: id, isCE: ui.account_type === 'ce', ui_config, alert_config } });
    }),
  ),

  get(
    'eld/account/:id/user/sso',
    noQuery,
    signedIn(({ person, params: { id = '' } }) =>
      mayUse(person, id)
        ? ok({ data: { signin_url: `https://eld.example/sso/${id}/${person.record.id}` } })
        : fail(403, 'No access to this account', { message: 'No access to this account' }),
    ),
  ),
];
