/*
 * Checks which picture file a vehicle's type, state and account kind lead to, including the
 * fallbacks.
 */
import { getVehicleMarkerImageUrl } from './markerPictures';

// Types match by a part of their text, so "minibus" gets the bus. Only the exact type
// "fire_engine" gets an SVG; "fire_engine_2" gets a PNG.
test.each([
  ['Tipper_Truck', 'ON', false, 'tipper_truck-moving.png'],
  ['backhoe_loader_x', 'IDLING', true, 'Loader-idling.png'],
  ['minibus', 'CHARGING', false, 'Bus-charging.png'],
  ['caravan', 'OFF', false, 'Van-stopped.png'],
  ['fire_engine', 'PARKED', false, 'fire_engine-stopped.svg'],
  ['fire_engine_2', 'NO_FIX', false, 'fire_engine-offline.png'],
  ['hesk t3', null, false, 'hesk_dune-stopped.png'],
  [undefined, 'OUT_OF_NETWORK', false, 'Truck-offline.png'],
  [7, undefined, true, 'Excavator-stopped.png'],
])('a %s that is %s (construction account: %s) is drawn as %s', (type, state, isCeAccount, file) => {
  expect(getVehicleMarkerImageUrl(type, state, isCeAccount).split('/vehicle-markers-minified/')[1]).toBe(
    file,
  );
});
