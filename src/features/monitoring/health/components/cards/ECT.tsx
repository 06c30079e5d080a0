/*
 * Combines the 'ect' result with a temperature reading in the user's units and gives both to
 * AlgorithmCard. It sets its own heading, which takes the place of the name AlgorithmCard would
 * look up.
 */
import { useUnits } from '@/core/units/UnitsProvider';
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { readCoolantTemperature } from '@/features/monitoring/health/readings';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** Engine coolant temperature. */
export function ECT(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('ect');
  const reading = readCoolantTemperature(result?.algos, useUnits());
  return (
    <AlgorithmCard
      {...props}
      algorithm="ect"
      result={result}
      heading="engine coolant temperature"
      sentence={result?.algos?.alert?.toLowerCase()}
      reading={reading}
    />
  );
}
