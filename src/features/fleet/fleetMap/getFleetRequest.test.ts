/*
 * Checks the fleet request by the query that it turns into, not by its object. Each row gives an
 * account and the answers that differ from the defaults; the request is built, written as a query
 * string, parsed again and compared. A key that was left undefined must therefore be absent.
 */
import { getOTV, type TerritoryAccount } from '@/core/access/territory';
import { RUDVALEN_ID } from '@/core/constants/partners';
import { withQuery } from '@/core/http/query';
import { vehicleListParameters } from '@/features/data/vehicle/api/vehicleListParameters';
import { type FleetQuestion, getFleetRequest } from './getFleetRequest';

/**
 * The partner's id among `accounts_with_access` is what sets these accounts apart from `owner`,
 * whose list is empty.
 */
const inNetwork = (type: string, accountId = '7') => ({
  accountId,
  type,
  accounts_with_access: [RUDVALEN_ID],
});
const owner = { accountId: '7', type: 'customer', accounts_with_access: [] };
const dealer = inNetwork('oem_dealer');
const maker = inNetwork('oem', RUDVALEN_ID);

/**
 * Left out of the comparison, so the rows list only what varies between accounts.
 */
const SAME_FOR_ALL = ['pnum', 'psize', 'lastloc', 'algos_only'];

test.each<[string, TerritoryAccount, Partial<FleetQuestion>, Record<string, string>]>([
  ['an owner', owner, {}, { only_owner: 'true' }],
  ['an owner with child accounts', owner, { reachesChildAccounts: true }, { accounts_with_access: '7' }],
  [
    "a dealer's sales",
    dealer,
    { reachesChildAccounts: true },
    { dealer_account_id: '7', get_sale_vehicles: 'true', otv_tab: 'false', near: '18.5,73.8' },
  ],
  [
    "a dealer's territory",
    dealer,
    { isOTVSelected: true },
    { only_owner: 'true', get_otv_vehicles: 'true', otv_tab: 'true', near: '18.5,73.8' },
  ],
  [
    'a service centre',
    inNetwork('authorised_service_center'),
    { isOTVSelected: true },
    { only_owner: 'true', get_otv_vehicles: 'true', otv_tab: 'true' },
  ],
  [
    'a maker that has chosen a service centre',
    maker,
    { isChosenCenter: true },
    { only_owner: 'true', accounts_with_access: '7', get_sale_vehicles: 'true', otv_tab: 'false' },
  ],
])('the fleet of %s', (_, account, question, expected) => {
  // The flags come from the signed-in account, while '7' is the account shown. For `maker` the two
  // differ, as its own id is the partner's.
  const request = getFleetRequest({
    flags: getOTV(account),
    accountId: '7',
    location: { lat: 18.5, lng: 73.8 },
    isChosenCenter: false,
    reachesChildAccounts: false,
    isOTVSelected: false,
    ...question,
  });
  const sent = [...new URLSearchParams(withQuery('', vehicleListParameters(request, '7')))];
  expect(Object.fromEntries(sent.filter(([name]) => !SAME_FOR_ALL.includes(name)))).toEqual(expected);
  expect(request.noAccount).toBe(account === maker);
});
