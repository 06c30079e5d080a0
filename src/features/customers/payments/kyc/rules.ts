import { isEmail, isValidPhoneNumber } from '@/core/format/contacts';
import { removeSpaces } from '@/core/format/text';

export const BILLING_TYPE = { INDIVIDUAL: 'individual', BUSINESS: 'business' } as const;
export const BILLINGS_TYPES_LIST = [BILLING_TYPE.INDIVIDUAL, BILLING_TYPE.BUSINESS];

/** In the form's order. */
export const KYC_FIELDS = [
  'billType',
  'billTo',
  'verificationId',
  'billingAddress',
  'city',
  'pinCode',
  'country',
  'state',
  'shippingAddress',
  'shippingCity',
  'shippingPinCode',
  'shippingCountry',
  'shippingState',
  'name',
  'contactNumber',
  'contactEmail',
] as const;

export type KycField = (typeof KYC_FIELDS)[number];
export type KycFormValues = Record<KycField, string>;

export const ADDRESS_PARTS = ['address', 'city', 'zip', 'country', 'state'] as const;
export type AddressFields = Record<(typeof ADDRESS_PARTS)[number], KycField>;

export const BILLING: AddressFields = {
  address: 'billingAddress',
  city: 'city',
  zip: 'pinCode',
  country: 'country',
  state: 'state',
};
export const SHIPPING: AddressFields = {
  address: 'shippingAddress',
  city: 'shippingCity',
  zip: 'shippingPinCode',
  country: 'shippingCountry',
  state: 'shippingState',
};

export const isShippingField = (field: KycField) => Object.values(SHIPPING).includes(field);

export const NON_EMPTY_STRING_REGEX = /\S/;
export const ONLY_NUMBERS_REGEX = /^\d+$/;
const ONLY_LETTERS_REGEX = /^[a-zA-Z ]+$/;
export const panRegExp = /^[A-Z]{5}\d{4}[A-Z]$/;
export const gstinRegex = /^\d{2}[A-Za-z]{5}\d{4}[A-Za-z1-9]{2}Z[A-Za-z\d]$/;

export const checkStringLength = (digits = 0) => new RegExp(`^\\d{${digits}}$`);

export function getValidationObject(
  label: string,
  kind: 'string' | 'number' = 'string',
  length = 0,
  lettersOnly = false,
) {
  const patterns = {
    string: lettersOnly ? ONLY_LETTERS_REGEX : NON_EMPTY_STRING_REGEX,
    number: length ? checkStringLength(length) : ONLY_NUMBERS_REGEX,
  };
  return { value: patterns[kind], message: `Invalid ${label}` };
}

export const isValidPAN = (text: unknown) => typeof text === 'string' && panRegExp.test(text);
export const isValidGSTIN = (text: unknown) => typeof text === 'string' && gstinRegex.test(text);
export const getPanValidationMessage = (text = '') => (isValidPAN(text) ? '' : 'Invalid PAN');
export const getGstValidationMessage = (text = '') => (isValidGSTIN(text) ? '' : 'Invalid GST Number');

interface Rule {
  label: string;
  /** What is wrong with a text that isn't empty; "" when nothing is. */
  check: (text: string) => string;
}

function matching(...shape: Parameters<typeof getValidationObject>): Rule {
  const { value, message } = getValidationObject(...shape);
  return { label: shape[0], check: (text) => (value.test(text) ? '' : message) };
}

const passing = (label: string, isValid: (text: string) => boolean): Rule => ({
  label,
  check: (text) => (isValid(text) ? '' : `Invalid ${label}`),
});

const CITY = matching('City', 'string', 0, true);
const PIN_CODE = matching('PIN Code', 'number', 6);

const RULES: Record<Exclude<KycField, 'verificationId'>, Rule> = {
  billType: matching('Account Type'),
  billTo: matching('Bill To'),
  billingAddress: matching('Billing Address'),
  city: CITY,
  pinCode: PIN_CODE,
  country: matching('Country'),
  state: matching('State'),
  shippingAddress: matching('Shipping Address'),
  shippingCity: CITY,
  shippingPinCode: PIN_CODE,
  shippingCountry: matching('Country'),
  shippingState: matching('State'),
  name: matching('Name'),
  // An Indian number, whatever country the addresses name.
  contactNumber: passing('Mobile Number', (text) => isValidPhoneNumber(removeSpaces(text), 'IN')),
  contactEmail: passing('Email', (text) => isEmail(removeSpaces(text))),
};

export const getTaxRule = (billType: string): Rule =>
  billType === BILLING_TYPE.BUSINESS
    ? { label: 'GST Number', check: getGstValidationMessage }
    : { label: 'PAN', check: getPanValidationMessage };

/** The message of the first rule that a field fails; "" when it passes. */
export function getFieldError(field: KycField, values: KycFormValues, isSameAsBilling: boolean): string {
  if (isSameAsBilling && isShippingField(field)) return '';
  const { label, check } = field === 'verificationId' ? getTaxRule(values.billType) : RULES[field];
  return values[field] ? check(values[field]) : `${label} cannot be empty`;
}
