/*
 * Writes what is fetched or heard about single vehicles into the fleet's state: records, live
 * positions, status, sanity counters, addresses and the vehicle in focus. Each case takes the
 * state and the action and returns the fields that change, the whole next state, or undefined to
 * leave everything as it is. Most record changes go through withVehicle, which copies the one
 * record it touches and creates it if none is held. A live position and a fetched record can
 * arrive in either order, so the timestamps decide which of the two last states stays.
 */
import type { VehicleState } from '@/core/records/vehicle';
import { tidyDiagnosis } from '@/core/store/normalise';
import { isDatedAhead } from '@/features/data/vehicle/isDatedAhead';
import type { FleetState } from '@/features/data/vehicle/types/state';
import * as actions from '../actions/records';
import { mergeLiveLocations } from '../liveLocation';
import { timeSinceOf, withVehicle } from '../withVehicle';
import { on, within } from './on';

/**
 * Finished ids stay in the map as false instead of being removed: with a held at true, the ids a
 * and b and isLoading false give a: false, b: false. An id that is named twice does no harm.
 */
const withLoaders = ({ vehicleLoaders }: FleetState, ids: readonly string[], isLoading: boolean) => ({
  vehicleLoaders: { ...vehicleLoaders, ...Object.fromEntries(ids.map((id) => [id, isLoading])) },
});

/** A held position from the future must not win over the back end's, or the vehicle stands still until then. */
const isNewer = (held: VehicleState | undefined, fetched: VehicleState | undefined) =>
  Boolean(
    held?.timestamp &&
      fetched?.timestamp &&
      held.timestamp > fetched.timestamp &&
      !isDatedAhead(held.timestamp, 'held'),
  );

/**
 * A successful fetch ends loading for the ids asked for as well as those answered, or a vehicle
 * that the answer leaves out would load forever. Its records replace the held ones whole, whereas
 * setVehicleDetails lays fields over them.
 */
export const recordCases = [
  on(actions.getVehicleById, (state, { vehicleIds }) =>
    withLoaders(state, actions.toVehicleIds(vehicleIds), true),
  ),
  on(actions.getVehicleByIdSuccess, (state, { vehicles, vehicleIds = [] }) => ({
    vehicleList: {
      ...state.vehicleList,
      hashedVehicles: { ...state.vehicleList.hashedVehicles, ...vehicles },
    },
    ...withLoaders(state, [...Object.keys(vehicles), ...vehicleIds], false),
  })),
  on(
    actions.getVehicleByIdFailed,
    (state, { vehicleIds }) => vehicleIds && withLoaders(state, vehicleIds, false),
  ),

  on(actions.vehicleLiveLocationReceived, (state, { messages }) => mergeLiveLocations(state, messages)),
  on(actions.setVehicleDetails, (state, { data }) => {
    if (!data?.v_id) return undefined;
    // Both are taken out so that the raw values don't reach the record with the other details.
    // Drivers come back below only if they are an array, and then only the strings in it.
    const { drivers, dtcs_new, ...details } = data;
    const heldFix = state.vehicleList.hashedVehicles[data.v_id]?.last_state;
    // Later spreads win, so the held last state has to come last to override the one in details.
    // Held at 2000 and fetched at 1000, the held one stays; at equal times the fetched one is
    // taken.
    return withVehicle(state, data.v_id, {
      ...details,
      ...tidyDiagnosis({ ...details, dtcs_new }),
      ...(Array.isArray(drivers) && { drivers: drivers.filter((driver) => typeof driver === 'string') }),
      timeSince: timeSinceOf(data.status_object),
      ...(isNewer(heldFix, data.last_state) && { last_state: heldFix }),
    });
  }),
  on(actions.setVehicleAlgoDetails, (state, { data }) => {
    // If the list was emptied meanwhile, drop the answer: it alone would make a record without a plate.
    const held = state.vehicleList.hashedVehicles[data?.v_id ?? ''];
    if (!held) return undefined;
    const frp = held.health_algos?.frp;
    // The values are replaced as a whole, not merged, and an answer without any leaves an empty
    // object. What else is held under algos stays.
    const algos = { ...frp?.algos, values: data?.algos?.values ?? {} };
    return withVehicle(state, held.id, { health_algos: { ...held.health_algos, frp: { ...frp, algos } } });
  }),
  on(actions.updateStateForVehicle, (state, { vehicleId, stateObj }) =>
    withVehicle(state, vehicleId, {
      status: stateObj.state,
      status_object: { state: stateObj.state, last_update: stateObj.timestamp },
    }),
  ),
  on(actions.setDataSanityCounterForVehicle, (state, { vehicleId, sanityType, value }) => {
    // Undefined if the vehicle or its counters aren't held yet, which spreads to nothing. The
    // value is stored as given, not added to the old one.
    const counters = state.vehicleList.hashedVehicles[vehicleId]?.sanityCounter;
    return withVehicle(state, vehicleId, { sanityCounter: { ...counters, [sanityType]: value } });
  }),
  on(actions.SetVehiclePolyline, (state, { body }) =>
    body?.vid ? withVehicle(state, body.vid, { polyline: [] }) : undefined,
  ),
  within('vehicleList')(
    actions.setCurrentVehicleAddress,
    ({ hashedAddresses }, { vehicleId, currentVehicleAddress }) => ({
      hashedAddresses: { ...hashedAddresses, [vehicleId]: currentVehicleAddress },
    }),
  ),

  on(actions.setCurrentVehicle, ({ vehicleList }, { vehicleId, options }) => ({
    currentVehicle: vehicleId,
    vehicleList:
      vehicleId && options.addToList && !vehicleList.list.includes(vehicleId)
        ? { ...vehicleList, list: [...vehicleList.list, vehicleId] }
        : vehicleList,
  })),
];
