import { getAtPath } from '@/core/store/path';
import { store } from '@/core/store/store';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { normalizeVehicleListResponse } from '@/features/data/vehicle/normalizeVehicleListResponse';
import { getVehicleListSuccess, resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { vehicleLiveLocationReceived } from '@/features/data/vehicle/state/actions/records';

/** About what a screen of cards selects. */
const CARDS = 10;
const FIELDS = ['last_state.sp', 'last_state.timestamp', 'status_object', 'timeSince', 'tag', 'fuel_info'];

const idOf = (index: number) => `vehicle${index}`;

store.addModules([createVehicleModule()]);

let changes = 0;
for (let card = 0; card < CARDS; card++) {
  for (const field of FIELDS) {
    let shown: unknown;
    store.subscribe(() => {
      const value = getAtPath(store.getState().vehicle?.vehicleList.hashedVehicles[idOf(card)], field);
      if (value !== shown) changes += 1;
      shown = value;
    });
  }
}

/** Milliseconds that so many positions take, sent by the vehicles of a fleet in turn. */
export function timeMerges(fleetSize: number, count: number): number {
  const v = Array.from({ length: fleetSize }, (_, index) => ({
    id: idOf(index),
    status: 'MOVING',
    status_object: { state: 'MOVING', last_update: Date.now() },
  }));
  store.dispatch(resetVehicleList());
  store.dispatch(getVehicleListSuccess(normalizeVehicleListResponse({ v })));
  changes = 0;

  const start = performance.now();
  for (let step = 0; step < count; step++) {
    const tracker = { geocode: { lat: 18.5, lng: 73.8 + step / 1e5 }, sp: step % 80, timestamp: step + 1 };
    store.dispatch(vehicleLiveLocationReceived({ vehicle: { id: idOf(step % fleetSize) }, tracker }));
  }
  const milliseconds = performance.now() - start;
  if (changes === 0) throw new Error('The positions have not reached the listeners.');
  return milliseconds;
}

Object.assign(globalThis, { timeMerges });
