import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getAtPath } from '@/core/store/path';

/**
 * A value of the comparison's state: the one at the path, or in it a vehicle's record, or in that an entry. Its caller
 * draws again only when that very value changes.
 */
export const useVehicleComparisonSelector = (
  path: string,
  vehicleId?: string,
  key?: string,
  defaultValue: unknown = '',
): unknown =>
  useSelector(({ vehicleComparision }: AppState) => {
    const steps = [path, vehicleId && `["${vehicleId}"]`, key];
    return getAtPath(vehicleComparision, steps.filter(Boolean).join('.')) ?? defaultValue;
  });
