/*
 * Passes the 'dpf' result and its lower-cased alert to AlgorithmCard, without a reading, so no
 * value or ideal line shows.
 */
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** The diesel particulate filter. */
export function DPF(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('dpf');
  return (
    <AlgorithmCard
      {...props}
      algorithm="dpf"
      result={result}
      sentence={result?.algos?.alert?.toLowerCase()}
    />
  );
}
