import type { QueryTemplate } from '@/features/services/dashboardQuery/types';
import type { UtilizationRequest } from '../types/reports';

export const VehicleUtilizationQuery = ({ startTime, endTime }: UtilizationRequest): QueryTemplate => ({
  filter: [{ 'trip.start_time': { gte: startTime, lte: endTime } }, { 'vehicle.id': '<vehicleId>' }],
  select: {
    'trip.distance': { sum: true, as: 'Distance', div: 1000 },
    'trip.odo_distance_km': { sum: true, as: 'Odometer_Distance' },
    'trip.engine_hours': { sum: true, as: 'Engine_Hours' },
    'trip.duration': { sum: true, as: 'Duration' },
    'trip.calibrated_kwh_consumed': { sum: true, as: 'Energy_Consumed' },
    'trip.calibrated_charge_consumed': { sum: true, as: 'calibrated_charge_consumed' },
    'trip.fuel': { sum: true, as: 'Fuel_Consumed' },
    'trip.mileage': { value: true, as: 'Mileage' },
    'trip.mileage_lph': { value: true, as: 'Mileage_LPH' },
    'trip.total_regeneration': { sum: true, as: 'Total_Regeneration' },
  },
});
