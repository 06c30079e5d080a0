/*
 * Joins two sources on one card: the alert, health and time come from the 'frp' result, the
 * pressure from useFrpAlgoDataHook. While the latter loads, a spinner replaces the statistics, but
 * heading and time stay.
 */
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useAlgorithmResult } from '@/features/monitoring/health/hooks/useAlgorithmResult';
import { useFrpAlgoDataHook } from '@/features/monitoring/health/hooks/useFrpAlgoDataHook';
import { readRailPressure } from '@/features/monitoring/health/readings';
import { AlgorithmCard, type AlgorithmCardProps } from './AlgorithmCard';

/** Fuel rail pressure. */
export function Frp(props: AlgorithmCardProps) {
  const result = useAlgorithmResult('frp');
  const { loader, algos } = useFrpAlgoDataHook();
  const reading = readRailPressure(algos, useUnitsWithDecimals());
  return (
    <AlgorithmCard
      {...props}
      algorithm="frp"
      result={result}
      sentence={result?.algos?.alert?.toLowerCase()}
      reading={reading}
      loading={loader}
    />
  );
}
