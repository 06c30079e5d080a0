import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import type { ReceivedVehicle, VehicleRecord } from '@/core/records/vehicle';
import type { ListPaging } from '@/core/store/listPaging';

/** A list, or its items already joined by commas. */
export type Values = string | readonly (string | number)[] | null;
type Switch = boolean | null;

export interface SortOrder {
  property: string;
  isasc?: boolean;
}

/** Which vehicles to list, and what to tell of them. Texts are handed over raw: the request encodes them. */
export interface VehicleListQuery extends Omit<ConfigOverrides, 'storage'> {
  pnum?: number;
  psize?: number;
  /** Sends no account id. */
  noAccount?: boolean;
  signal?: AbortSignal;

  query?: string | { vid?: string | null; query?: string | null } | null;
  vids?: Values;
  tags?: Values;
  updatedAfter?: number | null;

  // What the records are to hold.
  lastLoc?: Switch;
  no_default_fields?: Switch;
  projection?: readonly string[];
  obd?: Switch;
  fuel?: Switch;
  adblue?: Switch;
  fuel_consumed?: Switch;
  algos_only?: Switch;
  obd_odo?: Switch;
  getAccountNames?: Switch;
  dpf?: Switch;
  frp?: Switch;
  oil_pressure?: Switch;
  def_dosing?: Switch;
  realtime_gear_transmission?: Switch;
  get_rudvalen_build?: Switch;
  live?: Switch;

  // By kind.
  specs?: Values;
  spec_ids?: Values;
  spec_emmission?: Values;
  spec_category?: Values;
  spec_platform?: Values;
  spec_model?: Values;
  spec_manufacturer?: Values;
  non_empty_specid?: Switch;
  vehicle_types?: Values;
  isTrailer?: Switch;
  is_electric_vehicle?: Switch;
  obd_gen?: Values;

  // By state.
  status?: Values;
  state?: Values;
  moving?: Switch;
  health?: Values | number;
  healths?: Values;
  /** Only a custom list sends the value; otherwise any value means "true". */
  algo_issues?: Values | boolean;
  isCustomList?: boolean;
  dpf_soot_load_status?: Values | number;
  inducement?: Values;
  fuel_low_level?: Switch;
  def_low_level?: Switch;
  /** Names the key that is sent as "true". */
  soc?: string | null;
  vehicle_load_state?: Values;
  loaded_status?: Values | boolean;
  vehicle_loading_status?: Values;
  connection_string?: Values;
  camera_status?: Values;
  cameraStatus?: Values;
  cameraAssigned?: Switch;
  subscriptionStatus?: Values;
  is_enabled?: Switch;
  get_disabled_too?: Switch;

  // By place.
  /** Latitude and longitude. */
  near?: Values;
  /** Metres. */
  max_dist?: number | string | null;
  inside_polygon?: Values;
  insideGeofenceId?: string | null;
  inside_hub?: Switch;
  no_inside_hub?: Switch;
  hubs?: Values;
  exclude_hubs?: Values;

  // By group, owner and seller.
  zones?: Values;
  groupId?: string | null;
  groupIds?: Values;
  groups?: Values;
  only_owner?: Switch;
  retail_only?: Switch;
  accountsWithAccess?: Switch;
  oem_selected_accounts_with_access?: Values;
  accounts_with_access?: Values;
  acc_ids?: Values;
  customer_acc_id?: Values;
  dealer_account_id?: string | null;
  otv?: Switch;
  get_otv_vehicles?: Switch;
  get_sale_vehicles?: Switch;
  otv_tab?: Switch;

  sort_by_health?: Switch;
  sorting?: readonly SortOrder[] | null;
  msort?: readonly SortOrder[] | null;
  /** By plate: "asc" or "desc". */
  sortBy?: string | null;
}

/** The filters that the map page may hold; where it does, they win over a caller's. */
export type MapVehicleFilters = Pick<
  VehicleListQuery,
  | 'spec_ids'
  | 'groups'
  | 'healths'
  | 'sorting'
  | 'fuel_low_level'
  | 'def_low_level'
  | 'dpf_soot_load_status'
  | 'spec_emmission'
  | 'spec_platform'
  | 'retail_only'
>;

export interface VehicleListAnswer extends ResponseEnvelope {
  v?: ReceivedVehicle[];
  paging?: Paging;
}

export interface VehicleListBody extends VehicleListQuery {
  /** A further page of the list that is shown. */
  append?: boolean;
  vehiclesNearGeofence?: boolean;
  vehiclesInHubWithNearGeofence?: boolean;
}

export type VehiclesById = Record<string, VehicleRecord>;

export interface VehiclePage {
  list?: string[];
  paging?: ListPaging;
  entities?: { vehicles?: VehiclesById };
}

export interface FleetOptions {
  /** Takes the fleet off the cluster map until the answer comes. */
  reset?: boolean;
  setFirstVehicle?: boolean;
  /** A web path, in which ":vehicleId" stands for the first vehicle; that one is put in focus too. */
  navigateTo?: string;
  onListFetched?: (answer: VehicleListAnswer, page: VehiclePage) => void;
  getNearestGeofences?: boolean;
  /** The buffered list stops after the page that reaches this many vehicles. */
  limit?: number;
}

export interface VehicleByIdOptions extends VehicleListQuery {
  /** Also fetches the specification of the first vehicle. */
  getSpecs?: boolean;
}

/** Vehicles by their state, in small letters. */
export type StateCounts = Partial<Record<string, number>>;

export interface StatesCountQuery
  extends Pick<
    VehicleListQuery,
    | 'token'
    | 'baseUrl'
    | 'accountId'
    | 'signal'
    | 'specs'
    | 'healths'
    | 'groupId'
    | 'groups'
    | 'loaded_status'
    | 'dpf_soot_load_status'
    | 'fuel'
    | 'cameraAssigned'
    | 'cameraStatus'
    | 'zones'
    | 'spec_emmission'
    | 'spec_category'
    | 'spec_platform'
    | 'spec_model'
    | 'fuel_low_level'
    | 'def_low_level'
    | 'retail_only'
    | 'only_owner'
    | 'inside_hub'
    | 'hubs'
    | 'accountsWithAccess'
    | 'oem_selected_accounts_with_access'
    | 'get_sale_vehicles'
    | 'dealer_account_id'
    | 'otv'
    | 'near'
    | 'max_dist'
    | 'otv_tab'
    | 'soc'
  > {
  specId?: string | null;
  specIds?: Values;
  readFromSecondary?: boolean;
  connectionStates?: boolean;
  drivers?: Values;
  accountIds?: Values;
  isOTVAvailable?: boolean;
  accessAllVehicles?: Switch;
}
