/** What a vehicle is, in the form in which the back end tells it. */
export interface Spec {
  /**
   * Has to stay a string. These ids have eighteen digits, more than a JavaScript number holds
   * exactly, and as numbers all the ids below would round to 700000000000000000.
   */
  id: string;
  /** The maker's account goes by the same name. */
  manufacturer: 'rudvalen' | 'zelt' | 'voz' | 'corvane' | 'taubert';
  model: string;
  /**
   * Compared as a whole word in circumstances.ts: 'truck' and 'tractor_trailer' carry freight,
   * 'tipper_truck' doesn't, and only 'backhoe_loader' has work modes. A new spelling compiles and
   * quietly changes what the vehicle does.
   */
  vehicle_type: string;
  platform?: string;
  /**
   * Decides much elsewhere: which fault codes and health checks apply, whether fillUp in day.ts
   * charges or refuels, and how a tank can lose its content.
   */
  fuel: { type: 'diesel' | 'cng' | 'lng' | 'ev' };
  /** Litres, kilograms of gas or kilowatt-hours. */
  tank_capacity: number;
  /** Litres of AdBlue. */
  def_capacity?: number;
  /**
   * For the electric bus this repeats tank_capacity, 320 in both, as that field already counts
   * kilowatt-hours there. Change both, or the same battery has two sizes.
   */
  battery_capacity?: number;
  /**
   * Not what makes a vehicle a carrier of freight: the tipper has 19000 here, yet carriesFreight
   * goes by vehicle_type and says no.
   */
  max_load_capacity?: number;
  /**
   * The spelling is part of the form that the back end tells, so it can't be corrected here alone.
   */
  emmission_standard?: string;
  /**
   * Spelled as the protocol of a fault code is, "SAE" included, so that the two can be compared.
   */
  dtc_protocol: string;
  transmission: string;
  /**
   * Zero for the genset, whose transmission is 'none', so don't divide by it.
   */
  no_of_gears: number;
  /**
   * Comes with LORRY; models built on J1939 alone, such as the city bus and the excavator, go
   * without.
   */
  peak_torque_rpm_array?: [number, number];
  tags: string[];
}

/**
 * Uses stands beside spec because it isn't part of what the back end tells. For the haulier, 100
 * km and 2 hours of running engine take 0.24 * 100 + 2.2 * 2 = 28.4 litres. Machines that work on
 * the spot have a perKm of 0, so a range can't be had by dividing by it.
 */
export interface Model {
  spec: Spec;
  /** What the vehicle draws from its tank or battery for a kilometre, and on top for an hour of running engine. */
  uses: { perKm: number; perHour: number };
}

/**
 * A model that sets its own tags replaces these and has to spread them in again, as the haulier
 * and the tipper do. The others share this one array, so it mustn't be changed in place.
 */
const J1939 = { dtc_protocol: 'SAE J1939', tags: ['fmi_specific_dtc_info'] };
const LORRY = {
  ...J1939,
  transmission: 'manual',
  no_of_gears: 9,
  peak_torque_rpm_array: [1100, 1500] as [number, number],
};

/**
 * The shared defaults are spread first, so that a later line can override them: the tractor's 12
 * gears replace LORRY's 9, and the excavator's protocol replaces J1939. With the spread last, the
 * defaults would win. The check by "satisfies" holds each entry to Model but keeps the exact keys,
 * which an annotation as Record<string, Model> would lose.
 */
export const MODELS = {
  haulier: {
    spec: {
      ...LORRY,
      id: '700000000000000001',
      manufacturer: 'rudvalen',
      model: 'haulmark 4228',
      tags: [...J1939.tags, 'drevant'],
      vehicle_type: 'truck',
      fuel: { type: 'diesel' },
      tank_capacity: 365,
      def_capacity: 45,
      max_load_capacity: 28000,
      emmission_standard: 'bs6',
    },
    uses: { perKm: 0.24, perHour: 2.2 },
  },
  tractor: {
    spec: {
      ...LORRY,
      id: '700000000000000002',
      manufacturer: 'rudvalen',
      model: 'longreach 5532',
      vehicle_type: 'tractor_trailer',
      fuel: { type: 'diesel' },
      tank_capacity: 600,
      def_capacity: 60,
      max_load_capacity: 40000,
      emmission_standard: 'bs6',
      no_of_gears: 12,
    },
    uses: { perKm: 0.3, perHour: 2.6 },
  },
  cngLorry: {
    spec: {
      ...LORRY,
      id: '700000000000000003',
      manufacturer: 'rudvalen',
      model: 'clearway 1918 cng',
      vehicle_type: 'truck',
      fuel: { type: 'cng' },
      tank_capacity: 130,
      max_load_capacity: 12000,
      emmission_standard: 'bs6',
      no_of_gears: 6,
    },
    uses: { perKm: 0.17, perHour: 1.4 },
  },
  lngTractor: {
    spec: {
      ...LORRY,
      id: '700000000000000004',
      manufacturer: 'rudvalen',
      model: 'clearway 5530 lng',
      vehicle_type: 'tractor_trailer',
      fuel: { type: 'lng' },
      tank_capacity: 380,
      max_load_capacity: 40000,
      emmission_standard: 'bs6',
    },
    uses: { perKm: 0.25, perHour: 1.8 },
  },
  cityBus: {
    spec: {
      ...J1939,
      id: '700000000000000005',
      manufacturer: 'zelt',
      model: 'ostreva 12m',
      vehicle_type: 'bus',
      platform: 'ostreva',
      fuel: { type: 'ev' },
      tank_capacity: 320,
      battery_capacity: 320,
      transmission: 'automatic',
      no_of_gears: 1,
    },
    uses: { perKm: 1.05, perHour: 4 },
  },
  staffBus: {
    spec: {
      ...LORRY,
      id: '700000000000000014',
      manufacturer: 'rudvalen',
      model: 'wayfare 1618',
      vehicle_type: 'bus',
      fuel: { type: 'diesel' },
      tank_capacity: 250,
      def_capacity: 30,
      emmission_standard: 'bs6',
      no_of_gears: 6,
    },
    uses: { perKm: 0.17, perHour: 1.6 },
  },
  tipper: {
    spec: {
      ...LORRY,
      id: '700000000000000006',
      manufacturer: 'rudvalen',
      model: 'torvik 2823 tipper',
      tags: [...J1939.tags, 'drevant', 'ptr_custom_range_1000_1400'],
      vehicle_type: 'tipper_truck',
      fuel: { type: 'diesel' },
      tank_capacity: 300,
      def_capacity: 40,
      max_load_capacity: 19000,
      emmission_standard: 'bs6',
    },
    uses: { perKm: 0.5, perHour: 6 },
  },
  mixer: {
    spec: {
      ...LORRY,
      id: '700000000000000007',
      manufacturer: 'rudvalen',
      model: 'haulmark 2828 mixer',
      vehicle_type: 'transit_mixer',
      fuel: { type: 'diesel' },
      tank_capacity: 300,
      def_capacity: 40,
      emmission_standard: 'bs6',
    },
    uses: { perKm: 0.5, perHour: 7 },
  },
  excavator: {
    spec: {
      ...J1939,
      id: '700000000000000008',
      manufacturer: 'voz',
      model: 'quarrix 210',
      dtc_protocol: 'SAE J1708',
      vehicle_type: 'quarrix',
      fuel: { type: 'diesel' },
      tank_capacity: 400,
      emmission_standard: 'CEV4',
      transmission: 'hydrostatic',
      no_of_gears: 2,
    },
    uses: { perKm: 0, perHour: 14 },
  },
  backhoe: {
    spec: {
      ...J1939,
      id: '700000000000000009',
      manufacturer: 'voz',
      model: 'sillant 90',
      dtc_protocol: 'SAE J1708',
      vehicle_type: 'backhoe_loader',
      fuel: { type: 'diesel' },
      tank_capacity: 150,
      emmission_standard: 'CEV4',
      transmission: 'manual',
      no_of_gears: 4,
    },
    uses: { perKm: 0, perHour: 6 },
  },
  genset: {
    spec: {
      ...J1939,
      id: '700000000000000010',
      manufacturer: 'voz',
      model: 'voltbank 250',
      vehicle_type: 'genset',
      fuel: { type: 'diesel' },
      tank_capacity: 500,
      transmission: 'none',
      no_of_gears: 0,
    },
    uses: { perKm: 0, perHour: 22 },
  },
  usTractor: {
    spec: {
      ...LORRY,
      id: '700000000000000011',
      manufacturer: 'corvane',
      model: 'prairie 680',
      vehicle_type: 'tractor_trailer',
      fuel: { type: 'diesel' },
      tank_capacity: 900,
      def_capacity: 75,
      max_load_capacity: 36000,
      emmission_standard: 'EPA17',
      no_of_gears: 12,
    },
    uses: { perKm: 0.33, perHour: 2.8 },
  },
  usCngTractor: {
    spec: {
      ...LORRY,
      id: '700000000000000012',
      manufacturer: 'corvane',
      model: 'prairie 680 cng',
      vehicle_type: 'tractor_trailer',
      fuel: { type: 'cng' },
      tank_capacity: 420,
      max_load_capacity: 34000,
      emmission_standard: 'EPA17',
      no_of_gears: 12,
    },
    uses: { perKm: 0.28, perHour: 2 },
  },
  euTractor: {
    spec: {
      ...LORRY,
      id: '700000000000000013',
      manufacturer: 'taubert',
      model: 'longreach 1848',
      vehicle_type: 'tractor_trailer',
      fuel: { type: 'diesel' },
      tank_capacity: 800,
      def_capacity: 70,
      max_load_capacity: 25000,
      emmission_standard: 'Euro6',
      no_of_gears: 12,
    },
    uses: { perKm: 0.26, perHour: 2.4 },
  },
} satisfies Record<string, Model>;

/**
 * Follows the keys above, so a renamed or removed model shows up as a type error wherever its old
 * name is used.
 */
export type ModelId = keyof typeof MODELS;
