/*
 * Turns a trip record into display values in two steps. getTripValues works in kilometres and
 * derives the covered distance, the shares and the names of both ends. describeTrip takes that
 * result, converts the distances to the account's units and picks the wording.
 */
import { roundToDecimals } from '@/core/format/numbers';
import { getShowableString } from '@/core/format/text';
import type { Converters } from '@/core/units/converters';
import type { TripRecord } from '@/features/data/tripSummary/api/getTripDefinitions';

export const ON_GOING = 'on_going';
export const NO_DISTANCE = 'Distance Data Unavailable';
export const ONGOING = 'Ongoing';
const NO_TRIP = 'Not on a Trip';

/**
 * Below 1 a decimal is kept, so a trip just begun reads 0.5 and not 0.
 */
const roundCovered = (distance: number) => roundToDecimals(distance, distance < 1 ? 1 : 0);

function coveredOn({ start_odometer, end_odometer }: TripRecord) {
  // A missing reading becomes NaN, which spoils the difference, so the one check below covers both
  // ends. A reading of 0 still counts.
  const covered = (end_odometer ?? Number.NaN) - (start_odometer ?? Number.NaN);
  return Number.isFinite(covered) ? roundCovered(covered) : undefined;
}

const namesOf = (trip: TripRecord) =>
  (trip.geofence_independent
    ? [trip.start_location?.name, trip.end_location?.name]
    : [trip.start_geofence?.tag?.[0], trip.end_geofence?.tag?.[0]]
  ).map((name) => (name ? getShowableString(name) : null));

export function getTripValues(tripStatus: string | null, trip: TripRecord = {}) {
  const schDistance = trip.total_distance;
  const totalCovered = coveredOn(trip);
  const [routeSource, routeDestination] = namesOf(trip);
  // Multiplying first keeps whole shares whole: 29 * 100 / 100 is 29, while 29 / 100 * 100 falls
  // just short and would be cut to 28. A 0 on either side gives undefined, so nothing is divided
  // by zero.
  const share = totalCovered && schDistance ? (totalCovered * 100) / schDistance : undefined;
  // completionPercentage is not capped here: 150 of 100 km gives 150, and describeTrip limits the
  // text to 100%.
  return {
    tripStatus,
    schDistance,
    totalCovered,
    completionPercentage: share && Math.floor(share),
    /** What the bar draws. Beyond the schedule it shows which part of the way was planned. */
    schCoveredPercentage: share && Math.floor(share <= 100 ? share : 10_000 / share),
    routeSource,
    routeDestination,
  };
}

/** The distance or the status, and the percentage; both are translation keys unless they are figures. */
export function describeTrip(values: ReturnType<typeof getTripValues>, Distance: Converters['Distance']) {
  const { tripStatus, schDistance, totalCovered, completionPercentage } = values;
  const unavailable = { distanceText: NO_DISTANCE, percentageText: ONGOING };
  // Comes before the status check, so it holds for ended trips too. With both distances undefined
  // the status decides first, and a vehicle without a trip reads NO_TRIP.
  if (schDistance === null || (schDistance === undefined && totalCovered !== undefined)) return unavailable;
  if (tripStatus !== ON_GOING) return { distanceText: NO_TRIP, percentageText: '' };
  if (schDistance === undefined || totalCovered === undefined) return unavailable;
  const convert = (km: number) => Distance(km, { decimalPlaces: null });
  return {
    distanceText: `${roundCovered(convert(totalCovered))} / ${Math.floor(convert(schDistance))} ${Distance.unit.label}`,
    percentageText: completionPercentage === undefined ? ONGOING : `${Math.min(completionPercentage, 100)}%`,
  };
}
