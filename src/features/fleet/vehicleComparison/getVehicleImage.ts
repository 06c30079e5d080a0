import { VEHICLE_COMPARISON_URL } from '@/core/constants/vehicles';

/** The picture of a kind of vehicle, from the side. */
export const getVehicleImage = (kind = '') => VEHICLE_COMPARISON_URL[kind] ?? VEHICLE_COMPARISON_URL.default;
