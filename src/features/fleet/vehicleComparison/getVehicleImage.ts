import { VEHICLE_COMPARISON_URL } from '@/core/constants/vehicles';

/** The picture of a kind of vehicle, from the side. */
export const getVehicleImage = (kind?: string | null) =>
  VEHICLE_COMPARISON_URL[kind ?? ''] ?? VEHICLE_COMPARISON_URL.default;

const MACHINE_FAMILIES = ['quarrix', 'sillant'];

/** A construction machine is pictured by the family that its model's name tells. */
export function getModelForVOZ(model: string | number | null | undefined): string | null {
  const name = String(model ?? '').toLowerCase();
  return MACHINE_FAMILIES.find((family) => name.includes(family)) ?? null;
}
