import type { RegionId } from './regions';

export interface Account {
  id: string;
  region: RegionId;
  display_name: string;
  type: AccountType;
  marsolv_level?: 'key_account' | 'retail_potential';
  /** The account that this one belongs to. */
  parent?: string;
  config: { ui: AccountUi };
}

export type AccountType = 'marsolv' | 'customer_parent' | 'customer_child' | 'direct' | 'oem' | 'oem_dealer';

interface AccountUi {
  account_type?: 'ev' | 'ce' | 'cng' | 'lng';
  imperial_units?: boolean;
  imperial_mileage?: boolean;
  ng_unit?: 'gge' | 'dge';
  video_telematics?: { is_enabled: boolean };
}

/** The ids of the partner makers are known to the app's builds. */
const MAKER = { rudvalen: '617025595422801920', zelt: '1339218897210966016', voz: '809089127155761152' };

const OPERATOR = { in: '600000000000000001', us: '600000000000000002', eu: '600000000000000003' };
const GROUP = { in: '600000000000000100', us: '600000000000000200', eu: '600000000000000300' };

/** The fleet owner of each region, whose vehicles most people look at. */
export const FLEET_OWNER: Record<RegionId, string> = {
  in: '600000000000000110',
  us: '600000000000000210',
  eu: '600000000000000310',
};

const METRIC: AccountUi = { video_telematics: { is_enabled: true } };
const IMPERIAL: AccountUi = { ...METRIC, imperial_units: true, ng_unit: 'dge' };

type Row = [
  id: string,
  region: RegionId,
  name: string,
  type: AccountType,
  parent: string | undefined,
  ui: AccountUi,
  level?: Account['marsolv_level'],
];

const ROWS: Row[] = [
  [OPERATOR.in, 'in', 'Marsolv India', 'marsolv', undefined, METRIC],
  [FLEET_OWNER.in, 'in', 'Sahyadri Roadways', 'direct', OPERATOR.in, METRIC, 'key_account'],
  [GROUP.in, 'in', 'Deccan Freight Group', 'customer_parent', OPERATOR.in, METRIC, 'key_account'],
  ['600000000000000101', 'in', 'Deccan Freight North', 'customer_child', GROUP.in, METRIC],
  [
    '600000000000000102',
    'in',
    'Deccan City Buses',
    'customer_child',
    GROUP.in,
    { ...METRIC, account_type: 'ev' },
  ],
  [
    '600000000000000103',
    'in',
    'Deccan Earthworks',
    'customer_child',
    GROUP.in,
    { ...METRIC, account_type: 'ce' },
  ],
  [MAKER.rudvalen, 'in', 'Rudvalen Trucks', 'oem', undefined, METRIC],
  ['600000000000000121', 'in', 'Rudvalen Motors Pune', 'oem_dealer', MAKER.rudvalen, METRIC],
  ['600000000000000122', 'in', 'Rudvalen Motors Nashik', 'oem_dealer', MAKER.rudvalen, METRIC],
  [MAKER.zelt, 'in', 'Zelt Motors', 'oem', undefined, { ...METRIC, account_type: 'ev' }],
  [
    '600000000000000131',
    'in',
    'Zelt Motors Bengaluru',
    'oem_dealer',
    MAKER.zelt,
    { ...METRIC, account_type: 'ev' },
  ],
  [MAKER.voz, 'in', 'Voz Machines', 'oem', undefined, { ...METRIC, account_type: 'ce' }],

  [OPERATOR.us, 'us', 'Marsolv USA', 'marsolv', undefined, IMPERIAL],
  [FLEET_OWNER.us, 'us', 'Prairie Line Haulage', 'direct', OPERATOR.us, IMPERIAL, 'key_account'],
  [GROUP.us, 'us', 'Blue Mesa Group', 'customer_parent', OPERATOR.us, IMPERIAL],
  [
    '600000000000000201',
    'us',
    'Blue Mesa Gas Carriers',
    'customer_child',
    GROUP.us,
    { ...IMPERIAL, account_type: 'cng' },
  ],
  ['600000000000000220', 'us', 'Corvane Trucks', 'oem', undefined, IMPERIAL],
  ['600000000000000221', 'us', 'Corvane Dallas', 'oem_dealer', '600000000000000220', IMPERIAL],

  [OPERATOR.eu, 'eu', 'Marsolv Europe', 'marsolv', undefined, METRIC],
  [FLEET_OWNER.eu, 'eu', 'Nordhang Spedition', 'direct', OPERATOR.eu, { ...METRIC, imperial_mileage: true }],
  [GROUP.eu, 'eu', 'Lindau Transport Group', 'customer_parent', OPERATOR.eu, METRIC],
  ['600000000000000301', 'eu', 'Lindau Regional', 'customer_child', GROUP.eu, METRIC],
  ['600000000000000320', 'eu', 'Taubert Nutzfahrzeuge', 'oem', undefined, METRIC],
  ['600000000000000321', 'eu', 'Taubert Augsburg', 'oem_dealer', '600000000000000320', METRIC],
];

export const ACCOUNTS: readonly Account[] = ROWS.map(([id, region, name, type, parent, ui, level]) => ({
  id,
  region,
  display_name: name,
  type,
  marsolv_level: level,
  parent,
  config: { ui },
}));

const byId = new Map(ACCOUNTS.map((account) => [account.id, account]));

export const findAccount = (id: string): Account | undefined => byId.get(id);

/** The accounts above this one, nearest first. */
export function ancestorsOf({ parent }: Account): Account[] {
  const above = parent === undefined ? undefined : byId.get(parent);
  return above ? [above, ...ancestorsOf(above)] : [];
}

/** An account is open to its own people and to those of every account above it. */
export const canReach = (from: string, account: Account): boolean =>
  account.id === from || ancestorsOf(account).some(({ id }) => id === from);
