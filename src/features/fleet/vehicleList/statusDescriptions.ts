/*
 * Supplies the texts and colour roles that explain vehicle and device statuses, grouped into
 * titled sections. The account kind chooses between a fixed set for CE accounts and one built on
 * each call for the others, which gains a charging entry for electric fleets. Both sets share the
 * offline entry, the device entries and some body texts, so an edit to one of those constants
 * changes both.
 */
import type { ColorRole } from '@/ui/theme/appTheme';

/** Its texts are translation keys. */
export interface StatusDescription {
  title: string;
  body: string;
  /**
   * Set on the "no gps" entry alone, to tell it apart from the offline one.
   */
  body2?: string;
  color: ColorRole;
}

export interface StatusSection {
  title: string;
  item: readonly StatusDescription[];
}

const TOTAL = 'Total number of vehicles on the platform';
const IN_MOTION = 'Vehicle is in motion';
const TURNED_OFF = 'Vehicle is not moving and the engine is turned off';

const OFFLINE: StatusDescription = {
  title: 'Offline',
  body: 'Vehicle has stopped communicating with the server',
  color: 'muted_text',
};

const CHARGING: StatusDescription = { title: 'charging', body: 'charging_text', color: 'charging' };

const DEVICE_STATES: readonly StatusDescription[] = [
  {
    title: 'Disconnected',
    body: 'The OBD socket of the device has been disconnected from the vehicles OBD port',
    color: 'muted_text',
  },
  {
    title: 'No External Power',
    body: 'Device is unable to pull power from the OBD port of the vehicle when the vehicle is halted',
    color: 'main',
  },
];

/**
 * The charging entry sits between "Stopped" and "no gps". Each call returns new arrays, so callers
 * can't rely on a stable identity.
 */
const vehicleStatusDescription = (isElectric: boolean): StatusSection[] => [
  {
    title: 'Vehicle Related Status',
    item: [
      { title: 'total', body: TOTAL, color: 'primary' },
      { title: 'Moving', body: IN_MOTION, color: 'moving' },
      { title: 'Idling', body: 'Vehicle has halted while the engine is ON', color: 'dark_yellow' },
      {
        title: 'Parked',
        body: 'Vehicle has stopped communicating with the server after halting for a long time to preserve battery charge',
        color: 'parked',
      },
      { title: 'Stopped', body: TURNED_OFF, color: 'stopped' },
      ...(isElectric ? [CHARGING] : []),
      {
        title: 'no gps',
        body: 'Device on the vehicle is unable to communicate with the GPS satellites to update its location data',
        body2: 'Device is NOT OFFLINE',
        color: 'muted_text',
      },
      OFFLINE,
    ],
  },
  { title: 'devices related status', item: DEVICE_STATES },
];

/**
 * "on" and "off" take the texts and colours that "Moving" and "Stopped" have in the other set.
 */
const vehicleStatusDescriptionCE: StatusSection[] = [
  {
    title: 'Vehicle Related Status',
    item: [
      { title: 'Total', body: TOTAL, color: 'colorBlack' },
      { title: 'on', body: IN_MOTION, color: 'moving' },
      { title: 'off', body: TURNED_OFF, color: 'stopped' },
      OFFLINE,
    ],
  },
  { title: 'Devices Related Status', item: DEVICE_STATES },
];

/**
 * The CE flag wins where both are set, so such an account sees no charging entry. Without an
 * argument, the non-electric set is returned.
 */
export const getDefaultVehicleStatusDescription = ({ isCEAccount = false, isEVAccount = false } = {}) =>
  isCEAccount ? vehicleStatusDescriptionCE : vehicleStatusDescription(isEVAccount);
