import { flag, fullyEncoded, ifAny, ifSet, type QueryEntry } from '@/core/http/query';
import type { SortOrder, VehicleListQuery } from '../types/list';

export const sortTextOf = ({ property, isasc }: SortOrder) => `${property} ${isasc ? 'asc' : 'desc'}`;

/** A text is sent even when it is empty. */
export function searchEntries(query: VehicleListQuery['query']): QueryEntry[] {
  if (typeof query === 'string') return [['query', query]];
  return [
    ['vid', ifSet(query?.vid)],
    ['query', ifSet(query?.query)],
  ];
}

/** Only when it is this option that names the accounts with access does the request go without an account id. */
export const namesAccountsItself = (o: VehicleListQuery) =>
  !o.accountsWithAccess && !ifAny(o.oem_selected_accounts_with_access) && Boolean(o.accounts_with_access);

/** In the order in which the back end is used to them. Some keys come more than once, "status" always. */
export const vehicleListParameters = (o: VehicleListQuery, accountId: string | null): QueryEntry[] => [
  ['pnum', o.pnum ?? 1],
  ['psize', o.psize ?? 50],
  ...searchEntries(o.query),
  ['updatedafter', ifSet(o.updatedAfter)],
  ['lastloc', o.lastLoc],
  ['health', ifSet(o.health)],
  ['zones', ifSet(o.zones)],
  ['groups', ifSet(o.groupId)],
  ['groups', ifSet(o.groupIds)],
  ['spec_emmission', ifSet(o.spec_emmission)],
  ['vehicle_load_state', ifSet(o.vehicle_load_state)],
  ['spec_category', ifSet(o.spec_category)],
  ['spec_platform', ifSet(o.spec_platform)],
  ['spec_model', ifSet(o.spec_model)],
  ['spec_manufacturer', ifSet(o.spec_manufacturer)],
  ['is_trailer', flag(o.isTrailer)],
  ['connection_string', ifSet(o.connection_string)],
  ['fuel_consumed', ifSet(o.fuel_consumed)],
  ['no_default_fields', ifSet(o.no_default_fields)],
  ['proj', ifAny(o.projection)],
  ['obd', flag(o.obd)],
  ['dpf_soot_load_status', ifSet(o.dpf_soot_load_status)],
  ['sort', o.sort_by_health ? 'health desc' : undefined],
  ['sort', ifAny(o.sorting?.map(sortTextOf))],
  ['fuel', flag(o.fuel)],
  ['msort', ifAny(o.msort?.map(sortTextOf))],
  ['near', ifSet(o.near)],
  ['max_dist', ifSet(o.max_dist)],
  ['healths', ifSet(o.healths)],
  ['status', ifSet(o.status)],
  ['spec_ids', ifSet(o.spec_ids)],
  ['groups', ifSet(o.groups)],
  ['vehicle_types', ifSet(o.vehicle_types)],
  ['specs', ifSet(o.specs)],
  ['adblue', flag(o.adblue)],
  ['moving', flag(o.moving)],
  ['algos_only', flag(o.algos_only)],
  ['obd_odo', flag(o.obd_odo)],
  ['algo_issues', o.isCustomList ? ifSet(o.algo_issues) : flag(o.algo_issues)],
  ['get_account_names', flag(o.getAccountNames)],
  ['states', ifSet(o.state)],
  ['inside_hub', flag(o.inside_hub)],
  ['inside_hub', o.no_inside_hub ? false : undefined],
  ['dpf', ifSet(o.dpf)],
  ['frp', ifSet(o.frp)],
  ['oil_pressure', ifSet(o.oil_pressure)],
  ['def_dosing', ifSet(o.def_dosing)],
  ['gear_transmission', ifSet(o.realtime_gear_transmission)],
  ['inside_geofence_id', ifSet(o.insideGeofenceId)],
  ['is_electric_vehicle', ifSet(o.is_electric_vehicle)],
  ['vids', ifAny(o.vids)],
  ['hubs', ifAny(o.hubs)],
  ['exclude_hubs', ifAny(o.exclude_hubs)],
  ['only_owner', flag(o.only_owner)],
  ['get_rudvalen_build', flag(o.get_rudvalen_build)],
  ['fuel_low_level', flag(o.fuel_low_level)],
  ['def_low_level', flag(o.def_low_level)],
  ['get_disabled_too', flag(o.get_disabled_too)],
  ['is_enabled', o.is_enabled],
  ['retail_only', flag(o.retail_only)],
  [
    'accounts_with_access',
    o.accountsWithAccess
      ? accountId
      : (ifAny(o.oem_selected_accounts_with_access) ?? ifSet(o.accounts_with_access)),
  ],
  ['dealer_account_id', ifSet(o.dealer_account_id)],
  ['get_otv_vehicles', ifSet(o.otv || o.get_otv_vehicles)],
  ['get_sale_vehicles', ifSet(o.get_sale_vehicles)],
  ['inside_polygon', ifAny(o.inside_polygon)],
  ['acc_id', ifAny(o.acc_ids)],
  ['customer_acc_id', ifAny(o.customer_acc_id)],
  ['inducement', ifAny(o.inducement)],
  ['otv_tab', o.otv_tab],
  ['obd_gen', ifSet(o.obd_gen)],
  ['tags', ifSet(o.tags)],
  ['sort', fullyEncoded(o.sortBy && `tag ${o.sortBy}`)],
  ['status', fullyEncoded(o.status)],
  ['camera_status', fullyEncoded(o.camera_status)],
  ['non_empty_specid', ifSet(o.non_empty_specid)],
  ['loaded_status', ifSet(o.loaded_status)],
  ['vehicle_loading_status', ifSet(o.vehicle_loading_status)],
  ['camera_status', ifSet(o.cameraStatus)],
  ['camera_assigned', o.cameraAssigned],
  [o.soc ?? '', flag(o.soc)],
  ['live', ifSet(o.live)],
  ['subscription_status', ifAny(o.subscriptionStatus)],
];
