/*
 * Turns a vehicle's hub trips and visits into plain records, a drawn route and a list of drivers.
 * Trips and visits share one helper for the vehicle and its times, and each adds its own hubs.
 * Nothing is kept here: totals, exceptions and route points are worked out from the trip's period
 * on each call.
 */
import { encodePolyline } from '../files/encodePolyline';
import type { DriverRegister } from './driverRegister';
import { alertsBetween } from './fleet/alerts';
import { HOUR } from './fleet/calendar';
import { type Driver, driverAt, driversOf } from './fleet/drivers';
import type { HubTrip, HubVisit } from './fleet/hubVisits';
import { reportAt } from './fleet/reports';
import { timelineBetween } from './fleet/timeline';
import { totalsIn } from './fleet/totals';
import type { Geofence } from './geofences';

const EXCEPTIONS = new Set([
  'idling',
  'over_speed',
  'hard_brake',
  'stoppage',
  'freerun',
  'harsh_acceleration',
]);

/** Milliseconds between two points of a drawn route. */
const ROUTE_STEP = 120_000;

const centreOf = ({ fence_center }: Geofence) => ({
  lat: fence_center.latitude,
  lng: fence_center.longitude,
});

/** A trip on which the device was lost for a while has no map. */
export function hubTripMapOf({ vehicle, start, end, from, to }: HubTrip) {
  const segments = [...timelineBetween(vehicle, from, to)];
  if (segments.some(({ signal }) => signal === 'lost')) return undefined;
  // Segments without a change in distance add no points, as the vehicle stood still.
  const points = segments
    .filter(({ fromKm, toKm }) => fromKm !== toKm)
    .flatMap((segment) => {
      // A segment of 5 minutes gives 3 steps and so 4 points, at 0, 2, 4 and 5 minutes; the cap
      // below keeps the last from passing the segment's end.
      const steps = Math.ceil((segment.end - segment.start) / ROUTE_STEP);
      return Array.from({ length: steps + 1 }, (_, step) =>
        reportAt(segment, Math.min(segment.end, segment.start + step * ROUTE_STEP)),
      );
    });
  return { start: centreOf(start), end: centreOf(end), polyline: encodePolyline(points) };
}

/** The vehicle's drivers come as a list inside a list, each by their present name. */
export function hubTripDriversOf({ vehicle, from }: HubTrip, register: DriverRegister) {
  const driverRecordOf = ({ id }: Driver) => {
    // A driver whom the register doesn't find keeps the id, without name or phone.
    const driver = register.find(id);
    return { _id: id, name: driver?.name, phone: driver?.phone };
  };
  // Whoever drove at the start counts for the whole trip.
  const active = driverAt(vehicle, from);
  return active
    ? { drivers: [driversOf(vehicle).map(driverRecordOf)], active_driver_info: driverRecordOf(active) }
    : { drivers: [] };
}

/**
 * Vehicle and start time make up the id, so a trip keeps it from call to call.
 */
const vehicleFieldsOf = ({ vehicle, from, to }: HubTrip | HubVisit) => ({
  id: `${vehicle.id}-${from}`,
  vehicle_id: vehicle.id,
  vehicle_plate: vehicle.plate,
  vehicle_tag: vehicle.plate,
  start_time: from,
  end_time: to,
  total_time: to - from,
});

export function hubTripRecordOf(trip: HubTrip, now: number) {
  const { vehicle, start, end, from, to } = trip;
  const { km, fuel, kwh, chargePercent } = totalsIn(vehicle, trip);
  // Distances go out in metres but speed in km/h: 30 km in 45 minutes is 30 / 0.75 = 40.
  return {
    ...vehicleFieldsOf(trip),
    spec_id: vehicle.spec.id,
    start_hub: start.tag,
    end_hub: end.tag,
    start_geo_id: start.id,
    end_geo_id: end.id,
    distance: km * 1000,
    device_distance: km * 1000,
    fuel_consumed: fuel,
    calibrated_kwh_consumed: kwh,
    calibrated_charge_consumed: chargePercent,
    avg_speed: km / ((to - from) / HOUR),
    exceptions: alertsBetween(vehicle, from + 1, to, now).filter(({ type }) => EXCEPTIONS.has(type)).length,
  };
}

export const hubVisitRecordOf = (visit: HubVisit) => ({
  ...vehicleFieldsOf(visit),
  hub: visit.hub.tag,
  geofence_id: visit.hub.id,
});
