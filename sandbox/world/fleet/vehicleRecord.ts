/*
 * Assembles the record under which a vehicle is listed, from a sighting. Identity and subscription
 * come from the vehicle and the moment asked about, while position, gauges and trip come from the
 * last report, which may be older. The sighting keeps its state and health once worked out, so the
 * parts built here share one report. Electric vehicles get battery fields where the others get
 * those of their tanks.
 */
import { trackerOf } from '../devices';
import { batteryRecordOf } from './batteryRecord';
import { DAY, DAY_ONE } from './calendar';
import { draw } from './draw';
import { faultRecordOf } from './faults';
import { cargoRecordOf, rounded, trackerRecordOf } from './fixRecord';
import { healthRecordsOf } from './healthRecord';
import { tripAt, tripStatusAt } from './plannedTrips';
import type { Sighting } from './sighting';
import { stateParamsOf } from './stateParams';
import { litresOf } from './tankFacts';
import { isElectric } from './totals';
import type { Vehicle } from './vehicles';

function tanksOf({ vehicle, state: { report } }: Sighting) {
  const { fuelTank, adblueTank } = vehicle;
  const { fuel, adblue, time } = report;
  // Level and capacity both go through `litresOf`, so they stay comparable for gas: 90 kg of CNG
  // at 0.18 kg a litre become 500 litres. Without an AdBlue tank its fields are left out
  // altogether.
  return {
    fuel: true,
    fuel_enabled: true,
    fuel_info: { amount: litresOf(vehicle, fuel), last_update: time },
    fuel_config: { capacity: litresOf(vehicle, fuelTank.capacity) },
    ...(adblueTank && {
      is_adblue: true,
      ad_blue: { lvl: rounded(adblue), per: rounded((adblue / adblueTank.capacity) * 100, 0), t: time },
    }),
  };
}

export const tagsOf = ({ hasBadFuelSensor }: Vehicle): string[] =>
  hasBadFuelSensor ? ['bad_fuel_sensor'] : [];

/**
 * Scales the draw into days: 0.5 puts the delivery 270 days before `DAY_ONE`.
 */
const DELIVERY_DAYS = 540;

/** The more its odometer had on the world's first day, the longer before that day it was delivered. */
const deliveryDateOf = ({ key }: Vehicle): string =>
  new Date((DAY_ONE - Math.ceil(DELIVERY_DAYS * draw(key, 'age'))) * DAY).toISOString();

/** What is true of a vehicle wherever it is. */
function papersOf(vehicle: Vehicle, time: number) {
  // The subscription's end is counted from the day of `time`, so it moves along with the clock and
  // `daysLeft` stays true on whatever day is asked about.
  const { id, plate, owner, spec, subscription, demoOf } = vehicle;
  return {
    id,
    v_id: id,
    tag: plate,
    plate,
    tags: tagsOf(vehicle),
    account_id: owner.id,
    account_name: owner.display_name,
    spec_id: spec.id,
    vehicle_type: spec.vehicle_type,
    delivery_date: deliveryDateOf(vehicle),
    is_obd: true,
    dtc_protocol: spec.dtc_protocol,
    __idevice: vehicle.hasTracker ? JSON.stringify(trackerOf(vehicle)) : undefined,
    subscription: {
      status: subscription.status,
      end: (Math.floor(time / DAY) + subscription.daysLeft) * DAY,
    },
    ...(demoOf && {
      demo_vehicle: true,
      location_vehicle_id: demoOf,
      fuel_vehicle_id: demoOf,
      def_vehicle_id: demoOf,
    }),
  };
}

/** A vehicle at a moment, in the form in which the back end lists it. */
export function recordOfSighting(sighting: Sighting) {
  const { vehicle, time, health } = sighting;
  // With the signal lost, `status` and `since` tell of the silence, while `report` still holds the
  // gauges from before it.
  const { status, since, report } = sighting.state;
  const fix = trackerRecordOf(vehicle, report);
  const trip = tripAt(vehicle, report.time);
  // `dtcs_new` takes every fault of the sighting, but the score skips those cleared by `time`, so
  // a score of 0 can stand beside a list that is not empty.
  return {
    ...papersOf(vehicle, time),
    status,
    status_object: { state: status, last_update: since },
    last_state: fix,
    location: [fix.loc.lng, fix.loc.lat],
    connection_status: { info_string: sighting.connection },
    manual_trip_status: trip && { id: trip.id, status: tripStatusAt(trip, report.time) },
    odom: { vehicle_odo_km: rounded(report.odometer, 1) },
    obd_odo: { odometer: rounded(report.odometer, 1) },
    engine_info: { total_engine_hours: { value: rounded(report.engineHours, 1), unit: 'hr' } },
    state_params: stateParamsOf(sighting),
    ...(isElectric(vehicle) ? batteryRecordOf(sighting) : tanksOf(sighting)),
    ...cargoRecordOf(vehicle, report),
    dtcs_new: health.faults.map((fault) => faultRecordOf(fault, time)),
    health_algos: health.checkUp && healthRecordsOf(health.checkUp),
    health_info: { score: health.score },
  };
}
