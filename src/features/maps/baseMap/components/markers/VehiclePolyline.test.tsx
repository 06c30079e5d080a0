/*
 * Checks that a trail with a jump in it is drawn as separate lines, by spying on the coordinates
 * that each `Polyline` receives.
 */
import { render } from '@testing-library/react-native';
import { useVehicleValue } from '@/core/store/selectors';
import * as map from '@/platform/map';
import { VehiclePolyline } from './VehiclePolyline';

jest.mock('@/core/store/selectors');

test('a trail has no line over the way that a vehicle drove while nobody watched it', async () => {
  const line = jest.spyOn(map, 'Polyline');
  // Neighbours lie 0.01 degrees apart, except for the jump from 18.52 to 18.9 where the line must
  // break.
  const latitudes = [18.5, 18.51, 18.52, 18.9, 18.91];
  jest.mocked(useVehicleValue).mockReturnValue(latitudes.map((lat) => ({ lat, lng: 73.8 })));
  await render(<VehiclePolyline vehicleId="a" />);

  const drawn = line.mock.calls.map(([{ coordinates }]) => coordinates.map(({ latitude }) => latitude));
  expect(drawn).toEqual([
    [18.5, 18.51, 18.52],
    [18.9, 18.91],
  ]);
});
