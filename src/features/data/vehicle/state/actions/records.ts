import type { HealthAlgorithm, LiveLocationMessage, ReceivedVehicle } from '@/core/records/vehicle';
import { flatAction } from '@/core/store/flatAction';
import type { VehicleByIdOptions, VehiclesById } from '@/features/data/vehicle/types/list';

/** Ids come as a list, or as one text with commas between them. */
export const toVehicleIds = (ids: readonly string[] | string = []) =>
  typeof ids === 'string' ? ids.split(',').filter(Boolean) : ids;

export const getVehicleById = flatAction(
  'vehicle/GET_VEHICLE_BY_ID',
  (vehicleIds?: readonly string[] | string, options?: VehicleByIdOptions) => ({ vehicleIds, options }),
);
/** `vehicleIds` are those that were asked for: an answer may lack some. */
export const getVehicleByIdSuccess = flatAction(
  'vehicle/GET_VEHICLE_BY_ID_SUCCESS',
  (vehicles: VehiclesById = {}, vehicleIds?: readonly string[]) => ({ vehicles, vehicleIds }),
);
export const getVehicleByIdFailed = flatAction(
  'vehicle/GET_VEHICLE_BY_ID_FAILED',
  (error?: unknown, vehicleIds?: readonly string[]) => ({ error, vehicleIds }),
);

/** Positions that came close together, in the order of their arrival. */
export const vehicleLiveLocationReceived = flatAction(
  'vehicle/VEHICLE_LIVE_LOCATION_RECEIVED',
  (...messages: LiveLocationMessage[]) => ({ messages }),
);
/** Judges the status of the vehicle in focus by a message without merging it. */
export const checkVehicleDataSanity = flatAction(
  'vehicle/CHECK_VEHICLE_DATA_SANITY',
  (message?: LiveLocationMessage) => ({ message }),
);
export const updateStateForVehicle = flatAction(
  'vehicle/UPDATE_STATE_FOR_VEHICLE',
  (vehicleId: string, stateObj: { id?: string; state: string; timestamp?: number }) => ({
    vehicleId,
    stateObj,
  }),
);
export const setDataSanityCounterForVehicle = flatAction(
  'vehicle/SET_VEHICLE_DATA_SANITY_COUNTER',
  (vehicleId: string, sanityType: string, value: number) => ({ vehicleId, sanityType, value }),
);

/** Lays a fresh record over the held one, and keeps the newer of their last states. */
export const setVehicleDetails = flatAction(
  'vehicle/SET_VEHICLE_DETAILS',
  (data?: Partial<ReceivedVehicle>) => ({ data }),
);
/** Fresh values of the fuel rail pressure. */
export const setVehicleAlgoDetails = flatAction(
  'vehicle/SET_VEHICLE_ALGO_DETAILS',
  (data?: { v_id?: string; algos?: HealthAlgorithm['algos'] }) => ({ data }),
);
export const setCurrentVehicleAddress = flatAction(
  'vehicle/SET_CURRENT_VEHICLE_ADDRESS',
  (vehicleId: string, currentVehicleAddress: string) => ({ vehicleId, currentVehicleAddress }),
);
/** Empties the trail. */
export const SetVehiclePolyline = flatAction('vehicle/SET_VEHICLE_POLYLINE', (body?: { vid?: string }) => ({
  body,
}));
/** Without an id no vehicle is in focus. */
export const setCurrentVehicle = flatAction(
  'vehicle/SET_CURRENT_VEHICLE',
  (vehicleId?: string, options: { addToList?: boolean } = {}) => ({ vehicleId, options }),
);
