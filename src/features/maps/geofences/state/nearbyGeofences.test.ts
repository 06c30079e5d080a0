import {
  getNearbyGeofencesToVehiclesSuccess as answer,
  getNearbyGeofencesToVehicles as ask,
  nearbyGeofencesReducer,
} from './nearbyGeofences';

test("a list's late answer leaves the hub of a vehicle that was opened meanwhile", () => {
  const hub = [{ hub_id: 'h', hub_name: 'Pune hub', distance: 0 }];
  const held = [
    answer({ result: { before: hub } }),
    ask({ vehicleIds: ['listed'] }),
    ask({ vehicleIds: ['opened'], append: true }),
    answer({ result: { opened: hub } }),
    answer({ result: { listed: hub } }),
  ].reduce(nearbyGeofencesReducer, undefined);
  expect(held?.geofences).toEqual({ opened: hub, listed: hub });
});
