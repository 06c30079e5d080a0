import type { ZohoCustomer } from '../types';

/** The billing customer that the KYC form was opened to edit; a record without members is none. */
export function getCustomerToEdit(params?: { zohoDetails?: ZohoCustomer | null }): ZohoCustomer | undefined {
  const customer = params?.zohoDetails;
  return customer && Object.keys(customer).length > 0 ? customer : undefined;
}

export const getContactName = ({ first_name, last_name }: ZohoCustomer) =>
  `${first_name ?? ''} ${last_name ?? ''}`.trim();
