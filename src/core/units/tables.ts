export interface UnitDescriptor {
  /** Values are converted by it. */
  name: string;
  /** Stands beside a value. */
  symbol: string;
  /** Stands in headings and legends. */
  label?: string;
}

export interface UnitEntry {
  unit: UnitDescriptor;
  /** A smaller or larger unit of the same quantity. */
  secondaryUnit?: UnitDescriptor;
  variant?: 'imperialGallon';
}

/** The unit in which each quantity is shown. */
export interface UnitsConfig {
  currency: UnitEntry;
  fuel: UnitEntry;
  volume: UnitEntry;
  speed: UnitEntry;
  distance: UnitEntry;
  engine_hours: UnitEntry;
  temperature: UnitEntry;
  pressure: UnitEntry;
  mass: UnitEntry;
  mileage: UnitEntry;
  fuelEmission: UnitEntry;
  fuel_rate: UnitEntry;
  ev_efficiency: UnitEntry;
  ev_efficiency_in_soc: UnitEntry;
  ev_efficiency_in_distance_kwh: UnitEntry;
  /**
   * `imperialConfig` lacks these three: litres for 100 km, fuel an hour of construction equipment, and km a kilogram of
   * gas.
   */
  imperial_mileage?: UnitEntry;
  mileage_KVQ?: UnitEntry;
  hard_mileage?: UnitEntry;
}

const unit = (name: string, symbol = name, label?: string): UnitDescriptor =>
  label === undefined ? { name, symbol } : { name, symbol, label };

/** Values arrive in these units. */
export const defaultConfig = {
  currency: { unit: unit('rupee', '₹') },
  fuel: { unit: unit('l', 'L', 'L') },
  volume: { unit: unit('l', 'L', 'L') },
  speed: { unit: unit('km/h') },
  distance: { unit: unit('km', 'km', 'km'), secondaryUnit: unit('m', 'm', 'meter') },
  engine_hours: { unit: unit('hrs') },
  temperature: { unit: unit('C', '°C') },
  pressure: { unit: unit('kPa'), secondaryUnit: unit('MPa') },
  mass: { unit: unit('kg') },
  mileage: { unit: unit('km/l', 'kmpl', 'kmpl') },
  fuelEmission: { unit: unit('t', 'Tons', 'Tons') },
  fuel_rate: { unit: unit('l/h', 'L/h', 'L/h') },
  ev_efficiency: { unit: unit('kWhPerkm', 'kWh/km', 'kWh/km') },
  ev_efficiency_in_soc: { unit: unit('kmPerSoc', 'km/SOC', 'km/soc') },
  ev_efficiency_in_distance_kwh: { unit: unit('kmPerKWh', 'km/kWh', 'km/kWh') },
  imperial_mileage: { unit: unit('L/100 Km', 'L/100 Km', 'L/100 Km') },
  mileage_KVQ: { unit: unit('ltrPerHr', 'L/hr', 'L/hr') },
  hard_mileage: { unit: unit('kmPerKg', 'km/kg', 'km/kg') },
} as const satisfies UnitsConfig;

export const imperialConfig = {
  currency: { unit: unit('dollar', '$') },
  fuel: { unit: unit('gal', 'gal', 'gallons') },
  volume: { unit: unit('gal', 'gal', 'gallons') },
  speed: { unit: unit('m/h', 'mph') },
  distance: { unit: unit('mi', 'mi', 'miles'), secondaryUnit: unit('yd', 'yd', 'yards') },
  engine_hours: { unit: unit('hrs') },
  temperature: { unit: unit('F', '°F') },
  pressure: { unit: unit('psi') },
  mass: { unit: unit('lb') },
  mileage: { unit: unit('m/gal', 'mpg', 'mpg') },
  fuelEmission: { unit: unit('t', 'Tons', 'Tons') },
  fuel_rate: { unit: unit('gal/h', 'Gal/h', 'Gal/h') },
  ev_efficiency: { unit: unit('kWhPerMiles', 'kWh/mi', 'kWh/mi') },
  ev_efficiency_in_soc: { unit: unit('milesPerSoc', 'mi/SOC', 'mi/soc') },
  ev_efficiency_in_distance_kwh: { unit: unit('milesPerKWh', 'mi/kWh', 'mi/kWh') },
} as const satisfies UnitsConfig;

export const imperialGallonConfig: UnitEntry = { variant: 'imperialGallon', unit: unit('gal', 'gal', 'gal') };

/** Imperial units in which miles are spelled out; the efficiency of electric accounts is told in them. */
export const IMPERIAL_CONFIG = {
  ev_efficiency: { unit: unit('kWhPerMiles', 'kWh/miles', 'kWh/miles') },
  ev_efficiency_in_soc: { unit: unit('milesPerSoc', 'miles/SOC', 'miles/soc') },
  ev_efficiency_in_distance_kwh: { unit: unit('milesPerKWh', 'miles/kWh', 'miles/kWh') },
  mileage_KVQ: { unit: unit('galPerHr', 'gal/hr', 'gal/hr') },
} satisfies Partial<UnitsConfig>;

/** The unit of the energy that electric vehicles use. */
export const electricFuelUnit = 'kWh';

/** The operator's own rounded factors; what they give differs visibly from exact conversion. */
export const CONVERSION_FACTORS = {
  dollarPerRupee: 0.014,
  rupeePerDollar: 72,
  KWDPerRupee: 0.0041,
  rupeePerKWD: 241,
  milePerKm: 0.621371,
  gallonPerLiter: 0.264172,
  literPerGallon: 3.78541,
  lToImperialGallon: 0.22,
  literPerImperialGallon: 4.54,
  kgLToPoundGal: 8.35,
} as const;
