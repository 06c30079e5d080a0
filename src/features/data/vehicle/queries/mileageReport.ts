import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

/** One row a day, oldest first. */
export const VehicleMileageReportQuery = (isElectricVehicle = false): QueryTemplate => ({
  category: 'utilization',
  report: 'fleet_statistics_summary',
  filter: [
    { 'trip.start_time': '<timeRange>', 'trip.duration': { gt: 0 } },
    { 'vehicle.accounts_with_access': '<currentAccountId>' },
    { 'spec.manufacturer': '<spec_manufacturer>' },
    { 'vehicle.account_id': '<accountId>' },
    { 'spec.platform': '<spec_platform>' },
    { 'spec.model': '<spec_model>' },
    { 'spec.emmission_standard': '<spec_emmission>' },
    { 'vehicle.spec_id': '<specId>' },
    { 'vehicle.group': '<groupId>' },
    { 'vehicle.zone': '<zones>' },
    { 'vehicle.id': '<vehicleId>' },
    { 'timeRange.startTime': '<startTime>' },
    { 'timeRange.endTime': '<endTime>' },
  ],
  group_by: ['day'],
  order_by: { day: 1 },
  select: {
    'trip.mileage': { value: true, as: 'Mileage' },
    'trip.start_time': { per_time: 'day', as: 'day' },
    'trip.distance': { sum: true, div: 1000, as: 'distance' },
    'trip.engine_hours': { sum: true, as: 'engineHours' },
    'trip.duration': { sum: true, as: 'duration' },
    'trip.fuel': { sum: true, as: 'fuelConsumed' },
    ...(isElectricVehicle && {
      'trip.calibrated_kwh_consumed': { sum: true, as: 'fuelConsumedInKwh' },
      'trip.calibrated_charge_consumed': { sum: true, as: 'calibrated_charge_consumed' },
    }),
  },
});
