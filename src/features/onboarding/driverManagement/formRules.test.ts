import { getDriverBloodGroupValue } from './bloodGroups';
import { formOf } from './formOf';
import { CONTACT_RULES, findErrors, PERSONAL_RULES } from './formRules';

const { personalDetails, contactDetails } = formOf({
  id: 'd1',
  name: 'Al',
  age: 18,
  phone: ['9860000000', 9860011111],
  proofs: { dl_licence: { number: 'MH12 2011-004', expiry: 1_900_000_000_000 } },
  blood_group: null,
  emergency_contact_details: null,
});

const failingFields = (changes: object) => {
  const values = { ...personalDetails, ...contactDetails, ...changes };
  return Object.keys(findErrors(values, { ...PERSONAL_RULES, ...CONTACT_RULES }));
};

test('a record with numbers and nulls fills a form that passes, with its last phone number', () => {
  expect(failingFields({})).toEqual([]);
  expect([personalDetails.age, contactDetails.phoneNumber]).toEqual(['18', '9860011111']);
});

test.each([
  ['name', [' Anita Khan ', 'x'.repeat(30)], ['', 'A', '   ', 'R2D2', 'x'.repeat(31)]],
  ['age', ['', '99'], ['17', '100', '2x', '09']],
  ['drivingLicenseNumber', ['a'], ['', '- -', 'MH/12']],
  ['expiryDate', ['2030-01-01T00:00:00.000Z'], [null]],
  ['badgeNumber', ['', 'B-12'], ['#12']],
  ['phoneNumber', ['0123456789'], ['', '986001111', '98600111111', '+986001111', '98600 1111']],
  ['emergencyMobileNumber', ['', '9860011111'], ['986001111']],
  ['relationWithDriver', ['', 'Elder sister'], ['S', 'Son 2']],
])('%s takes %j and refuses %j', (field, good, bad) => {
  expect(good.flatMap((value) => failingFields({ [field]: value }))).toEqual([]);
  expect(bad.map((value) => failingFields({ [field]: value }))).toEqual(bad.map(() => [field]));
});

test.each([
  ['A+VE', 'A +ve'],
  ['b', 'B +ve'],
  ['ab-', 'AB -ve'],
  ['O+', 'O +ve'],
  ['x', ''],
  ['', ''],
])('the stored blood group "%s" reads "%s"', (stored, label) => {
  expect(getDriverBloodGroupValue(stored, true)).toBe(label);
});
