import type { Alert } from './alerts';
import { addressOf } from './roads';

/** The types whose ids aren't the words that people know them by. */
const TITLES: Partial<Record<string, string>> = {
  fuel_bhara: 'Fuel Filling',
  fuel_chori: 'Fuel Theft',
  def_bhara: 'AdBlue Filling',
  def_chori: 'AdBlue Theft',
  def_low_level: 'AdBlue Low Level',
  dev_disconn: 'Device Disconnected',
  dtc: 'Fault Code',
  algo_output: 'Predictive Alert',
  ev_charged: 'Charging Session',
  over_speed: 'Over-speeding',
  fcw: 'Forward Collision Warning',
  pcw: 'Pedestrian Collision Warning',
};

/** What is sent along with a link to an alert. */
export function messageOf(alert: Alert) {
  const { type, vehicle, time } = alert;
  const title =
    TITLES[type] ?? type.replaceAll('_', ' ').replace(/\b\w/g, (initial) => initial.toUpperCase());
  const when = new Date(time).toLocaleString('en-GB', {
    timeZone: vehicle.timeZone,
    dateStyle: 'medium',
    timeStyle: 'short',
  });
  return {
    title,
    content: `${title} of ${vehicle.plate} on ${when}, at ${addressOf(alert)}.\nClick here for more details`,
  };
}
