/*
 * Turns a search text into filter options, mostly by asking a data API and mapping its records to
 * a label, a value and an id. The loaders take the text, then optional params, then the filters
 * screen's context, and read only what concerns them. Searches for accounts and dealers share one
 * abort controller and so cancel each other. Models are fetched whole and matched here, while
 * health levels, DPF levels and a caller's own list need no request.
 */
import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { getShowableString } from '@/core/format/text';
import { dropNulls } from '@/core/http/dropNulls';
import type { AccountRecord } from '@/core/records/account';
import type { ReceivedSpecification } from '@/core/records/specification';
import type { UserRecord } from '@/core/records/user';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { type AccountListQuery, OPEN_STAGES } from '@/features/data/accountList/types';
import { searchDriversAPI } from '@/features/data/drivers/api/searchDrivers';
import { getGeofenceListAPI } from '@/features/data/geofenceList/api/geofenceList';
import { getGroupListAPI } from '@/features/data/groups/api/getGroupList';
import { getAccountSpecsAPI } from '@/features/data/specList/api/specs';
import { getUserListAPI } from '@/features/data/users/api/getUserList';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { getPlacesList } from '@/features/services/places/api/placeSuggestions';
import type { FilterOption, OptionLoader, SearchParams } from '../types';
import { contains, DPF_OPTIONS, HEALTH_OPTIONS, matchingLabels } from './localOptions';
import { toLabel } from './toLabel';

const PAGE_SIZE = 20;
const PEOPLE_PAGE_SIZE = 10;
const DEALER_TYPES = 'oem_dealer,authorised_service_center,rudvalen_customer_care_center';

/**
 * Params are either an object of options or a bare account id, and these two helpers each read one
 * form and ignore the other. As `typeof null` is also "object", `&& params` is needed to turn null
 * into an empty object.
 */
const optionsIn = (params?: SearchParams) => (typeof params === 'object' && params) || {};
const accountIdIn = (params?: SearchParams) => (typeof params === 'string' ? params : undefined);

/**
 * It belongs to the module, so two screens that search at the same time share it too.
 */
let accountSearch: AbortController | undefined;

/** A search for accounts or dealers ends the one before it, whichever of the two that was. */
async function searchAccounts(query: AccountListQuery): Promise<AccountRecord[]> {
  // Aborting a search that has already finished has no effect, so the controller needn't be
  // cleared afterwards.
  accountSearch?.abort();
  accountSearch = new AbortController();
  const { signal } = accountSearch;
  // Stage, page size and signal follow the spread, so a query can't override them.
  return (await getAccountListAPI({ ...query, stage: OPEN_STAGES, psize: PAGE_SIZE, signal })).accounts;
}

/**
 * `||` also passes over an empty display name, which `??` would keep.
 */
const toAccountOption = (account: AccountRecord) => ({
  label: toLabel(account.display_name || account.name),
  value: account,
  id: account.id,
});

export const loadAccounts: OptionLoader<'accounts'> = async (text, params) => {
  // With `searchByVehicle` the typed text goes out under that key instead of `query`, and each
  // option carries its account's vehicles, an empty list if there are none.
  if (!optionsIn(params).searchByVehicle) {
    return (await searchAccounts({ query: text, sortAsc: true })).map(toAccountOption);
  }
  const accounts = await searchAccounts({ searchByVehicle: text, getUserInfo: true, sortAsc: true });
  return accounts.map((account) => ({
    ...toAccountOption(account),
    vehicles: dropNulls(account.vehicles) ?? [],
  }));
};

export const loadDealers: OptionLoader<'dealer_name'> = async (text, _params, context) => {
  // Zones and area offices are sent as one list of groups: zone `z` and office `o` go out as
  // `z,o`. With neither chosen the list is empty.
  const dealers = await searchAccounts({
    query: text,
    pnum: 1,
    groups: [...(context?.zoneIds ?? []), ...(context?.area_office_ids ?? [])],
    accountIdToAccess: getConfig().accountId,
    type: DEALER_TYPES,
    otvTab: context?.OTVSelected ?? false,
  });
  // The dealer's fields also lie on the option itself, and being spread last they win wherever a
  // name occurs twice.
  return dealers.map((dealer) => ({ ...toAccountOption(dealer), ...dealer }));
};

export const loadVehicles: OptionLoader<'vehicles'> = async (text, params) => {
  const { accountId, projection } = optionsIn(params);
  // Without an account id in the params, neither `accountId` nor `accountsWithAccess` is part of
  // the request.
  const { v = [] } = await getVehicleListAPI({
    query: text,
    psize: PAGE_SIZE,
    projection,
    ...(accountId && { accountId, accountsWithAccess: true }),
  });
  // `flatMap` maps and filters in one pass: a vehicle whose label comes out empty returns an empty
  // array and drops out.
  return v.flatMap((vehicle) => {
    const label = toLabel(vehicle.tag || vehicle.plate);
    return label ? { label, value: vehicle, id: vehicle.id || String(vehicle._id || 'no-id') } : [];
  });
};

/** The loaders of users and of the operator's staff differ in a few options and in what an option stands for. */
const peopleLoader =
  <Value>(defaults: object, toValue: (user: UserRecord, fullName: string) => Value) =>
  async (...[text, params, context]: Parameters<OptionLoader>) => {
    // Later spreads win: a loader's defaults override the options above them, and the context
    // overrides both.
    const { users = [] } = await getUserListAPI({
      query: text,
      psize: PEOPLE_PAGE_SIZE,
      marsolvUsers: true,
      accountId: accountIdIn(params),
      dontSendAccountId: false,
      ...defaults,
      ...context,
    });
    return users.map((user) => {
      const label = [user.firstName, user.lastName]
        .map((name) => getShowableString(name ?? '', false))
        .join(' ');
      const { id, username: subtitle, notification_config } = user;
      return { label, subtitle, value: toValue(user, label), id, notification_config };
    });
  };

/**
 * The value is the full name, and a text stands for itself in `getChoice`, so the filters store
 * names of users and not their ids.
 */
export const loadUsers: OptionLoader<'users'> = peopleLoader({}, (_user, fullName) => fullName);

/**
 * The value is the whole record, so the filters store its `id`.
 */
export const loadOperatorStaff: OptionLoader<'int-users'> = peopleLoader(
  { isMarsolvUser: true, isEnabled: true },
  (user) => user,
);

export const loadDrivers: OptionLoader<'drivers'> = async (text, params, context) => {
  const drivers = await searchDriversAPI({
    name: text,
    psize: PEOPLE_PAGE_SIZE,
    accountId: accountIdIn(params),
    ...context,
  });
  return drivers.map((driver) => ({ label: toLabel(driver.name), value: driver, id: driver.id }));
};

/** The first specification of each model stands for it, under the ids of all of them. */
function joinByModel(specs: readonly ReceivedSpecification[]): ReceivedSpecification[] {
  // A Map keeps a key's first position when its entry is replaced, so a model stays where its
  // first specification stood.
  const byModel = new Map<ReceivedSpecification['model'], ReceivedSpecification>();
  for (const spec of specs) {
    const first = byModel.get(spec.model);
    // For specifications `a`, `b` and `c` of one model the id grows from `a` to `a,b` to `a,b,c`,
    // while the other fields remain those of `a`.
    byModel.set(spec.model, first ? { ...first, id: `${first.id},${spec.id}` } : spec);
  }
  return [...byModel.values()];
}

export const loadModels: OptionLoader<'models'> = async (text, _params, context) => {
  const { specs = [] } = await getAccountSpecsAPI();
  // Specifications without a model may be joined here as well; they are dropped below, where an
  // option needs a model for its label.
  const models = context?.uniqueModelName ? joinByModel(specs) : specs;
  return matchingLabels(
    models.flatMap((spec) => (spec.model ? { label: toLabel(spec.model), value: spec, id: spec.id } : [])),
    text,
  );
};

/**
 * Without a list in the context there is nothing to offer, and the result is empty.
 */
export const loadFromCallersList = async (...[text, _params, context]: Parameters<OptionLoader>) =>
  matchingLabels(context?.dataList ?? [], text);

export const loadGroups: OptionLoader<'groups'> = async (text, params, context) => {
  // A maker's groups include its zones and area offices, which the caller has already sorted out.
  if (context?.isForOEM) return loadFromCallersList(text, params, context);
  const { groups = [] } = await getGroupListAPI({ query: text, psize: PAGE_SIZE });
  return groups.map((group) => ({ label: toLabel(group.name), value: group, id: group.id }));
};

/**
 * A hub without a tag falls back to `--` and can still be chosen, whereas a vehicle without a
 * label is left out.
 */
export const loadHubs: OptionLoader<'hubs'> = async (text) => {
  const { gf } = await getGeofenceListAPI({ query: text, psize: PAGE_SIZE });
  return (gf ?? []).map((geofence) => ({
    label: toLabel(geofence.tag || '--'),
    value: geofence,
    id: geofence.id,
  }));
};

/**
 * The search compares the stored value and not the label: `mod` finds `moderate`, and an empty
 * text gives all levels.
 */
const levelLoader = (levels: readonly FilterOption<string>[]) => async (text: string) =>
  levels.filter(({ value }) => contains(value, text));

export const loadHealthLevels = levelLoader(HEALTH_OPTIONS);
export const loadDpfLevels = levelLoader(DPF_OPTIONS);

export const loadPlaces: OptionLoader<'places'> = async (text) => {
  const { predictions } = await getPlacesList(text, buildConfig.MAPS_API_KEY);
  // Places have no `filterKey`, so `isChosen` compares this id with that of the stored option.
  return (predictions ?? []).map((place) => ({ label: place.description, value: place, id: place.place_id }));
};
