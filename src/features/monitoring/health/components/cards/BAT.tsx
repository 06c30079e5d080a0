/*
 * Hands the 'bat' result to AlgorithmCard with a voltage reading and the alert message in its own
 * letter case. While there is no result, AlgorithmCard draws nothing.
 */
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { readVoltage } from '@/features/monitoring/health/readings';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** The charging system. */
export function BAT(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('bat');
  return (
    <AlgorithmCard
      {...props}
      algorithm="bat"
      result={result}
      sentence={result?.algos?.alert_msg}
      reading={readVoltage(result?.algos)}
    />
  );
}
