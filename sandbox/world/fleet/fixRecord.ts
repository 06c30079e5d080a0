import type { Report } from './reports';

/** A report in the form in which the back end tells a vehicle's last state and its history. */
export interface FixRecord {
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

export const fixRecordOf = ({ time, lat, lng, speed, heading, hasFix, voltage }: Report): FixRecord => ({
  timestamp: time,
  loc: { lat: rounded(lat, 6), lng: rounded(lng, 6) },
  sp: rounded(speed, 0),
  hd: rounded(heading, 0),
  fix: hasFix ? 3 : 0,
  exb: voltage,
});

/** The same report as it goes out on the vehicle's live topic. */
export function liveMessageOf(vehicleId: string, report: Report) {
  const { loc, fix, ...tracker } = fixRecordOf(report);
  return {
    message: {
      vehicle: { id: vehicleId },
      tracker: { ...tracker, vid: vehicleId, geocode: { ...loc, fix }, multi_sp: [{ sp: tracker.sp }] },
    },
  };
}
