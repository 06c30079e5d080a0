/*
 * Pins which texts count as a pair: spaces and tabs are tolerated and size isn't checked, but a
 * plus sign, a bare point, another separator or a third number gives undefined.
 */
import { readCoordinatePair } from './coordinatePair';

test.each([
  ['12.9716,77.5946', 12.9716, 77.5946],
  [' 12.97 , 77.59 ', 12.97, 77.59],
  ['-33.86,\t151.2', -33.86, 151.2],
  ['95,200', 95, 200],
])('"%s" is a pair', (text, latitude, longitude) => {
  expect(readCoordinatePair(text)).toEqual({ latitude, longitude });
});

test.each(['+12,77', '12.,77', '.5,77', '12;77', '1,2,3', ''])('"%s" is none', (text) => {
  expect(readCoordinatePair(text)).toBeUndefined();
});
