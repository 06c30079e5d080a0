import type { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { getCurrentVehicleId, getVehicleByIdFromStore } from './accessors';
import type { AppState } from './appState';
import { getAtPath, type PathValue } from './path';
import { store } from './store';

/* What the operator's web portal reads of the store beside the accessors: no screen of the app calls these. */

/** The vehicle whose positions a demo vehicle shows as its own. */
export const getDemoVehicleId = (vehicleId: string) =>
  getVehicleByIdFromStore(vehicleId)?.location_vehicle_id;

/** Whether the specification that is being edited lists this PID already. */
export function checkIfPidAlreadyExists(pid: string): boolean {
  const pids = store.getState().specs?.addSpecsForm?.pid_list;
  return Array.isArray(pids) && pids.includes(pid);
}

export const getCurrentDriverId = () => store.getState().visionDriver?.currentDriver;

export const getCurrentDriver = () =>
  store.getState().visionDriver?.drivers.list.find(({ id }) => id === getCurrentDriverId()) ?? null;

export const getDriverFormData = () => store.getState().newDriverForm?.driverForm;

type MapId = typeof MAIN_MAP_PAGE;

/** The key may be a path into the map page's record. */
export const getMapStoreValue = <Key extends string>(mapId: MapId, key: Key) =>
  getAtPath(store.getState().map?.[mapId], key) as PathValue<NonNullable<AppState['map']>[MapId], Key>;

const getServicePrograms = () => store.getState().servicereminders?.servicePrograms;
const getServiceTasks = () => store.getState().servicereminders?.serviceTasks;

export const getProgramById = (id: string) =>
  getServicePrograms()?.serviceProgramsList?.definitions?.find(({ _id }) => _id === id);
export const getTaskById = (id: string) => getServiceTasks()?.serviceTasksList?.find(({ _id }) => _id === id);
export const getServiceProgramFormData = () => getServicePrograms()?.addProgram;
export const getServiceTaskData = () => getServiceTasks()?.addTask;

export const getCurrentFilters = () => store.getState().filters;
export const getGeofences = () => store.getState().geofence?.hashedGeofence;
export const getFinalGeofenceObject = () => store.getState().newGeofence;
/** Each shape is drawn in one step. */
export const getActiveStepOfGeofenceEditor = () => store.getState().newGeofence?.mode;
export const getMapCenterOfGeofenceEditor = () => store.getState().newGeofence?.circleScreenCenter;
export const getMapHistoryFlag = () => store.getState().map?.mapHistoryVisible;
export const getMapRegionChangedFlag = () => store.getState().map?.isRegionChanged;
export const showNearbyVehicles = () => store.getState().vehicle?.nearbyVehiclesVisible;

export const showServiceCenter = () => store.getState().rudvalenNetwork?.visible;
export const getServiceCenter = (id: string) =>
  store.getState().rudvalenNetwork?.nearbyServiceAccounts.find((account) => account.id === id);
/** The dealer whose service area the maps of a maker show. */
export const getCurrentServiceCenter = () => store.getState().accountSearch?.selectedAccounts?.[0];
export const serviceCenterType = () => getCurrentServiceCenter()?.type;
export const getServiceAreaLocation = () => getCurrentServiceCenter()?.location;

export const getUserType = () => store.getState().user?.user_info.type;

export const isVehicleCurrentVehicle = (vehicleId: string) => getCurrentVehicleId() === vehicleId;
/** What the vehicle's tracker said last; live messages keep it up to date. */
export const getRealtimeDataForVehicle = (vehicleId: string) =>
  getVehicleByIdFromStore(vehicleId)?.last_state;
export const getVehicleLocation = (vehicleId: string) => getRealtimeDataForVehicle(vehicleId)?.loc;
export const getVehicleSpecBySpecId = (specId: string) => store.getState().specs?.hashedSpecs[specId];
export const getVehicleSpecByVehicleId = (vehicleId: string) =>
  getVehicleSpecBySpecId(getVehicleByIdFromStore(vehicleId)?.spec_id ?? '');

export const getCurrentHistoryLocation = () => store.getState().locationHistory?.currentPosition;
export const getCurrentIncident = () => store.getState().locationHistory?.currentIncident;
export const getHistoryTime = () => store.getState().locationHistory?.currentValue;
export const getHistorySummary = () => store.getState().tripSummary?.hashedTripSummary;
export const getLocationHistoryPathSlice = (start?: number, end?: number) =>
  store.getState().locationHistory?.path.slice(start, end);
