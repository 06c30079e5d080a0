import { isOrtexBuild } from '@/core/env/variants';
import type { UserRecord } from '@/core/records/user';
import type { CustomerAddress, ZohoCustomer } from '../types';
import { getContactName } from './customer';
import {
  ADDRESS_PARTS,
  type AddressFields,
  BILLING,
  BILLING_TYPE,
  getFieldError,
  KYC_FIELDS,
  type KycField,
  type KycFormValues,
  SHIPPING,
} from './rules';

type SomeTexts = Partial<KycFormValues>;

interface KycForm {
  values: KycFormValues;
  /** Of the fields that the person has touched. What the form fills in itself isn't checked until then. */
  errors: SomeTexts;
  isSameAsBilling: boolean;
  /** From the moment when the billing address is first complete. */
  isShippingEnabled: boolean;
}

const EMPTY: KycFormValues = {
  billType: '',
  billTo: '',
  verificationId: '',
  billingAddress: '',
  city: '',
  pinCode: '',
  country: '',
  state: '',
  shippingAddress: '',
  shippingCity: '',
  shippingPinCode: '',
  shippingCountry: '',
  shippingState: '',
  name: '',
  contactNumber: '',
  contactEmail: '',
};

const addressValues = (fields: AddressFields, address?: CustomerAddress | null): SomeTexts =>
  Object.fromEntries(ADDRESS_PARTS.map((part) => [fields[part], address?.[part] ?? '']));

function update(form: KycForm, changedValues: SomeTexts, changedErrors: SomeTexts = {}): KycForm {
  const values = { ...form.values, ...changedValues };
  const errors = { ...form.errors, ...changedErrors };
  const isBillingComplete = Object.values(BILLING).every((field) => values[field] && !errors[field]);
  return { ...form, values, errors, isShippingEnabled: form.isShippingEnabled || isBillingComplete };
}

const open = (values: SomeTexts, isSameAsBilling = false) =>
  update({ values: EMPTY, errors: {}, isSameAsBilling, isShippingEnabled: false }, values);

const getFullUserNameFromObj = (user?: UserRecord | null) =>
  `${user?.firstName || user?.firstname || ''} ${user?.lastName || user?.lastname || ''}`.trim();

export function openNewForm(user?: UserRecord | null): KycForm {
  const country = isOrtexBuild ? 'India' : '';
  return open({
    billType: BILLING_TYPE.INDIVIDUAL,
    name: getFullUserNameFromObj(user),
    contactEmail: user?.email ?? '',
    contactNumber: String(user?.phone_obj?.phone ?? ''),
    country,
    shippingCountry: country,
  });
}

function taxValues({ customer_sub_type: billType, pan_no, gst_no }: ZohoCustomer): SomeTexts {
  if (billType === BILLING_TYPE.INDIVIDUAL && pan_no) return { billType, verificationId: pan_no };
  return billType === BILLING_TYPE.BUSINESS && gst_no ? { billType, verificationId: gst_no } : {};
}

export function openEditForm(customer: ZohoCustomer): KycForm {
  const { billing_address: billing, shipping_address: shipping } = customer;
  const isSameAsBilling = (billing?.address ?? '') === (shipping?.address ?? '');
  const values = {
    ...taxValues(customer),
    billTo: customer.company_name ?? '',
    name: getContactName(customer),
    contactEmail: customer.email ?? '',
    contactNumber: customer.mobile ?? '',
    ...addressValues(BILLING, billing),
    ...addressValues(SHIPPING, isSameAsBilling ? billing : shipping),
  };
  return open(values, isSameAsBilling);
}

const billingAsShipping = (values: KycFormValues): SomeTexts =>
  Object.fromEntries(ADDRESS_PARTS.map((part) => [SHIPPING[part], values[BILLING[part]]]));

function tidy(field: KycField, text: string): string {
  if (field === 'verificationId') return text.toUpperCase();
  return field === BILLING.address || field === SHIPPING.address ? text.replace(/[\r\n]/g, '') : text;
}

export function changeField(form: KycForm, field: KycField, text: string): KycForm {
  const values = { ...form.values, [field]: tidy(field, text) };
  for (const { country, state } of [BILLING, SHIPPING]) {
    if (field === country) values[state] = '';
  }
  if (form.isSameAsBilling) Object.assign(values, billingAsShipping(values));
  return update(form, values, { [field]: getFieldError(field, values, form.isSameAsBilling) });
}

export const checkFields = (form: KycForm, fields: readonly KycField[] = KYC_FIELDS) =>
  update(
    form,
    {},
    Object.fromEntries(
      fields.map((field) => [field, getFieldError(field, form.values, form.isSameAsBilling)]),
    ),
  );

export const setBillType = (form: KycForm, billType: string) =>
  update(form, { billType }, { billType: '', verificationId: '' });

export const clearTaxField = (form: KycForm) => update(form, { verificationId: '' }, { verificationId: '' });

export const setSameAsBilling = (form: KycForm, isSameAsBilling: boolean) =>
  isSameAsBilling
    ? update({ ...form, isSameAsBilling }, billingAsShipping(form.values), { shippingPinCode: '' })
    : update({ ...form, isSameAsBilling }, addressValues(SHIPPING));
