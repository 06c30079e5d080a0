import { countryNames } from './countries';
import { changeField, checkFields, openEditForm, openNewForm, setSameAsBilling } from './form';
import { getEditRequest } from './requestBody';
import type { KycField } from './rules';
import { statesByCountry } from './statesByCountry';

const address = {
  address: '1 Main Road',
  city: 'Pune',
  state: 'Maharashtra',
  zip: '411044',
  country: 'India',
};
const customer = {
  customer_sub_type: 'business',
  gst_no: '27AADCK5821M1ZP',
  first_name: 'Priya',
  last_name: 'Sawant',
  contact_name: 'Konkan',
  company_name: 'Konkan',
  email: 'priya@konkan.example',
  mobile: '9822012351',
  billing_address: address,
  shipping_address: address,
  contact_persons: [{ contact_person_id: 'person' }],
};

test.each<[KycField, string, string]>([
  ['verificationId', '27aadck5821m1zp', ''],
  ['verificationId', '27AADCK5821M1YP', 'Invalid GST Number'],
  ['verificationId', '', 'GST Number cannot be empty'],
  ['billTo', ' '.repeat(100), 'Invalid Bill To'],
  ['city', 'Navi Mumbai', ''],
  ['city', 'Pimpri-Chinchwad', 'Invalid City'],
  ['pinCode', '4110441', 'Invalid PIN Code'],
  ['contactNumber', '98220 12351', ''],
  ['contactNumber', '\u202a98220 12351\u202c', ''],
  ['contactNumber', '+14155552671', 'Invalid Mobile Number'],
  ['contactEmail', 'priya@konkan', 'Invalid Email'],
  ['contactEmail', 'priya@konkan.example ', ''],
])('%s "%s"', (field, text, message) => {
  expect(changeField(openEditForm(customer), field, text).errors[field]).toBe(message);
});

test('shipping opens with a valid billing address and stays open; its copy follows until it is unticked', () => {
  const entries = [
    ['billingAddress', '1 Main\nRoad'],
    ['city', 'Pune'],
    ['country', 'India'],
    ['state', 'Goa'],
    ['pinCode', '4'],
  ] as const;
  let form = entries.reduce((held, [field, text]) => changeField(held, field, text), openNewForm());
  expect(form.isShippingEnabled).toBe(false);

  form = setSameAsBilling(changeField(form, 'pinCode', '411044'), true);
  expect(form.values).toMatchObject({ shippingAddress: '1 MainRoad', shippingState: 'Goa' });
  form = changeField(form, 'country', 'Nepal');
  expect(form).toMatchObject({
    isShippingEnabled: true,
    values: { state: '', shippingCountry: 'Nepal', shippingState: '' },
  });
  expect(checkFields(form).errors).toMatchObject({ state: 'State cannot be empty', shippingState: '' });
  expect(checkFields(setSameAsBilling(form, false)).errors.shippingCity).toBe('City cannot be empty');
});

test.each([
  ['nothing', {}, {}, {}],
  [
    'the city of both addresses',
    {},
    { city: 'Nashik' },
    { billing_address: { city: 'Nashik' }, shipping_address: { city: 'Nashik' } },
  ],
  [
    'the type',
    {},
    { billType: 'individual', verificationId: 'ABCDE1234F' },
    { account_types: 'individual', pan_no: 'ABCDE1234F' },
  ],
  [
    'the number, copied with unseen marks',
    {},
    { contactNumber: '\u202a9822012359\u202c' },
    { primary_contact: { id: 'person', email: customer.email, mobile: '9822012359' } },
  ],
  ['nothing, where the two names differ', { contact_name: 'Priya' }, {}, { customer_billing_name: 'Konkan' }],
])('an edit of %s', (_, differences, changes, sent) => {
  const record = { ...customer, ...differences };
  const { values, isSameAsBilling } = openEditForm(record);
  expect(getEditRequest({ ...values, ...changes }, isSameAsBilling, record, '46')).toEqual({
    id: '46',
    account_types: 'business',
    primary_contact: { id: 'person', email: customer.email },
    ...sent,
  });
});

test('every country has states, without which its address could never pass', () => {
  expect(countryNames.filter((country) => !statesByCountry[country]?.length)).toEqual([]);
});
