import type { AccountRecord, SelectedAccount } from '@/core/records/account';
import type { DriverRecord } from '@/core/records/driver';
import type { ReceivedSpecification } from '@/core/records/specification';
import type { UserRecord } from '@/core/records/user';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { DriverSearchOptions } from '@/features/data/drivers/types';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { PlacePrediction } from '@/features/services/places/types';

/** One value that can be chosen. */
export interface FilterOption<Value = unknown> {
  label: string;
  /** The record that it stands for, or a text. The filters take its id from here, not from `id`. */
  value: Value;
  id?: string;
  /** Of an alert type. */
  group?: string;
}

type UserOption<Value> = FilterOption<Value> &
  Pick<UserRecord, 'notification_config'> & { subtitle?: string };

/** The kinds of filter by name, each with the form of its options. */
export interface OptionsByFilter {
  accounts: FilterOption<AccountRecord> & { vehicles?: AccountRecord['vehicles'] };
  vehicles: FilterOption<ReceivedVehicle>;
  alertTypes: FilterOption<string>;
  users: UserOption<string>;
  drivers: FilterOption<DriverRecord>;
  'int-users': UserOption<UserRecord>;
  models: FilterOption<ReceivedSpecification>;
  groups: FilterOption<string | { id: string }>;
  hubs: FilterOption<GeofenceRecord>;
  health: FilterOption<string>;
  dpfhealthfilter: FilterOption<string>;
  places: FilterOption<PlacePrediction>;
  zone: FilterOption<string>;
  area_office: FilterOption<string>;
  /** Also carries the account's own fields. */
  dealer_name: FilterOption<AccountRecord> & AccountRecord;
}

export type FilterName = keyof OptionsByFilter;

/** People are searched in the account of this id; accounts and vehicles take a record. */
export type SearchParams =
  string | null | { searchByVehicle?: boolean; accountId?: string; projection?: readonly string[] };

/** What a caller knows that a loader may want. The searches for people also take their requests' options from it. */
export interface LoaderContext extends DriverSearchOptions {
  /** Ready options, for the kinds that need no request. */
  dataList?: readonly FilterOption<string>[];
  zoneIds?: readonly string[];
  area_office_ids?: readonly string[];
  OTVSelected?: boolean;
  /** The account is a partner maker's own. */
  isForOEM?: boolean;
  account?: SelectedAccount | null;
  /** One option for all specifications of a model. */
  uniqueModelName?: boolean;
  marsolvUsers?: boolean;
  isMarsolvUser?: boolean;
  isEnabled?: boolean;
  dontSendAccountId?: boolean;
  signal?: AbortSignal;
}

export type OptionLoader<Name extends FilterName = FilterName> = (
  text: string,
  params?: SearchParams,
  context?: LoaderContext | null,
) => Promise<OptionsByFilter[Name][]>;

export interface FilterDefinition<Name extends FilterName = FilterName> {
  title: string;
  /** Also the key under which the filters keep the chosen options. */
  name: Name;
  /** The key under which they keep those options' ids. */
  filterKey?: string;
  isMulti?: boolean;
  searchPlaceholder?: string;
  options?: readonly OptionsByFilter[Name][];
  getOptionsAsync?: OptionLoader<Name>;
}

type Ids = string[] | null;

/** The filters that lists and widgets share. A kind of the catalogue always writes two keys: options and ids. */
export interface Filters {
  filtersInitialized?: boolean;
  /** Narrow the list of all fault-code descriptions. */
  dtcsFilters?: Record<string, string | number | boolean>;
  uptimeFilters?: Record<string, unknown>;
  /** Of the last request for `uptimeFilters`. */
  error?: unknown;

  currentAccountId?: string | null;
  currentVehicleId?: string;
  timeRange?: { start: Date; end: Date };
  startTime?: Date | number;
  endTime?: Date | number;

  accountIds?: Ids;
  vehicles?: OptionsByFilter['vehicles'][] | null;
  vehicleIds?: Ids;
  alertTypes?: OptionsByFilter['alertTypes'][] | null;
  alerts?: Ids;
  intUserIds?: Ids;
  /** Each is the ids of one model's specifications, joined by ",". */
  modelIds?: Ids;
  groupIds?: Ids;
  hubs?: OptionsByFilter['hubs'] | null;
  /** One id, in spite of the name. */
  hubIds?: string | null;
  healthIds?: Ids;
  dpfhealthIds?: Ids;
  zoneIds?: Ids;
  area_office_ids?: Ids;
  dealer_name?: OptionsByFilter['dealer_name'] | null;
  /** One id, in spite of the name. */
  dealer_name_ids?: string | null;

  [filter: string]: unknown;
}
