import type { HealthAlgorithm } from '@/core/records/vehicle';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import type { AlgorithmKey } from '../algorithms';

/** The latest result of one algorithm for the vehicle in focus. */
export const useAlgorithmResult = (key: AlgorithmKey): HealthAlgorithm | undefined =>
  useCurrentVehicleField(`health_algos.${key}`) || undefined;
