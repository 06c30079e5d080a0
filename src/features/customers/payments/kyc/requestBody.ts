import { dropUnseenMarks } from '@/core/format/contacts';
import { removeSpaces } from '@/core/format/text';
import type { CustomerAddress, KycAddress, KycRequest, ZohoCustomer } from '../types';
import { getContactName } from './customer';
import { removeMatchingProperties } from './removeMatchingProperties';
import { type AddressFields, BILLING, BILLING_TYPE, type KycFormValues, SHIPPING } from './rules';

const taxKeyOf = (billType?: string | null) => (billType === BILLING_TYPE.BUSINESS ? 'gst_no' : 'pan_no');

export function getRequestBody(values: KycFormValues, sameAsBilling = false): KycRequest {
  const addressIn = (fields: AddressFields): KycAddress => ({
    address: values[fields.address],
    city: values[fields.city],
    state: values[fields.state],
    zipcode: values[fields.zip],
    country: values[fields.country],
  });
  return {
    account_types: values.billType,
    [taxKeyOf(values.billType)]: removeSpaces(values.verificationId),
    primary_contact: {
      name: values.name.trim(),
      email: removeSpaces(values.contactEmail),
      mobile: dropUnseenMarks(values.contactNumber),
    },
    customer_billing_name: values.billTo.trim(),
    billing_address: addressIn(BILLING),
    shipping_address: addressIn(sameAsBilling ? BILLING : SHIPPING),
  };
}

function toKycAddress(place?: CustomerAddress | null): KycAddress {
  const { address, city, state, zip, country } = place ?? {};
  return { address, city, state, zipcode: zip, country };
}

/** The request that would have made the customer as it is. */
export function getOldRequestFromZoho(customer: ZohoCustomer) {
  const contactPersonsId = customer.contact_persons?.[0]?.contact_person_id ?? '';
  const taxKey = taxKeyOf(customer.customer_sub_type);
  const contact = {
    id: contactPersonsId,
    name: getContactName(customer),
    email: removeSpaces(customer.email ?? ''),
    mobile: customer.mobile,
  };
  const oldRequest: KycRequest = {
    account_types: customer.customer_sub_type,
    [taxKey]: removeSpaces(customer[taxKey] ?? ''),
    primary_contact: contactPersonsId ? contact : undefined,
    customer_billing_name: customer.contact_name?.trim(),
    billing_address: toKycAddress(customer.billing_address),
    shipping_address: toKycAddress(customer.shipping_address),
  };
  return { contactPersonsId, oldRequest };
}

/** What has changed, and what the back end wants with every edit: type, e-mail address and both ids. */
export function getEditRequest(
  values: KycFormValues,
  sameAsBilling: boolean,
  customer: ZohoCustomer,
  customerId?: string,
): KycRequest {
  const { contactPersonsId, oldRequest } = getOldRequestFromZoho(customer);
  const changes = removeMatchingProperties(oldRequest, getRequestBody(values, sameAsBilling));
  return {
    ...changes,
    id: customerId,
    account_types: values.billType,
    primary_contact: {
      ...changes.primary_contact,
      email: removeSpaces(values.contactEmail) || removeSpaces(customer.email ?? ''),
      id: contactPersonsId || undefined,
    },
  };
}
