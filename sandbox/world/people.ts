/*
 * Turns a compact table of sample people into the full records that a region works with. A row
 * holds just what sets one person apart; createPeople fills in the defaults, derives the flags,
 * looks up the account's id and wraps the record together with what must stay out of it, such as
 * the password. RegionWorld calls it in its constructor, before the preferences, visits and
 * sessions that need the people. Its lookups by id, phone and username then hand out these same
 * objects, so a change made to one is seen by later lookups.
 */
import { type AccountName, accountNamed } from './accounts';
import { REGIONS, type RegionId } from './regions';

/** Switches, some of them in groups. */
type Access = Record<string, boolean | Record<string, boolean>>;

/** A person's record as the app gets it and sends it back. */
export interface UserRecord {
  /**
   * Built from the region and the row's place, as in "in-user-1" for the first Indian row.
   * Sessions refer to people by this id, and RegionWorld.personById looks it up.
   */
  id: string;
  /**
   * Starts out equal to the e-mail address but is a field of its own: changing email later leaves
   * it as it was, and signing in by name compares with this one, capitals included.
   */
  username: string;
  email: string;
  firstName: string;
  lastName: string;
  type: string;
  role: string;
  /**
   * The id that accountNamed gives, not the short name that the row uses.
   */
  accountId: string;
  /**
   * Worked out once from type when the person is made; setting type afterwards doesn't update it.
   */
  is_marsolv_user: boolean;
  is_branch_manager: boolean;
  /**
   * The calling code has no "+", and the phone is the national number alone.
   * RegionWorld.personByPhone joins the two and compares the whole, so "91" and "9822012345" are
   * found as "919822012345"; a space or a "+" in either part would make the person impossible to
   * find.
   */
  phone_obj: { phone: string; country_code: string; is_verified: boolean };
  /** National numbers. */
  notify_phones: string[];
  /**
   * Filled from the row's pages. An empty list goes with somebody who isn't a branch manager, so
   * it doesn't stand for "no pages" in the sample data.
   */
  config: { ui_pages: string[] };
  /**
   * A switch that a row doesn't mention is absent here rather than false, so readers have to treat
   * undefined as not set.
   */
  access_config: Access;
  attributes: Record<string, string>;
  /**
   * Lets a record carry fields that aren't named above. The price is that a misspelt field name
   * still compiles when it is read, and gives unknown instead of an error.
   */
  [field: string]: unknown;
}

/**
 * Keeps the record apart from what the sandbox alone needs to know. Anything put into the record
 * goes wherever the record is sent, so the password and the session limit belong out here.
 */
export interface Person {
  region: RegionId;
  /** What this person is there to show. */
  purpose: string;
  password: string;
  /**
   * Can be changed in place: it shares no object or array with the table below.
   */
  record: UserRecord;
  /** Numbers whose codes this person has entered, with their calling codes. */
  verifiedPhones: Set<string>;
  /** More devices than this can't be signed in at once. */
  maxSessions: number;
  /** Devices that are signed in from the start. */
  devices: readonly string[];
}

/** Every sample person starts with this one. */
export const SAMPLE_PASSWORD = 'Highway@66';

/**
 * One line of the sample table. What is left out gets its default in createPeople: role "admin",
 * no switches, no page limits, 100 sessions and no devices.
 */
interface Row {
  purpose: string;
  /**
   * Exactly one space, between first and last name. The type would let a second space through, but
   * createPeople keeps the first two words and drops the rest.
   */
  name: `${string} ${string}`;
  /**
   * Becomes both the username and the e-mail address. It has to be unique within the region, since
   * lookups stop at the first match, and mustn't begin with "+", which marks a phone number.
   */
  email: string;
  /**
   * National number, digits only and unique within the region, for the same reason as the e-mail
   * address.
   */
  phone: string;
  account: AccountName;
  /**
   * Only "marsolv" sets is_marsolv_user; the other types are copied to the record and derive
   * nothing here.
   */
  type: 'marsolv' | 'customer' | 'customer_parent' | 'oem' | 'oem_dealer';
  role?: string;
  access?: Access;
  /** Branch managers see these pages only. */
  pages?: string[];
  /**
   * Arun Deshmukh has 1 here and two devices, so he is over his limit before he signs in himself.
   */
  maxSessions?: number;
  /**
   * RegionWorld opens a session for each, in this order: the first was last active one day ago,
   * the second two days ago.
   */
  devices?: string[];
}

/**
 * Several rows point to this one object. That works because copyOf gives each person a copy of
 * both levels; without it, taking manage_vehicles from one person would take it from them all.
 */
const MANAGES_VEHICLES: Access = { finance_management: { manage_vehicles: true } };

/**
 * The order of rows matters, because ids count places: a row put in the middle gives everyone
 * after it a new id, so new people go at the end of their region. The Record type makes a new
 * region fail to compile until it has a list here.
 */
const ROWS: Record<RegionId, Row[]> = {
  in: [
    {
      purpose: 'fleet owner',
      name: 'Meera Joshi',
      email: 'meera@sahyadri.example',
      phone: '9822012345',
      account: 'sahyadri',
      type: 'customer',
      access: {
        driverManagement: true,
        finance_management: { manage_vehicles: true },
        manage_geofences: { delete: true },
      },
    },
    {
      purpose: 'service reminders',
      name: 'Farhan Sheikh',
      email: 'farhan@sahyadri.example',
      phone: '9822012346',
      account: 'sahyadri',
      type: 'customer',
      role: 'user',
      access: { serviceReminders: true, languageSelection: true },
    },
    {
      purpose: 'branch manager with few pages',
      name: 'Kavita Patil',
      email: 'kavita@sahyadri.example',
      phone: '9822012347',
      account: 'sahyadri',
      type: 'customer',
      role: 'user',
      pages: ['h2h_report', 'fuel'],
    },
    {
      purpose: 'signed in on two other devices',
      name: 'Arun Deshmukh',
      email: 'arun@sahyadri.example',
      phone: '9822012348',
      account: 'sahyadri',
      type: 'customer',
      role: 'user',
      maxSessions: 1,
      devices: ['web', 'tablet'],
    },
    {
      purpose: 'parent customer',
      name: 'Leela Menon',
      email: 'leela@deccanfreight.example',
      phone: '9845098450',
      account: 'deccan',
      type: 'customer_parent',
    },
    {
      purpose: 'child account of the parent customer',
      name: 'Rohit Naik',
      email: 'rohit@deccanfreight.example',
      phone: '9845098451',
      account: 'deccanNorth',
      type: 'customer',
    },
    {
      purpose: 'vehicle maker',
      name: 'Divya Krishnan',
      email: 'divya@rudvalen.example',
      phone: '9940012340',
      account: 'rudvalen',
      type: 'oem',
    },
    {
      purpose: 'dealer',
      name: 'Sanjay Gokhale',
      email: 'sanjay@rudvalen-pune.example',
      phone: '9940012341',
      account: 'rudvalenPune',
      type: 'oem_dealer',
    },
    {
      purpose: 'second maker',
      name: 'Nisha Hegde',
      email: 'nisha@zelt.example',
      phone: '9940012342',
      account: 'zelt',
      type: 'oem',
    },
    {
      purpose: 'operator staff',
      name: 'Asha Rao',
      email: 'asha@marsolv.example',
      phone: '9811098110',
      account: 'marsolvIndia',
      type: 'marsolv',
    },
    {
      purpose: 'account manager',
      name: 'Vikram Nair',
      email: 'vikram@marsolv.example',
      phone: '9811098111',
      account: 'marsolvIndia',
      type: 'marsolv',
      role: 'account_manager',
    },
    {
      purpose: 'service centre',
      name: 'Imran Kazi',
      email: 'imran@rudvalen-service.example',
      phone: '9940012343',
      account: 'rudvalenService',
      type: 'oem_dealer',
    },
    {
      purpose: 'customer-care centre',
      name: 'Tara Bhosale',
      email: 'tara@rudvalen-care.example',
      phone: '9940012344',
      account: 'rudvalenCare',
      type: 'oem_dealer',
    },
    {
      purpose: 'electric buses',
      name: 'Neha Kulkarni',
      email: 'neha@deccanfreight.example',
      phone: '9845098452',
      account: 'deccanBuses',
      type: 'customer',
    },
    {
      purpose: 'construction equipment',
      name: 'Manoj Pawar',
      email: 'manoj@deccanfreight.example',
      phone: '9845098453',
      account: 'deccanEarthworks',
      type: 'customer',
    },
    {
      purpose: 'drivers, without video telematics',
      name: 'Harish Solanki',
      email: 'harish@tapi.example',
      phone: '9822012350',
      account: 'tapi',
      type: 'customer',
      access: { driverManagement: true },
    },
    {
      purpose: 'pays online',
      name: 'Priya Sawant',
      email: 'priya@konkan.example',
      phone: '9822012351',
      account: 'konkan',
      type: 'customer',
      access: MANAGES_VEHICLES,
    },
    {
      purpose: 'pays online; billing details are being checked',
      name: 'Suresh Jadhav',
      email: 'suresh@godavari.example',
      phone: '9822012352',
      account: 'godavari',
      type: 'customer',
      access: MANAGES_VEHICLES,
    },
    {
      purpose: 'pays online; has given no billing details',
      name: 'Anita Rathore',
      email: 'anita@malwa.example',
      phone: '9822012353',
      account: 'malwa',
      type: 'customer',
      access: MANAGES_VEHICLES,
    },
    {
      purpose: 'pays online for a large fleet',
      name: 'Deepak Wankhede',
      email: 'deepak@vidarbha.example',
      phone: '9822012354',
      account: 'vidarbha',
      type: 'customer',
      access: MANAGES_VEHICLES,
    },
    {
      purpose: 'pays online for generator sets',
      name: 'Gauri Apte',
      email: 'gauri@urja.example',
      phone: '9822012355',
      account: 'urja',
      type: 'customer',
      access: MANAGES_VEHICLES,
    },
    {
      purpose: 'is not reminded of subscriptions',
      name: 'Nitin Sawant',
      email: 'nitin@konkan.example',
      phone: '9822012356',
      account: 'konkan',
      type: 'customer',
      access: { hide_subscription_banner: true },
    },
    {
      purpose: 'service reminders, but no reports',
      name: 'Yusuf Pathan',
      email: 'yusuf@sahyadri.example',
      phone: '9822012349',
      account: 'sahyadri',
      type: 'customer',
      role: 'user',
      pages: ['vehicle_health'],
      access: { serviceReminders: true },
    },
    {
      purpose: 'parent customer with service reminders',
      name: 'Ravi Iyer',
      email: 'ravi@deccanfreight.example',
      phone: '9845098454',
      account: 'deccan',
      type: 'customer_parent',
      access: { serviceReminders: true },
    },
    {
      purpose: 'maker of construction machines',
      name: 'Karan Bedi',
      email: 'karan@voz.example',
      phone: '9940012347',
      account: 'voz',
      type: 'oem',
    },
    {
      purpose: 'customer of a vehicle maker',
      name: 'Sunita Mane',
      email: 'sunita@krishnavalley.example',
      phone: '9940012348',
      account: 'krishna',
      type: 'customer',
    },
  ],
  us: [
    {
      purpose: 'fleet owner',
      name: 'Grace Miller',
      email: 'grace@prairieline.example',
      phone: '2025550143',
      account: 'prairieLine',
      type: 'customer',
    },
    {
      purpose: 'parent customer',
      name: 'Daniel Ortiz',
      email: 'daniel@bluemesa.example',
      phone: '2025550144',
      account: 'blueMesa',
      type: 'customer_parent',
    },
    {
      purpose: 'branch manager with few pages',
      name: 'Owen Price',
      email: 'owen@prairieline.example',
      phone: '2025550146',
      account: 'prairieLine',
      type: 'customer',
      role: 'user',
      pages: ['h2h_report', 'fuel'],
    },
    {
      purpose: 'vehicle maker',
      name: 'Helen Burke',
      email: 'helen@corvane.example',
      phone: '2025550147',
      account: 'corvane',
      type: 'oem',
    },
    {
      purpose: 'dealer',
      name: 'Marcus Lane',
      email: 'marcus@corvane-dallas.example',
      phone: '2025550148',
      account: 'corvaneDallas',
      type: 'oem_dealer',
    },
    {
      purpose: 'operator staff',
      name: 'Ruth Coleman',
      email: 'ruth@marsolv.example',
      phone: '2025550145',
      account: 'marsolvUsa',
      type: 'marsolv',
    },
    {
      purpose: 'service reminders',
      name: 'Luis Romero',
      email: 'luis@prairieline.example',
      phone: '2025550149',
      account: 'prairieLine',
      type: 'customer',
      role: 'user',
      access: { serviceReminders: true },
    },
  ],
  eu: [
    {
      purpose: 'fleet owner',
      name: 'Jonas Brandt',
      email: 'jonas@nordhang.example',
      phone: '7400123456',
      account: 'nordhang',
      type: 'customer',
    },
    {
      purpose: 'parent customer',
      name: 'Clara Weiss',
      email: 'clara@lindau.example',
      phone: '7400123457',
      account: 'lindau',
      type: 'customer_parent',
    },
    {
      purpose: 'branch manager with few pages',
      name: 'Ida Krämer',
      email: 'ida@nordhang.example',
      phone: '7400123459',
      account: 'nordhang',
      type: 'customer',
      role: 'user',
      pages: ['h2h_report', 'fuel'],
    },
    {
      purpose: 'vehicle maker',
      name: 'Felix Adler',
      email: 'felix@taubert.example',
      phone: '7400123460',
      account: 'taubert',
      type: 'oem',
    },
    {
      purpose: 'dealer',
      name: 'Greta Simon',
      email: 'greta@taubert-augsburg.example',
      phone: '7400123461',
      account: 'taubertAugsburg',
      type: 'oem_dealer',
    },
    {
      purpose: 'operator staff',
      name: 'Emil Novak',
      email: 'emil@marsolv.example',
      phone: '7400123458',
      account: 'marsolvEurope',
      type: 'marsolv',
    },
  ],
};

/**
 * Copies the switches and each group of switches. Spreading the outer object alone would leave a
 * group such as finance_management shared with the table, and a change in one sandbox would turn
 * up in the next. Two levels are enough, as Access allows no deeper nesting.
 */
const copyOf = (access: Access): Access =>
  Object.fromEntries(
    Object.entries(access).map(([name, value]) => [name, typeof value === 'object' ? { ...value } : value]),
  );

/** The people of a region, made anew for each sandbox: their passwords, phones and rights change. */
export function createPeople(region: RegionId): Person[] {
  // Lists are spread into new arrays where the record may change them; devices is passed on as it
  // is, which its readonly type allows for. A branch manager is anyone whose row has pages at all,
  // even an empty list: Kavita Patil gets true and two pages, Meera Joshi false and none. The set
  // of verified phones starts empty although phone_obj says is_verified, so the two have to be
  // kept up separately.
  return ROWS[region].map((row, index) => {
    // The empty defaults satisfy the type checker, for which split gives an array of unknown
    // length.
    const [firstName = '', lastName = ''] = row.name.split(' ');
    return {
      region,
      purpose: row.purpose,
      password: SAMPLE_PASSWORD,
      verifiedPhones: new Set(),
      maxSessions: row.maxSessions ?? 100,
      devices: row.devices ?? [],
      record: {
        id: `${region}-user-${index + 1}`,
        username: row.email,
        email: row.email,
        firstName,
        lastName,
        type: row.type,
        role: row.role ?? 'admin',
        accountId: accountNamed(row.account).id,
        is_marsolv_user: row.type === 'marsolv',
        is_branch_manager: row.pages !== undefined,
        phone_obj: { phone: row.phone, country_code: REGIONS[region].callingCode, is_verified: true },
        notify_phones: [row.phone],
        config: { ui_pages: [...(row.pages ?? [])] },
        access_config: copyOf(row.access ?? {}),
        attributes: { created_by: 'sandbox' },
      },
    };
  });
}
