/*
 * Feeds the 'aid' result to AlgorithmCard, with a boost reading worked out from the account's
 * units and the vehicle's fuel.
 */
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useImperialUnits } from '@/core/units/accountUnits';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { readBoost } from '@/features/monitoring/health/readings';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** Air intake diagnostics. */
export function AID(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('aid');
  // Where both hooks give the same key, the fuel's entry wins, as it is spread last.
  const quantities = { ...useUnitsWithDecimals(), ...useVehicleFuel({ vehicleId: useCurrentVehicleId() }) };
  const reading = readBoost(result?.algos, quantities, useImperialUnits());
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (!result?.algos) return null;
  return (
    <AlgorithmCard
      {...props}
      algorithm="aid"
      result={result}
      sentence={result.algos.alert_msg?.toLowerCase()}
      reading={reading}
      idealLabel="ideal boost pressure"
    />
  );
}
