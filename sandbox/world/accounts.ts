/*
 * Builds the fixed register of accounts that sandboxes start from, once, as the module loads.
 * Compact rows keyed by short names become full records in build, generated customers are added,
 * and all of them go into the byId map that the lookups read. Accounts form trees through parent,
 * which accountsWithAccess climbs to tell who an account is open to. The records are shared by
 * whoever asks for them, so a caller that wants to change one has to copy it first, as
 * createAccounts does.
 */
import { addressOf, positionOf } from './fleet/roads';
import type { RegionId } from './regions';

/**
 * The type decides two things here: the types in OWNERS leave accessAllVehicles false, and only
 * oem_dealer counts as a dealer in sellersOf.
 */
type AccountType =
  | 'marsolv'
  | 'customer_parent'
  | 'customer_child'
  | 'direct'
  | 'indirect'
  | 'oem'
  | 'oem_dealer'
  | 'authorised_service_center'
  | 'rudvalen_customer_care_center';

export interface AccountUi {
  account_type?: 'ev' | 'ce' | 'cng' | 'lng';
  imperial_units?: boolean;
  imperial_mileage?: boolean;
  /** Efficiency is told as distance by charge. */
  distance_soc?: boolean;
  ng_unit?: 'gge' | 'dge';
  video_telematics?: { is_enabled: boolean };
  /** Its lists hold the vehicles of the accounts below it, and those that it sold. */
  accessAllVehicles?: boolean;
  map?: { trip_details?: boolean; data_sanitization_enabled?: boolean };
  /** Shows the driving mode that is engaged. */
  showLiveDrv?: boolean;
  probableVariation?: { isEnabled: boolean };
  fleet_health?: { dieselParticulateFilter: boolean };
  /** Its service reminders include those of the accounts below it. */
  servicereminders?: { access_all_reminders: { is_enabled: boolean } };
}

/** Where a member of a maker's network is, and how far its service reaches. */
export interface Workshop {
  /**
   * Both forms hold the same point, and latitude comes first in coordinates as well.
   */
  location: { type: 'Point'; lat: number; lng: number; coordinates: [lat: number, lng: number] };
  /** Metres. */
  service_area_radius: number;
  contactDetails: { name: string; phone: string };
  address: string;
  zone: string;
  area_office: string;
}

/**
 * The workshop fields come together or not at all, since build spreads a whole Workshop or
 * nothing. Their presence carries meaning: vehiclesOpenTo lets people of an account with a
 * location and a parent act through that parent, so giving a customer a location would change
 * which vehicles its people see.
 */
export interface Account extends Partial<Workshop> {
  /**
   * Has to stay a string: with 18 or 19 digits it exceeds the integers that a JavaScript number
   * holds exactly.
   */
  id: string;
  region: RegionId;
  /** Blank where nobody has chosen one; `name` never is. */
  display_name: string;
  name: string;
  type: AccountType;
  /** From a trial over a paid pilot to a running contract, and its end. */
  stage: 'POC' | 'PAID_PILOT' | 'LIVE' | 'CLOSED';
  marsolv_level?: 'key_account' | 'retail_potential' | 'rc';
  /** Its subscriptions cover generator sets. */
  isGenset?: true;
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
  konkan: '600000000000000141',
  godavari: '600000000000000142',
  malwa: '600000000000000143',
  vidarbha: '600000000000000144',
  urja: '600000000000000145',
  tapi: '600000000000000146',
  krishna: '600000000000000147',
  // The app's builds know the ids of these three makers.
  rudvalen: '617025595422801920',
  zelt: '1339218897210966016',
  voz: '809089127155761152',
  rudvalenPune: '600000000000000121',
  rudvalenNashik: '600000000000000122',
  rudvalenService: '600000000000000123',
  rudvalenCare: '600000000000000124',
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
/**
 * Derived from the keys of IDS, so a new key there won't compile until ROWS has an entry for it.
 */
export type AccountName = keyof typeof IDS;

/**
 * The presets build on each other by shallow spread, so many accounts hold one and the same nested
 * video_telematics object. Changing it in place would change it for all that share it.
 */
const METRIC: AccountUi = { video_telematics: { is_enabled: true } };
const ELECTRIC: AccountUi = { ...METRIC, account_type: 'ev' };
const EARTHWORKS: AccountUi = { ...METRIC, account_type: 'ce' };
const EVERY_SWITCH: AccountUi = {
  ...METRIC,
  map: { trip_details: true, data_sanitization_enabled: true },
  showLiveDrv: true,
  probableVariation: { isEnabled: true },
  fleet_health: { dieselParticulateFilter: true },
};
const NO_VIDEO: AccountUi = { video_telematics: { is_enabled: false } };
const ALL_REMINDERS: AccountUi = {
  ...METRIC,
  servicereminders: { access_all_reminders: { is_enabled: true } },
};
const IMPERIAL: AccountUi = { ...METRIC, imperial_units: true, ng_unit: 'dge' };
const GAS: AccountUi = { ...IMPERIAL, account_type: 'cng' };

/**
 * The parent stands here by its short name, and build turns it into an id. The chain of parents
 * mustn't lead back to the account itself, as accountsWithAccess would then recurse without end.
 */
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
  sahyadri: ['in', 'Sahyadri Roadways', 'direct', 'marsolvIndia', EVERY_SWITCH, 'key_account'],
  deccan: ['in', 'Deccan Freight Group', 'customer_parent', 'marsolvIndia', ALL_REMINDERS, 'key_account'],
  deccanNorth: ['in', 'Deccan Freight North', 'customer_child', 'deccan', METRIC],
  deccanBuses: ['in', 'Deccan City Buses', 'customer_child', 'deccan', ELECTRIC],
  deccanEarthworks: ['in', 'Deccan Earthworks', 'customer_child', 'deccan', EARTHWORKS],
  konkan: ['in', 'Konkan Carriers', 'direct', 'marsolvIndia', METRIC, 'rc'],
  godavari: ['in', 'Godavari Transport', 'indirect', 'marsolvIndia', METRIC, 'retail_potential'],
  malwa: ['in', 'Malwa Movers', 'direct', 'marsolvIndia', METRIC, 'retail_potential'],
  vidarbha: ['in', 'Vidarbha Logistics', 'direct', 'marsolvIndia', METRIC, 'retail_potential'],
  urja: ['in', 'Urja Power Rentals', 'direct', 'marsolvIndia', NO_VIDEO, 'rc'],
  tapi: ['in', 'Tapi Roadlines', 'direct', 'marsolvIndia', NO_VIDEO, 'key_account'],
  // It has its trackers from the maker of its trucks.
  krishna: ['in', 'Krishna Valley Haulage', 'indirect', 'rudvalen', METRIC, 'key_account'],
  rudvalen: ['in', 'Rudvalen Trucks', 'oem', undefined, METRIC],
  rudvalenPune: ['in', 'Rudvalen Motors Pune', 'oem_dealer', 'rudvalen', METRIC],
  rudvalenNashik: ['in', 'Rudvalen Motors Nashik', 'oem_dealer', 'rudvalen', METRIC],
  rudvalenService: ['in', 'Rudvalen Service Panvel', 'authorised_service_center', 'rudvalen', METRIC],
  rudvalenCare: ['in', 'Rudvalen Care Chakan', 'rudvalen_customer_care_center', 'rudvalen', METRIC],
  zelt: ['in', 'Zelt Motors', 'oem', undefined, { ...ELECTRIC, distance_soc: true }],
  zeltBengaluru: ['in', 'Zelt Motors Bengaluru', 'oem_dealer', 'zelt', ELECTRIC],
  voz: ['in', 'Voz Machines', 'oem', undefined, EARTHWORKS],

  marsolvUsa: ['us', 'Marsolv USA', 'marsolv', undefined, IMPERIAL],
  prairieLine: ['us', 'Prairie Line Haulage', 'direct', 'marsolvUsa', IMPERIAL, 'key_account'],
  blueMesa: ['us', 'Blue Mesa Group', 'customer_parent', 'marsolvUsa', GAS],
  blueMesaGas: ['us', 'Blue Mesa Gas Carriers', 'customer_child', 'blueMesa', GAS],
  corvane: ['us', 'Corvane Trucks', 'oem', undefined, IMPERIAL],
  corvaneDallas: ['us', 'Corvane Dallas', 'oem_dealer', 'corvane', IMPERIAL],

  marsolvEurope: ['eu', 'Marsolv Europe', 'marsolv', undefined, METRIC],
  nordhang: ['eu', 'Nordhang Spedition', 'direct', 'marsolvEurope', { ...METRIC, imperial_mileage: true }],
  lindau: ['eu', 'Lindau Transport Group', 'customer_parent', 'marsolvEurope', METRIC],
  lindauRegional: ['eu', 'Lindau Regional', 'customer_child', 'lindau', METRIC],
  taubert: ['eu', 'Taubert Nutzfahrzeuge', 'oem', undefined, METRIC],
  taubertAugsburg: ['eu', 'Taubert Augsburg', 'oem_dealer', 'taubert', METRIC],
};

type WorkshopRow = [
  place: string,
  km: number,
  zone: string,
  areaOffice: string,
  contact: string,
  phone: string,
];

const WORKSHOPS: Partial<Record<AccountName, WorkshopRow>> = {
  rudvalenPune: ['Pune', 60, 'West', 'KVR Pune', 'Sanjay Gokhale', '9940012341'],
  rudvalenNashik: ['Nashik', 80, 'North', 'KVR Nashik', 'Pooja Wagh', '9940012345'],
  rudvalenService: ['Panvel', 70, 'West', 'KVR Mumbai', 'Imran Kazi', '9940012343'],
  rudvalenCare: ['Chakan', 50, 'West', 'KVR Pune', 'Tara Bhosale', '9940012344'],
  zeltBengaluru: ['Bengaluru', 50, 'South', 'Bengaluru', 'Kiran Shetty', '9940012346'],
  corvaneDallas: ['Dallas', 80, 'Texas', 'Dallas', 'Marcus Lane', '2025550148'],
  taubertAugsburg: ['Augsburg', 70, 'Süd', 'Augsburg', 'Greta Simon', '7400123461'],
};

/**
 * Kilometres become metres here: a row with 60 gives a service_area_radius of 60000. The address
 * is derived from the position of the place, so the row doesn't carry one.
 */
function workshopOf([place, km, zone, area_office, name, phone]: WorkshopRow): Workshop {
  const [lat, lng] = positionOf(place);
  return {
    location: { type: 'Point', lat, lng, coordinates: [lat, lng] },
    service_area_radius: km * 1000,
    contactDetails: { name, phone },
    address: addressOf({ lat, lng }),
    zone,
    area_office,
  };
}

/** These have vehicles of their own; all others look at those of others. */
const OWNERS: readonly AccountType[] = ['direct', 'indirect', 'customer_child'];

/**
 * accessAllVehicles is set after the preset is spread and so wins over it: a direct account gets
 * false, an oem_dealer true. isGenset is undefined rather than false because its type allows only
 * true. An account without a workshop row gains no fields, as spreading undefined adds nothing.
 */
function build(name: AccountName): Account {
  const [region, display_name, type, parent, ui, marsolv_level] = ROWS[name];
  const workshop = WORKSHOPS[name];
  return {
    id: IDS[name],
    region,
    display_name,
    name: display_name,
    type,
    stage: 'LIVE',
    marsolv_level,
    isGenset: name === 'urja' || undefined,
    parent: parent && IDS[parent],
    config: { ui: { ...ui, accessAllVehicles: !OWNERS.includes(type) } },
    ...(workshop && workshopOf(workshop)),
  };
}

/**
 * Ten rivers by four trades make 40 names, and the index of a name sets its id, type, stage and
 * ui. Inserting a river, or adding a trade, gives the names after it other ids.
 */
const RIVERS = [
  'Bhima',
  'Chambal',
  'Indrayani',
  'Kaveri',
  'Koyna',
  'Mahanadi',
  'Narmada',
  'Periyar',
  'Sutlej',
  'Yamuna',
];
const TRADES = ['Cargo', 'Cold Chain', 'Express', 'Tankers'];
/**
 * Dealt out in turn by index, so the repeats set the shares: of 40 accounts, 17 are POC, 12
 * PAID_PILOT, 6 LIVE and 5 CLOSED.
 */
const STAGES: Account['stage'][] = ['POC', 'PAID_PILOT', 'LIVE', 'POC', 'PAID_PILOT', 'POC', 'CLOSED'];
/**
 * Has to match a generated name exactly, or no account begins with a blank display_name. It joins
 * the third river and the first trade, index 8, which makes it a direct customer at PAID_PILOT.
 */
const UNNAMED = 'Indrayani Cargo';

/** What the operator's staff in India look after besides: customers whose trackers aren't fitted yet, or no longer. */
const ACCOUNTS_WITHOUT_FLEET = RIVERS.flatMap((river) => TRADES.map((trade) => `${river} ${trade}`)).map(
  (name, index): Account => ({
    id: `6000000000000005${String(index).padStart(2, '0')}`,
    region: 'in',
    display_name: name === UNNAMED ? '' : name,
    name,
    type: index % 3 ? 'direct' : 'indirect',
    stage: STAGES[index % STAGES.length] ?? 'POC',
    marsolv_level: 'retail_potential',
    parent: IDS.marsolvIndia,
    config: { ui: { ...(index % 2 ? METRIC : NO_VIDEO), accessAllVehicles: false } },
  }),
);

/** The accounts as every sandbox begins with them. What changes is in a region's own `accounts`. */
const byId = new Map(
  [...(Object.keys(IDS) as AccountName[]).map(build), ...ACCOUNTS_WITHOUT_FLEET].map((account) => [
    account.id,
    account,
  ]),
);

/**
 * Gives undefined for an unknown id, which mayUse turns into a refusal.
 */
export const findAccount = (id: string): Account | undefined => byId.get(id);

/**
 * Returns the very object that listAccounts hands out, not a copy. createAccounts compares the two
 * with === to find the billing details, so cloning here would lose them.
 */
export function accountNamed(name: AccountName): Account {
  const account = byId.get(IDS[name]);
  // Every key of IDS is built into the map, so a typed name is found; the check also narrows what
  // get returns.
  if (!account) throw new Error(`No account ${name}`);
  return account;
}

/** An account is open to itself and to every account above it. */
export function accountsWithAccess({ id, parent }: Account): string[] {
  // The result has the account's own id first, then those above it: a customer_child under a
  // customer_parent under the operator yields three ids. A parent that the map lacks ends the
  // climb just as having none does.
  const above = parent === undefined ? undefined : byId.get(parent);
  return above ? [id, ...accountsWithAccess(above)] : [id];
}

/** Who sells the vehicles of a maker: its dealers, or the maker itself while it has none. */
export function sellersOf(maker: AccountName): Account[] {
  // Only direct children of type oem_dealer count, so a maker's service centres and its customers
  // are left out. They come in the order of IDS, because a Map keeps insertion order.
  const dealers = [...byId.values()].filter(
    ({ parent, type }) => parent === IDS[maker] && type === 'oem_dealer',
  );
  // The list is never empty, so a caller can pick a seller from it without a check.
  return dealers.length > 0 ? dealers : [accountNamed(maker)];
}

/**
 * The array is new on each call, but the accounts in it are the shared ones. The named accounts
 * come first, then the generated ones.
 */
export const listAccounts = (): Account[] => [...byId.values()];
