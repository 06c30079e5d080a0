import { registerRootComponent } from 'expo';
import mqtt from 'mqtt';
import { useSyncExternalStore } from 'react';
import { Text } from 'react-native';
import { BareCards, type BareVehicle } from './BareCards';

/** The vehicles that the app has listed; `npm run bench` puts them into the page. */
declare const listedVehicles: BareVehicle[];

const MINUTE = 60_000;
const newest = new Map<string, BareVehicle['last_state']>();
const listeners = new Set<() => void>();
let isFrameAsked = false;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function showChanges() {
  isFrameAsked = false;
  for (const listener of listeners) listener();
}

mqtt.connect(`ws://${location.host}/mqtt/in/`).on('message', (_topic, payload) => {
  const { vehicle, tracker } = JSON.parse(payload.toString()).message;
  newest.set(vehicle.id, tracker);
  if (!isFrameAsked) requestAnimationFrame(showChanges);
  isFrameAsked = true;
});

/** Draws no more often than the app's card: for another minute, or another speed of a vehicle that moves. */
function Live({ vehicle, shows }: { vehicle: BareVehicle; shows: 'speed' | 'time' }) {
  const value = useSyncExternalStore(subscribe, () => {
    const { sp = 0, timestamp = 0 } = newest.get(vehicle.id) ?? vehicle.last_state ?? {};
    if (shows === 'time') return timestamp - (timestamp % MINUTE);
    return vehicle.status === 'MOVING' ? sp : 0;
  });
  return <Text>{shows === 'time' ? new Date(value).toISOString() : `${value} km/h`}</Text>;
}

/** The least that shows live positions, on as many cards as the app holds ready. */
registerRootComponent(() => <BareCards vehicles={listedVehicles} Live={Live} windowSize={5} />);
