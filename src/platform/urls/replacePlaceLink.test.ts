import { replacePlaceLink } from './replacePlaceLink';

test.each([
  ['geo:0,0?q=18.52,-73.85(A%26B)', 'iphone', 'https://maps.apple.com/?ll=18.52,-73.85&q=A%26B'],
  ['geo:0,0?q=18.52,73.85', 'browser', 'https://www.openstreetmap.org/?mlat=18.52&mlon=73.85&zoom=16'],
  ['geo:0,0?q=1,2(Süd (A%2BB))', 'iphone', 'https://maps.apple.com/?ll=1,2&q=S%C3%BCd%20(A%2BB)'],
  ['tel:123', 'iphone', 'tel:123'],
] as const)('%s opens in the %s as %s', (url, system, opened) => {
  expect(replacePlaceLink(url, system)).toBe(opened);
});
