/*
 * Turns a picked vehicle and its trip record into the figures on its status and its health. What
 * is missing mostly becomes null, so the entry stays in the record without a value.
 */
import { replaceUnderScore, toTitleCase } from '@/core/format/text';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { getYearsAndMonthsDifference } from '@/ui/dates/standardDates';
import { getHealthLevel } from '@/ui/theme/healthScore';
import { STATUS_OPTIONS } from '../sections';
import type { ParsedRecord, TripRecord } from '../types';
import { fixDecimal, getPercentage, isNumber } from './figures';

/**
 * A status that is not among the options gives null, not its raw text.
 */
const getSubscriptionStatus = (status: string | undefined) =>
  STATUS_OPTIONS.find(({ value }) => value === status)?.label ?? null;

/** The state in which a vehicle was when it was picked. */
export function parseCurrentStatusData(vehicle: ReceivedVehicle | undefined): ParsedRecord {
  // The score may be a number or a numeric text; without one there is no health level.
  const score = vehicle?.health_info?.score;
  return {
    device: vehicle?.connection_status?.info_string ?? null,
    movement: toTitleCase(replaceUnderScore(vehicle?.status_object?.state)) || null,
    health: toTitleCase(isNumber(score) ? getHealthLevel(Number(score)) : undefined) ?? null,
    subscription: getSubscriptionStatus(vehicle?.subscription?.status),
  };
}

export function parseVehicleHealthData(
  trip: TripRecord | null | undefined,
  vehicle: ReceivedVehicle | undefined,
): ParsedRecord {
  // Without a trip record the odometer and the age are left out too, though they come from the
  // vehicle.
  if (!trip) return {};
  // 10 critical hours out of 40 engine hours give 25. With no engine hours the share is null, and
  // rounding leaves it so.
  return {
    healthCondition: {
      major: fixDecimal(getPercentage(trip.major_critical_health_condition, trip.total_engine_hrs), 0),
      minor: fixDecimal(getPercentage(trip.minor_good_health_condition, trip.total_engine_hrs), 0),
    },
    currentOdometer: fixDecimal(vehicle?.odom?.vehicle_odo_km, 0),
    vehicleAge: getYearsAndMonthsDifference(vehicle?.delivery_date) || null,
  };
}
