/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { Providers } from '@/app/Providers';
import { setConfig } from '@/core/config/configStore';
import { runtimeEnvironment } from '@/core/env/runtimeEnvironment';
import { getVehicleByIdFromStore } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { getDebounceVehicleList } from '@/features/data/vehicle/state/actions/list';
import { VehicleCard } from '@/features/fleet/vehicleList/components/card/VehicleCard';
import { useLiveLocations } from '@/features/fleet/vehicleList/hooks/useLiveLocations';
import { MQTTClientDetails } from '@/features/services/realtime/connection';
import { subscribeToLiveLoc, unsubscribeFromLiveLoc } from '@/features/services/realtime/realtimeSocket';
import { loginAPI } from '@/features/user/auth/api/login';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { forkSandbox } from './forkSandbox';

/**
 * In milliseconds, the step by which the test moves the sandbox's clock forward.
 */
const FIVE_MINUTES = 300_000;

const sandbox = forkSandbox();

/** `SandboxControl` needs `fetch`, which is a stand-in here. */
const control = (path: 'faults' | 'clock' | 'feed', body: object) =>
  axios.post(`${sandbox().url}control/${path}`, body);

/**
 * Zero for a vehicle that the store lacks or that has no last state, so the result can be compared
 * as a number either way.
 */
const lastFixOf = (id: string) => getVehicleByIdFromStore(id)?.last_state?.timestamp ?? 0;
/**
 * Without a client the value is undefined, which is neither true nor false, so waiting for a lost
 * connection needs a client that has been made before.
 */
const untilConnected = (isConnected: boolean) =>
  waitFor(() => expect(MQTTClientDetails()?.connected).toBe(isConnected));

/**
 * Both addresses are set before the login and the list request that follow it. The vehicle module
 * has to be in the store before the dispatch, or nothing would answer the action. A vehicle
 * without a subscription counts as active.
 */
async function fetchMovingVehicles() {
  const { username = '', password = '' } = sandbox().sampleUsers[0] ?? {};
  setConfig({ baseUrl: sandbox().settings.BASE_URL });
  runtimeEnvironment.MQTT_URL = sandbox().settings.MQTT_URL ?? '';
  await loginAPI({ username, pwd: password });
  store.addModules([createVehicleModule()]);
  store.dispatch(getDebounceVehicleList({ psize: 60 }));
  await waitFor(() => expect(store.getState().vehicle?.vehicleList.loaded).toBe(true));
  return Object.values(store.getState().vehicle?.vehicleList.hashedVehicles ?? {})
    .filter(
      ({ status, demo_vehicle, subscription }) =>
        status === 'MOVING' && !demo_vehicle && (subscription?.status ?? 'active') === 'active',
    )
    .map(({ id }) => id);
}

function Cards({ ids }: { ids: string[] }) {
  useLiveLocations();
  return ids.map((id) => <VehicleCard key={id} vehicleId={id} getVehicleListpayload={{}} />);
}

test('a card follows its vehicle without a request, through an outage of the broker too', async () => {
  const [first = '', second = ''] = await fetchMovingVehicles();
  // Set after the list has been fetched, since that fetch needs a working answer. From here on the
  // list request fails, so newer positions can't come from it.
  await control('faults', { path: 'vehicle/getlist', status: 500 });

  // Half a step is enough, because the newest fix may be somewhat older than the clock. With a
  // last fix at 1_000_000, the next one has to lie above 1_150_000. The card must then show the
  // time of that same fix.
  async function driveOnAndSee(id: string) {
    const before = lastFixOf(id);
    await control('clock', { forward: FIVE_MINUTES });
    await waitFor(() => {
      expect(lastFixOf(id)).toBeGreaterThan(before + FIVE_MINUTES / 2);
      expect(screen.getByText(getStandardDateString(lastFixOf(id)))).toBeTruthy();
    });
  }

  // Before there is a connection, as when a link opens the vehicle.
  subscribeToLiveLoc(first);
  render(
    <Providers>
      <NavigationContainer>
        <Cards ids={[first, second]} />
      </NavigationContainer>
    </Providers>,
  );
  await driveOnAndSee(first);

  await control('feed', { cut: true });
  await untilConnected(false);
  // Both changes are made while the connection is down, so they have to take effect once it is
  // back.
  unsubscribeFromLiveLoc(first);
  subscribeToLiveLoc(second);
  // Read while nothing can arrive, so a later message for the first vehicle would show as a
  // difference.
  const lastOfFirst = lastFixOf(first);
  await control('clock', { forward: FIVE_MINUTES });
  await control('feed', { cut: false });
  await untilConnected(true);

  await driveOnAndSee(second);
  // The clock has moved on twice by now, so an unchanged fix shows that the first vehicle is no
  // longer followed after the reconnection.
  expect(lastFixOf(first)).toBe(lastOfFirst);
  expect((await axios.get(`${sandbox().url}control/refusals`)).data).toEqual([]);
}, 60_000);
