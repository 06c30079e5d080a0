import { type Account, type AccountName, accountNamed, listAccounts } from './accounts';
import type { RegionId } from './regions';

interface PostalAddress {
  address: string;
  city: string;
  state: string;
  zipcode: string;
  country: string;
}

/** The billing details that somebody gave for an account. */
export interface KycDetails {
  account_types: 'individual' | 'business';
  customer_billing_name: string;
  gst_no?: string;
  pan_no?: string;
  primary_contact: { name: string; email: string; mobile: string };
  billing_address: PostalAddress;
  shipping_address?: PostalAddress;
}

/** An account as one sandbox holds it. Its place among the others is fixed; the rest may be changed. */
export interface AccountState extends Account {
  /** Its customers in the billing system, which makes the first one from the KYC details. */
  zoho_customers: string[];
  kyc_details?: KycDetails;
}

function business(name: string, gst_no: string, contact: KycDetails['primary_contact']): KycDetails {
  const address = {
    address: `${name} Yard, Transport Nagar`,
    city: 'Pune',
    state: 'Maharashtra',
    zipcode: '411044',
    country: 'India',
  };
  return {
    account_types: 'business',
    customer_billing_name: `${name} Pvt Ltd`,
    gst_no,
    primary_contact: contact,
    billing_address: address,
    shipping_address: { ...address },
  };
}

const BILLING: [account: AccountName, customer: string | undefined, details: KycDetails][] = [
  [
    'sahyadri',
    '460000000026001',
    business('Sahyadri Roadways', '27AABCS1429B1ZU', {
      name: 'Meera Joshi',
      email: 'meera@sahyadri.example',
      mobile: '9822012345',
    }),
  ],
  [
    'konkan',
    '460000000026002',
    business('Konkan Carriers', '27AADCK5821M1ZP', {
      name: 'Priya Sawant',
      email: 'priya@konkan.example',
      mobile: '9822012351',
    }),
  ],
  [
    'godavari',
    undefined,
    business('Godavari Transport', '27AAFCG7314H1ZK', {
      name: 'Suresh Jadhav',
      email: 'suresh@godavari.example',
      mobile: '9822012352',
    }),
  ],
  [
    'vidarbha',
    '460000000026003',
    business('Vidarbha Logistics', '27AACCV9046R1ZD', {
      name: 'Deepak Wankhede',
      email: 'deepak@vidarbha.example',
      mobile: '9822012354',
    }),
  ],
  [
    'urja',
    '460000000026004',
    business('Urja Power Rentals', '27AAECU2653L1Z8', {
      name: 'Gauri Apte',
      email: 'gauri@urja.example',
      mobile: '9822012355',
    }),
  ],
];

/** The accounts of a region, made anew for each sandbox. */
export const createAccounts = (region: RegionId): AccountState[] =>
  listAccounts()
    .filter((account) => account.region === region)
    .map((account) => {
      const [, customer, kyc_details] = BILLING.find(([name]) => accountNamed(name) === account) ?? [];
      return structuredClone({ ...account, zoho_customers: customer ? [customer] : [], kyc_details });
    });
