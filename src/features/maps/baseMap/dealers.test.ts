/*
 * Pins down how dealer and account records turn into a circle, a phone number and card texts,
 * above all where a field is empty or missing.
 */
import { getDealerDetails, getNumberWithInitial, getServiceArea } from './dealers';

/**
 * The radius of 0 and the empty name are there on purpose, to reach the fallbacks.
 */
const own = { location: { lat: 18.5, lng: 73.8 }, service_area_radius: 0, contactDetails: { name: '' } };

test('a service area without a radius has the usual one', () => {
  expect(getServiceArea(undefined, own)).toEqual({
    center: { latitude: 18.5, longitude: 73.8 },
    radius: 50_000,
  });
});

test("a chosen dealer's circle lies around its coordinates, latitude first, or nowhere", () => {
  expect(getServiceArea({ location: { coordinates: [19, 72] }, service_area_radius: 80_000 }, own)).toEqual({
    center: { latitude: 19, longitude: 72 },
    radius: 80_000,
  });
  // A chosen dealer without coordinates gets no circle, even though the own account has a
  // location.
  expect(getServiceArea({}, own)).toBeUndefined();
});

test.each([
  ['9822012345,9822054321', '+91 9822012345'],
  ['+91 98220 12345', '+91 98220 12345'],
  [',9822054321', ''],
  [undefined, ''],
])('the phone %s is shown as "%s"', (phone, shown) => {
  expect(getNumberWithInitial(phone)).toBe(shown);
});

test("only a dealer's empty contact reads NA", () => {
  expect(getDealerDetails(own, undefined)).toMatchObject({ displayName: 'NA', name: 'NA', address: 'NA' });
  // The own account's empty name stays empty, while its missing address still reads NA.
  expect(getDealerDetails(undefined, own)).toMatchObject({ displayName: '', name: '', address: 'NA' });
});
