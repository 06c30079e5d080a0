/*
 * Checks that the list's query and the counts' query, built from one scope, ask for the same
 * vehicles. Each test describes an account, filters and a scope, and compares the parts of the two
 * queries that matter to it. Hubs and a maker's chosen dealers are where the two are expected to
 * differ in form.
 */
import { getOTV } from '@/core/access/territory';
import { RUDVALEN_ID } from '@/core/constants/partners';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { Filters } from '@/features/shared/filters/types';
import { toListFilters } from './listFilters';
import { getCountOptions, getListOptions, type ListScope } from './listOptions';

/**
 * The accounts differ in type and access, from which `getOTV` derives the territory flags that the
 * queries branch on.
 */
const CUSTOMER = { accountId: 'own', type: 'direct' };
const DEALER = { accountId: 'own', type: 'oem_dealer', accounts_with_access: [RUDVALEN_ID] };
const WORKSHOP = { ...DEALER, type: 'authorised_service_center' };
const MAKER = { accountId: RUDVALEN_ID, type: 'oem', accounts_with_access: [RUDVALEN_ID] };

/**
 * `rest` is spread last, so a test names only what departs from the plain scope: own tab, no
 * access to all vehicles, no known location.
 */
function optionsOf(account: typeof CUSTOMER, filters: Filters = {}, rest: Partial<ListScope> = {}) {
  const scope: ListScope = {
    filters: toListFilters(filters),
    accountId: account.accountId,
    territory: getOTV(account),
    isOtvTab: false,
    accessAllVehicles: false,
    ...rest,
  };
  return { list: getListOptions(scope, { isDpfEnabled: true }), counts: getCountOptions(scope) };
}

const CENTRE = { latitude: 18.52, longitude: 73.85 };
const POINTS = [CENTRE, { latitude: 1, longitude: 2 }, { latitude: 3, longitude: 4 }];
/**
 * Both fields are needed: the counts use the id in `hubIds`, while the list takes its area from
 * the record in `hubs`.
 */
const inHub = (shape: Partial<GeofenceRecord>): Filters => ({
  hubIds: 'hub',
  hubs: { label: 'Depot', value: { id: 'hub', ...shape } },
});

test('the counts are narrowed by the same filters as the list, "good" alone included', () => {
  const filters = {
    healthIds: ['good'],
    dpfhealthIds: ['High', 'critical'],
    groupIds: ['1'],
    zoneIds: ['2', '3'],
    area_office_ids: ['4'],
  };
  // Levels become their index whatever their case: "High" is 2 and "critical" 3. "good" is 0 and
  // must stay the text "0", since a number 0 would count as no filter.
  const expected = { healths: '0', dpf_soot_load_status: '2,3', groups: '1,2,3,4', only_owner: true };
  expect(optionsOf(CUSTOMER, filters)).toMatchObject({ list: expected, counts: expected });
});

// The polygon's radius of 0 is what lets its points be used. Without a centre, radius and points
// are both ignored.
test.each([
  ['a circle', { fence_center: CENTRE, radius: 500 }, { near: '18.52,73.85', max_dist: 500 }],
  [
    'a polygon',
    { fence_center: CENTRE, radius: 0, points: POINTS },
    { inside_polygon: '18.52,73.85|1,2|3,4' },
  ],
  ['without a centre', { radius: 500, points: POINTS }, {}],
])('a hub %s narrows the list by its area, and the counts by its id', (_kind, shape, area) => {
  const { list, counts } = optionsOf(CUSTOMER, inHub(shape));
  // Options that are absent come out as undefined here, which `toEqual` ignores, so the hub
  // without a centre matches `{}`.
  const { near, max_dist, inside_polygon } = list;
  expect({ near, max_dist, inside_polygon }).toEqual(area);
  expect(counts).toMatchObject({ hubs: 'hub', inside_hub: true });
});

// Only `near` is overwritten, because the shared options are spread after the hub's geometry and
// carry no `max_dist`.
test("a dealer's own location takes the place of the hub's centre, but not of its radius", () => {
  const { list } = optionsOf(DEALER, inHub({ fence_center: CENTRE, radius: 500 }), {
    accountLocation: { lat: 5, lng: 6 },
  });
  expect(list).toMatchObject({ near: '5,6', max_dist: 500 });
});

// On the territory tab `accountsWithAccess` is null even with access to all vehicles, and the
// dealer's own id is dropped.
test.each([
  [
    'a parent customer',
    CUSTOMER,
    { accessAllVehicles: true },
    { only_owner: false, accountsWithAccess: true, otv_tab: null },
  ],
  [
    "a dealer's sales",
    DEALER,
    {},
    { only_owner: false, dealer_account_id: 'own', otv: null, otv_tab: false },
  ],
  [
    "a dealer's territory",
    DEALER,
    { isOtvTab: true, accessAllVehicles: true },
    { dealer_account_id: null, otv: true, otv_tab: true, accountsWithAccess: null },
  ],
  ["a workshop's territory", WORKSHOP, { isOtvTab: true }, { only_owner: false, otv: true, otv_tab: true }],
])('list and counts agree on %s', (_whose, account, scope, expected) => {
  expect(optionsOf(account, {}, scope)).toMatchObject({ list: expected, counts: expected });
});

test("a maker's chosen dealer is asked for as a list, in place of the maker's account", () => {
  const dealers = { oem_selected_accounts_with_access: ['123'], get_sale_vehicles: true };
  expect(optionsOf(MAKER, { dealer_name_ids: '123' })).toMatchObject({
    list: { ...dealers, noAccount: true },
    counts: dealers,
  });
  // With no dealer chosen there are no dealer options to spread, so the maker's own account stays
  // in force.
  expect(optionsOf(MAKER).list).not.toHaveProperty('noAccount');
});
