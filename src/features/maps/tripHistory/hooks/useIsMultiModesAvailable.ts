import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';
import { simplifyInstances } from '@/features/data/positionHistory/modeInstances';
import { useHistorySummary } from './useHistorySummary';

function useIsTorvikModel(): boolean {
  const model = useSpecValue({ vehicleId: useCurrentVehicleId(), key: 'model' });
  return typeof model === 'string' && model.toLowerCase().includes('torvik');
}

/** Whether the vehicle in focus has driving modes to show. With `byTag` its specification's tags decide, if it has any. */
export function useIsMultiModesAvailable(byTag = false): boolean {
  const summary = useHistorySummary();
  const isTorvik = useIsTorvikModel();
  const tags = useSpecValue({ vehicleId: useCurrentVehicleId(), key: 'tags' });
  if (byTag && Array.isArray(tags) && tags.length > 0) return tags.includes('drevant');
  return summary !== undefined && (isTorvik || simplifyInstances(summary).length > 0);
}
