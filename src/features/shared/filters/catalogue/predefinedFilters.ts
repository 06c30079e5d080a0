/*
 * Describes each kind of filter: its title, the keys that store a choice and the source of its
 * options. `name` is the key of the chosen options and `filterKey` that of their ids; where the
 * two are equal, as for users and drivers, only the ids remain. Without `isMulti`, as for hubs and
 * dealers, a new choice replaces the last, and without `filterKey`, as for places, the option
 * alone is stored. `loadOptions` calls an entry's `getOptionsAsync`, or searches its fixed
 * `options` if it has no loader, as for alert types.
 */
import type { FilterDefinition, FilterName } from '../types';
import { ALERT_TYPE_OPTIONS } from './localOptions';
import {
  loadAccounts,
  loadDealers,
  loadDpfLevels,
  loadDrivers,
  loadFromCallersList,
  loadGroups,
  loadHealthLevels,
  loadHubs,
  loadModels,
  loadOperatorStaff,
  loadPlaces,
  loadUsers,
  loadVehicles,
} from './optionLoaders';

/** The kinds of filter that screens can offer, in the order of their tabs. */
export const nameMappedFilters: { readonly [Name in FilterName]: FilterDefinition<Name> } = {
  accounts: {
    title: 'Account',
    name: 'accounts',
    filterKey: 'accountIds',
    isMulti: true,
    searchPlaceholder: 'Search Accounts',
    getOptionsAsync: loadAccounts,
  },
  vehicles: {
    title: 'Vehicle',
    name: 'vehicles',
    filterKey: 'vehicleIds',
    isMulti: true,
    searchPlaceholder: 'Search Vehicles',
    getOptionsAsync: loadVehicles,
  },
  alertTypes: {
    title: 'Alert Type',
    name: 'alertTypes',
    filterKey: 'alerts',
    isMulti: true,
    searchPlaceholder: 'Search Alerts',
    options: ALERT_TYPE_OPTIONS,
  },
  users: {
    title: 'User',
    name: 'users',
    filterKey: 'users',
    isMulti: true,
    searchPlaceholder: 'Search Users',
    getOptionsAsync: loadUsers,
  },
  drivers: {
    title: 'Drivers',
    name: 'drivers',
    filterKey: 'drivers',
    isMulti: true,
    searchPlaceholder: 'Search Drivers',
    getOptionsAsync: loadDrivers,
  },
  'int-users': {
    title: 'Int User',
    name: 'int-users',
    filterKey: 'intUserIds',
    isMulti: true,
    searchPlaceholder: 'Search Marsolv Users',
    getOptionsAsync: loadOperatorStaff,
  },
  models: {
    title: 'Model',
    name: 'models',
    filterKey: 'modelIds',
    isMulti: true,
    searchPlaceholder: 'Search Models',
    getOptionsAsync: loadModels,
  },
  groups: {
    title: 'Group',
    name: 'groups',
    filterKey: 'groupIds',
    isMulti: true,
    searchPlaceholder: 'Search Groups',
    getOptionsAsync: loadGroups,
  },
  hubs: {
    title: 'Hub',
    name: 'hubs',
    filterKey: 'hubIds',
    searchPlaceholder: 'Search Hubs',
    getOptionsAsync: loadHubs,
  },
  health: {
    title: 'Health',
    name: 'health',
    filterKey: 'healthIds',
    isMulti: true,
    searchPlaceholder: 'search by health',
    getOptionsAsync: loadHealthLevels,
  },
  dpfhealthfilter: {
    title: 'DPF_soot_load',
    name: 'dpfhealthfilter',
    filterKey: 'dpfhealthIds',
    isMulti: true,
    searchPlaceholder: 'search by dpf health',
    getOptionsAsync: loadDpfLevels,
  },
  places: { title: 'Places', name: 'places', getOptionsAsync: loadPlaces },
  zone: {
    title: 'Zone',
    name: 'zone',
    filterKey: 'zoneIds',
    isMulti: true,
    searchPlaceholder: 'Search by Zone',
    getOptionsAsync: loadFromCallersList,
  },
  area_office: {
    title: 'Area Office',
    name: 'area_office',
    filterKey: 'area_office_ids',
    isMulti: true,
    searchPlaceholder: 'Search by area office',
    getOptionsAsync: loadFromCallersList,
  },
  dealer_name: {
    title: 'Dealer Name',
    name: 'dealer_name',
    filterKey: 'dealer_name_ids',
    searchPlaceholder: 'Search by dealer name',
    getOptionsAsync: loadDealers,
  },
};

/**
 * The order is that of the object above, since keys that aren't integers keep the order in which
 * they are written; moving an entry there moves it here. Each call builds a new array around the
 * same shared entries, so a caller may sort or cut the array, but a change to an entry would reach
 * all the others.
 */
export const predefinedFilters = (): FilterDefinition[] => Object.values(nameMappedFilters);

/** Nothing for a key of the filters that is no kind's name. */
export const findFilter = (name: string | undefined) =>
  predefinedFilters().find((entry) => entry.name === name);
