import { getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny, ifSet, type QueryEntry, type QueryValue } from '@/core/http/query';
import { getMapFilters, getMapStateFilter } from '../mapFilters';
import type { StateCounts, StatesCountQuery } from '../types/list';

interface StatesCountAnswer extends ResponseEnvelope {
  states?: StateCounts;
}

interface StateCountRow {
  id: string;
  label: string;
  count: number;
}

const ROWS = [
  { id: 'Moving', label: 'Moving', states: ['moving'] },
  { id: 'Idling', label: 'Idling', states: ['idling'] },
  { id: 'Stopped', label: 'Stopped', states: ['stopped'] },
  { id: 'Offline', label: 'Offline', states: ['out_of_network'] },
  { id: 'Parked', label: 'Parked', states: ['parked'] },
  { id: 'No_Fix', label: 'No Fix', states: ['no_fix'] },
];

const CONSTRUCTION_EQUIPMENT_ROWS = [
  { id: 'On', label: 'On', states: ['moving', 'on'] },
  { id: 'Off', label: 'Off', states: ['off', 'idling', 'stopped', 'parked', 'no_fix', 'null'] },
  { id: 'Offline', label: 'Offline', states: ['out_of_network'] },
];

/** The counts as a widget shows them. */
export function formatedData({ states: counts }: StatesCountAnswer): StateCountRow[] {
  const isCe = getConfig().accountConfig?.ui_config?.config?.account_type === 'ce';
  return (isCe ? CONSTRUCTION_EQUIPMENT_ROWS : ROWS).map(({ states, ...row }) => ({
    ...row,
    count: states.reduce((sum, state) => sum + (counts?.[state] ?? 0), 0),
  }));
}

/** Whose vehicles are counted: those that some accounts have access to, or those of the request's own account. */
function scopeOf(
  options: StatesCountQuery,
  accountId: string | null,
): { withAccess?: QueryValue; own?: string | null } {
  const chosen = options.isOTVAvailable ? ifAny(options.oem_selected_accounts_with_access) : undefined;
  if (chosen) return { withAccess: chosen };
  if (options.accountsWithAccess) return { withAccess: accountId };
  return options.accessAllVehicles && !options.isOTVAvailable ? {} : { own: accountId };
}

export function getVehicleStatesCountAPI(
  options: StatesCountQuery & { widgetFormatted: true },
): Promise<StateCountRow[]>;
export function getVehicleStatesCountAPI(options?: StatesCountQuery): Promise<StatesCountAnswer>;
export async function getVehicleStatesCountAPI(given: StatesCountQuery & { widgetFormatted?: boolean } = {}) {
  const { spec_ids, ...mapFilters } = getMapFilters([
    'spec_ids',
    'groups',
    'healths',
    'fuel_low_level',
    'def_low_level',
    'dpf_soot_load_status',
    'spec_emmission',
    'retail_only',
    'spec_platform',
  ]);
  const options = { ...given, ...mapFilters };
  const { accountId } = getConfig(options);
  const { withAccess, own } = scopeOf(options, accountId);
  const query: QueryEntry[] = [
    ['lastloc', true],
    ['spec_id', ifSet(options.specId)],
    ['spec_ids', ifSet(spec_ids ?? options.specIds)],
    ['specs', ifSet(options.specs)],
    ['healths', ifSet(options.healths)],
    ['__read_from_secondary', flag(options.readFromSecondary ?? true)],
    ['connection_states', flag(options.connectionStates)],
    ['groups', ifSet(options.groupId)],
    ['groups', ifSet(options.groups)],
    ['loaded_status', flag(options.loaded_status)],
    ['dpf_soot_load_status', ifSet(options.dpf_soot_load_status)],
    ['fuel', ifSet(options.fuel)],
    ['vehicle_states', ifSet(getMapStateFilter())],
    ['camera_assigned', options.cameraAssigned],
    ['camera_status', ifSet(options.cameraStatus)],
    ['drivers', ifSet(options.drivers)],
    ['zones', ifSet(options.zones)],
    ['spec_emmission', ifSet(options.spec_emmission)],
    ['spec_category', ifSet(options.spec_category)],
    ['spec_platform', ifSet(options.spec_platform)],
    ['spec_model', ifSet(options.spec_model)],
    ['fuel_low_level', flag(options.fuel_low_level)],
    ['def_low_level', flag(options.def_low_level)],
    ['retail_only', flag(options.retail_only)],
    ['only_owner', flag(options.only_owner)],
    ['inside_hub', flag(options.inside_hub)],
    ['hubs', ifSet(options.hubs)],
    ['account_ids', ifAny(options.accountIds)],
    ['accounts_with_access', withAccess],
    ['get_sale_vehicles', ifSet(options.get_sale_vehicles)],
    ['dealer_account_id', ifSet(options.dealer_account_id)],
    ['get_otv_vehicles', ifSet(options.otv)],
    ['near', ifSet(options.near)],
    ['max_dist', ifSet(options.max_dist)],
    ['otv_tab', options.otv_tab],
    [options.soc ?? '', flag(options.soc)],
  ];
  const answer = await getOwn<StatesCountAnswer>('vehicle/getstatescount?', query, {
    as: options,
    without: own ? undefined : 'account',
    signal: options.signal,
    retryCount: 5,
  });
  return options.widgetFormatted ? formatedData(answer) : answer;
}
