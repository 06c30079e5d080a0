import { useImperialUnits } from '@/core/units/accountUnits';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { readBoost } from '@/features/monitoring/health/readings';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** Air intake diagnostics. */
export function AID(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('aid');
  const reading = readBoost(result?.algos, useUnitsWithDecimals(), useImperialUnits());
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
