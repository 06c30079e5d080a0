/*
 * Requests the total fuel consumed by the vehicles that match a list query. The fields of the
 * query are translated one by one into the endpoint's parameter names, with helpers that decide
 * how flags, lists and optional values are passed.
 */
import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny, ifSet } from '@/core/http/query';
import { searchEntries } from '../api/vehicleListParameters';
import type { VehicleListQuery } from '../types/list';

interface FuelConsumedAnswer extends ResponseEnvelope {
  data?: { total_fuel_consumed?: number };
}

export async function getTotalFuelConsumedAPI(o: VehicleListQuery & { pnum: number; psize: number }) {
  // The account is read with the query as overrides, and is sent only if `accountsWithAccess` is
  // set.
  const { accountId } = getConfig(o);
  // Pairs rather than an object, because `inside_hub` occurs twice: once for the wish to be inside
  // a hub, and once as false when `no_inside_hub` is set.
  return getOwn<FuelConsumedAnswer>(
    'vehicle/fuel_consumed',
    [
      ['pnum', o.pnum],
      ['psize', o.psize],
      ...searchEntries(o.query),
      ['connection_string', ifSet(o.connection_string)],
      ['no_default_fields', ifSet(o.no_default_fields)],
      ['proj', ifAny(o.projection)],
      ['near', ifSet(o.near)],
      ['max_dist', ifSet(o.max_dist)],
      ['healths', ifSet(o.healths)],
      ['spec_ids', ifSet(o.spec_ids)],
      ['groups', ifSet(o.groups)],
      ['vehicle_types', ifSet(o.vehicle_types)],
      ['states', ifSet(o.state)],
      ['inside_hub', flag(o.inside_hub)],
      ['inside_hub', o.no_inside_hub ? false : undefined],
      ['vids', ifAny(o.vids)],
      ['hubs', ifAny(o.hubs)],
      ['exclude_hubs', ifAny(o.exclude_hubs)],
      ['only_owner', flag(o.only_owner)],
      ['fuel_low_level', flag(o.fuel_low_level)],
      ['retail_only', flag(o.retail_only)],
      ['accounts_with_access', o.accountsWithAccess ? accountId : undefined],
      ['lastloc', flag(o.lastLoc)],
    ],
    { as: o, signal: o.signal },
  );
}
