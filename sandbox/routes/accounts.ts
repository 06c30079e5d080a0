import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';
import { type Account, accountsWithAccess } from '../world/accounts';
import type { Vehicle } from '../world/fleet/vehicles';
import { isAccountInGroups } from '../world/groups';

const yes = z.literal('true').optional();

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

const isAskedFor = (account: Account, asked: z.infer<typeof listQuery>) =>
  matchesSearch(asked.query, account.name) &&
  isAmong(asked.acc_ids, account.id) &&
  isAmong(asked.stage, account.stage) &&
  isAmong(asked.type, account.type) &&
  isAccountInGroups(account, asked.groups) &&
  (!asked.accountid_to_access || accountsWithAccess(account).includes(asked.accountid_to_access));

function recordOf(account: Account, vehicles: readonly Vehicle[], plate?: string) {
  const { region: _region, ...fields } = account;
  const fleet = vehicles.filter(({ owner }) => owner.id === account.id);
  return {
    ...fields,
    accounts_with_access: accountsWithAccess(account),
    fleet_size: fleet.length,
    vehicles: plate
      ? fleet.filter((vehicle) => matchesSearch(plate, vehicle.plate)).map(({ plate }) => ({ plate }))
      : undefined,
  };
}

export const accountEndpoints = [
  get(
    'account/listV2',
    listQuery,
    signedIn(({ region, person, query }) => {
      const records = region.accounts
        .filter((account) => mayUse(person, account.id) && isAskedFor(account, query))
        .map((account) => recordOf(account, region.vehicles, query.search_by_vehicle))
        .filter(({ vehicles }) => vehicles?.length !== 0);
      if (query.sort) records.sort((a, b) => a.name.localeCompare(b.name));
      const { page, paging } = pageOf(records, query);
      return ok({ accounts: page, paging });
    }),
  ),

  get(
    'alertconfigV2/account/:id/all',
    z.strictObject({ data_export_config: z.literal('true') }),
    signedIn(({ region, person, params: { id = '' } }) => {
      const ui = region.accountById(id)?.config.ui;
      if (!ui || !mayUse(person, id)) return fail(403, 'No access to this account');
      const ui_config = { config: ui, ui_config_all: ui };
      const alert_config = region.alertRules.get(id) ?? {};
      return ok({ result: { account_id: id, isCE: ui.account_type === 'ce', ui_config, alert_config } });
    }),
  ),
];
