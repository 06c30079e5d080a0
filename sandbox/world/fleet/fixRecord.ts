import { HOUR } from './calendar';
import { draw } from './draw';
import type { Report } from './reports';
import type { Vehicle } from './vehicles';

/** A report in the form in which the back end tells a vehicle's last state and its history. */
interface FixRecord {
  timestamp: number;
  loc: { lat: number; lng: number };
  /** Kilometres an hour. */
  sp: number;
  hd: number;
  fix: number;
  /** Volts of the vehicle's own battery. */
  exb: number;
}

export const rounded = (value: number, digits = 2): number => Math.round(value * 10 ** digits) / 10 ** digits;

const fixRecordOf = ({ time, lat, lng, speed, heading, hasFix, voltage }: Report): FixRecord => ({
  timestamp: time,
  loc: { lat: rounded(lat, 6), lng: rounded(lng, 6) },
  sp: rounded(speed, 0),
  hd: rounded(heading, 0),
  fix: hasFix ? 3 : 0,
  exb: voltage,
});

/** A cooled load keeps near four degrees, by turns a little above and below. */
export function cargoRecordOf({ hasCargoSensor, key }: Vehicle, { time }: Report) {
  if (!hasCargoSensor) return {};
  const swing = Math.sin(2 * Math.PI * (time / HOUR + draw(key, 'cooling')));
  return {
    cargo_temperature: rounded(4 + 1.5 * swing, 1),
    cargo_humidity: rounded(78 - 6 * swing, 0),
    cargo_temp_sensor_battery_percent: rounded(40 + 60 * draw(key, 'sensor battery'), 0),
  };
}

/** A mixer's drum turns while its engine runs. */
export const drumStateOf = ({ spec }: Vehicle, runsEngine: boolean) =>
  spec.vehicle_type === 'transit_mixer' ? (runsEngine ? 'RMC-ON' : 'RMC-OFF') : undefined;

/** A report with what only some vehicles tell. */
export const trackerRecordOf = (vehicle: Vehicle, report: Report) => ({
  ...fixRecordOf(report),
  exb: vehicle.lacksExternalPower ? 0 : report.voltage,
  rmc_status: drumStateOf(vehicle, report.runsEngine),
});

/** Satellites, wheels and gearbox each tell the speed. */
const SPEED_CHANNELS = [1, 1.02, 0.98];

/** The same report as it goes out on the vehicle's live topic. */
export function liveMessageOf(vehicle: Vehicle, report: Report) {
  const { loc, fix, ...tracker } = trackerRecordOf(vehicle, report);
  const multi_sp = SPEED_CHANNELS.map((share) => ({ sp: rounded(report.speed * share, 0) }));
  return {
    message: {
      vehicle: { id: vehicle.id },
      tracker: {
        ...tracker,
        ...cargoRecordOf(vehicle, report),
        vid: vehicle.id,
        geocode: { ...loc, fix },
        multi_sp,
      },
    },
  };
}
