/** @jest-environment node */
import { Clock } from '../world/clock';
import { createVehicles } from '../world/fleet/vehicles';
import { ObjectStore } from '../world/objectStore';
import { RegionWorld } from '../world/regionWorld';
import { Secrets } from '../world/secrets';
import { Cameras, HOTSPOT_PASSWORD } from './Cameras';

const SERIAL = 'CAM0000001';
const SERVICE = '00000077-0000-1000-8000-00805f9b34fb';
const CHARACTERISTIC = '00000079-0000-1000-8000-00805f9b34fb';

test('a camera refuses what comes out of order or malformed', () => {
  const clock = new Clock();
  const objects = new ObjectStore(clock, new Secrets('seed'));
  const cameras = new Cameras(
    [new RegionWorld('in', clock, createVehicles(1, 1).slice(0, 1), 1, objects)],
    clock,
  );
  const write = (text = 'start_deployment') =>
    cameras.write(SERIAL, SERVICE, CHARACTERISTIC, [...Buffer.from(text)]);

  // Before a scan no camera has a step, so there is nothing to connect to.
  expect(() => cameras.connect(SERIAL)).toThrow('not a camera');
  cameras.scan(SERVICE);
  // A scan lists lookalikes but gives a step only to the real serial numbers.
  expect(() => cameras.connect(`lookalike-${SERIAL}`)).toThrow('not a camera');
  cameras.connect(SERIAL);
  expect(() => cameras.connect(SERIAL)).toThrow('is connected');
  expect(write).toThrow('not discovered');
  cameras.discover(SERIAL);
  // The bytes must match exactly, so even one trailing NUL is refused. No deployment has started
  // by then, which is why the right password still joins nothing on the next line.
  expect(() => write('start_deployment\0')).toThrow('not the start command');
  expect(cameras.join(SERIAL, HOTSPOT_PASSWORD)).toBe(false);
  write();
  expect(() => cameras.join(SERIAL, '')).toThrow('wrong password');
  expect(cameras.join(SERIAL, HOTSPOT_PASSWORD)).toBe(true);

  // None of these may count as a command: 050 has a leading zero, 1001 is above the limit of 1000,
  // and the stop command is spelled with underscores.
  const commands = ['set-camera-height-050-1-1', 'set-camera-height-1-1001-1', 'stop-deployment-mode'];
  expect(commands.filter((command) => cameras.joined?.obey(command))).toEqual([]);
  // With only the road streaming, the driver's side falls back to standby and face messages cease.
  cameras.joined?.obey('change-stream-road');
  expect([cameras.joined?.faceMessage(), cameras.joined?.sceneOf('driver')]).toEqual([undefined, 'standby']);
  // Stopping ends the deployment, so the phone loses its camera and can't join again without a new
  // start command.
  cameras.joined?.obey('stop_deployment_mode');
  expect([cameras.joined, cameras.join(SERIAL, HOTSPOT_PASSWORD)]).toEqual([undefined, false]);
});
