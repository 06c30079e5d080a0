/** Names of control units by the decimal text of their MID. */
type MidNames = Readonly<Record<string, string>>;

/**
 * The numeric keys of these tables become text, so '128' finds 'Engine #1 ECM' but '0128' finds
 * nothing.
 */
const J1708: MidNames = {
  128: 'Engine #1 ECM',
  130: 'Transmission Control Unit',
  136: 'Brakes, Power Unit',
  140: 'Instrument Cluster (Dashboard)',
  141: 'Trip Recorder',
  144: 'Cruise Control Unit',
  146: 'Climate Control ECU',
  150: 'Suspension, Power Unit',
  179: 'Data logging computer',
  206: 'Radio',
  216: 'Lighting Control Administrator Unit',
  219: 'VORAD/ACC',
  222: 'Driveline Retarder',
  232: 'Airbag Control Unit',
  249: 'Body Controller',
  250: 'Steering Wheel Module',
};

const J1939: MidNames = {
  0: 'Engine #1 Controller',
  1: 'Engine #1 Controller',
  3: 'Transmission # 1 Controller',
  11: 'Brakes - System Controller',
  12: 'Fuel System',
  17: 'Cruise Control',
  18: 'Fuel System',
  19: 'Steering Controller',
  25: 'Passenger-Operator Climate Control #1',
  33: 'Body Controller',
  42: 'Headway Controller/ Collision warning',
  61: 'Exhaust Emission Controller',
  127: 'ADAS',
};

const DAIM_KWP: MidNames = {
  21: 'INS-Instrument Control',
  131: 'Flexibly Programmed Control',
  148: 'ZL',
  168: 'MR-Engine Management System',
};

/**
 * The tables can't be merged, because one number may name different units: 17 is 'Cruise Control'
 * in J1939 and 'Exhaust Emission Controller' here.
 */
const ANY_OTHER: MidNames = {
  0: 'Engine Management System',
  1: 'Engine Control Module',
  11: 'Brakes - System Controller',
  16: 'Engine Management System',
  17: 'Exhaust Emission Controller',
  24: 'Transmission Control Unit',
  61: 'Exhaust Emission Controller',
};

/**
 * Protocol names must match exactly, so a further spelling needs its own entry, as the two for
 * J1708 have.
 */
const BY_PROTOCOL = new Map<string | undefined, MidNames>([
  ['SAE J1708', J1708],
  ['SAE 1708', J1708],
  ['SAE J1939', J1939],
  ['DAIM_KWP', DAIM_KWP],
]);

/**
 * A missing or unlisted protocol gets ANY_OTHER. The result is the whole table, and a MID that it
 * lacks gives undefined although the type promises a string.
 */
export const getMidDescriptions = (protocol?: string): MidNames => BY_PROTOCOL.get(protocol) ?? ANY_OTHER;
