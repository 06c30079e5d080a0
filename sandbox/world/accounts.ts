import type { RegionId } from './regions';

export type AccountType = 'marsolv' | 'customer_parent' | 'customer_child' | 'direct' | 'oem' | 'oem_dealer';

interface AccountUi {
  account_type?: 'ev' | 'ce' | 'cng' | 'lng';
  imperial_units?: boolean;
  imperial_mileage?: boolean;
  ng_unit?: 'gge' | 'dge';
  video_telematics?: { is_enabled: boolean };
}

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

/** The names by which this program knows the accounts. */
const IDS = {
  marsolvIndia: '600000000000000001',
  sahyadri: '600000000000000110',
  deccan: '600000000000000100',
  deccanNorth: '600000000000000101',
  deccanBuses: '600000000000000102',
  deccanEarthworks: '600000000000000103',
  // The app's builds know the ids of these three makers.
  rudvalen: '617025595422801920',
  zelt: '1339218897210966016',
  voz: '809089127155761152',
  rudvalenPune: '600000000000000121',
  rudvalenNashik: '600000000000000122',
  zeltBengaluru: '600000000000000131',

  marsolvUsa: '600000000000000002',
  prairieLine: '600000000000000210',
  blueMesa: '600000000000000200',
  blueMesaGas: '600000000000000201',
  corvane: '600000000000000220',
  corvaneDallas: '600000000000000221',

  marsolvEurope: '600000000000000003',
  nordhang: '600000000000000310',
  lindau: '600000000000000300',
  lindauRegional: '600000000000000301',
  taubert: '600000000000000320',
  taubertAugsburg: '600000000000000321',
};
export type AccountName = keyof typeof IDS;

const METRIC: AccountUi = { video_telematics: { is_enabled: true } };
const ELECTRIC: AccountUi = { ...METRIC, account_type: 'ev' };
const EARTHWORKS: AccountUi = { ...METRIC, account_type: 'ce' };
const IMPERIAL: AccountUi = { ...METRIC, imperial_units: true, ng_unit: 'dge' };

type Row = [
  region: RegionId,
  name: string,
  type: AccountType,
  parent: AccountName | undefined,
  ui: AccountUi,
  level?: Account['marsolv_level'],
];

const ROWS: Record<AccountName, Row> = {
  marsolvIndia: ['in', 'Marsolv India', 'marsolv', undefined, METRIC],
  sahyadri: ['in', 'Sahyadri Roadways', 'direct', 'marsolvIndia', METRIC, 'key_account'],
  deccan: ['in', 'Deccan Freight Group', 'customer_parent', 'marsolvIndia', METRIC, 'key_account'],
  deccanNorth: ['in', 'Deccan Freight North', 'customer_child', 'deccan', METRIC],
  deccanBuses: ['in', 'Deccan City Buses', 'customer_child', 'deccan', ELECTRIC],
  deccanEarthworks: ['in', 'Deccan Earthworks', 'customer_child', 'deccan', EARTHWORKS],
  rudvalen: ['in', 'Rudvalen Trucks', 'oem', undefined, METRIC],
  rudvalenPune: ['in', 'Rudvalen Motors Pune', 'oem_dealer', 'rudvalen', METRIC],
  rudvalenNashik: ['in', 'Rudvalen Motors Nashik', 'oem_dealer', 'rudvalen', METRIC],
  zelt: ['in', 'Zelt Motors', 'oem', undefined, ELECTRIC],
  zeltBengaluru: ['in', 'Zelt Motors Bengaluru', 'oem_dealer', 'zelt', ELECTRIC],
  voz: ['in', 'Voz Machines', 'oem', undefined, EARTHWORKS],

  marsolvUsa: ['us', 'Marsolv USA', 'marsolv', undefined, IMPERIAL],
  prairieLine: ['us', 'Prairie Line Haulage', 'direct', 'marsolvUsa', IMPERIAL, 'key_account'],
  blueMesa: ['us', 'Blue Mesa Group', 'customer_parent', 'marsolvUsa', IMPERIAL],
  blueMesaGas: [
    'us',
    'Blue Mesa Gas Carriers',
    'customer_child',
    'blueMesa',
    { ...IMPERIAL, account_type: 'cng' },
  ],
  corvane: ['us', 'Corvane Trucks', 'oem', undefined, IMPERIAL],
  corvaneDallas: ['us', 'Corvane Dallas', 'oem_dealer', 'corvane', IMPERIAL],

  marsolvEurope: ['eu', 'Marsolv Europe', 'marsolv', undefined, METRIC],
  nordhang: ['eu', 'Nordhang Spedition', 'direct', 'marsolvEurope', { ...METRIC, imperial_mileage: true }],
  lindau: ['eu', 'Lindau Transport Group', 'customer_parent', 'marsolvEurope', METRIC],
  lindauRegional: ['eu', 'Lindau Regional', 'customer_child', 'lindau', METRIC],
  taubert: ['eu', 'Taubert Nutzfahrzeuge', 'oem', undefined, METRIC],
  taubertAugsburg: ['eu', 'Taubert Augsburg', 'oem_dealer', 'taubert', METRIC],
};

function build(name: AccountName): Account {
  const [region, display_name, type, parent, ui, marsolv_level] = ROWS[name];
  return {
    id: IDS[name],
    region,
    display_name,
    type,
    marsolv_level,
    parent: parent && IDS[parent],
    config: { ui },
  };
}

const byId = new Map((Object.keys(IDS) as AccountName[]).map((name) => [IDS[name], build(name)]));

export const findAccount = (id: string): Account | undefined => byId.get(id);

export function accountNamed(name: AccountName): Account {
  const account = byId.get(IDS[name]);
  if (!account) throw new Error(`No account ${name}`);
  return account;
}

/** An account is open to itself and to every account above it. */
export function accountsWithAccess({ id, parent }: Account): string[] {
  const above = parent === undefined ? undefined : byId.get(parent);
  return above ? [id, ...accountsWithAccess(above)] : [id];
}

/** Who sells the vehicles of a maker: its dealers, or the maker itself while it has none. */
export function sellersOf(maker: AccountName): Account[] {
  const dealers = [...byId.values()].filter(({ parent }) => parent === IDS[maker]);
  return dealers.length > 0 ? dealers : [accountNamed(maker)];
}

export const listAccounts = (): Account[] => [...byId.values()];
