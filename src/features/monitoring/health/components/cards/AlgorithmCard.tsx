/*
 * Draws one algorithm's result as a pressable Card: Statistics for the finding, then the time of
 * the result. The cards of the single algorithms prepare the sentence and reading and leave the
 * rest to it. A press opens the details screen with the result already in its parameters.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import type { HealthAlgorithm } from '@/core/records/vehicle';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { type AlgorithmKey, getAlgorithmName, readResultTime } from '@/features/monitoring/health/algorithms';
import type { Reading } from '@/features/monitoring/health/readings';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { capitalizeWords } from '@/ui/text/textCase';
import { Card } from './Card';
import { Statistics } from './Statistics';

export interface AlgorithmCardProps {
  /** Of the vehicle's account. */
  displayName?: string;
}

interface Props extends AlgorithmCardProps {
  algorithm: AlgorithmKey;
  result: HealthAlgorithm | undefined;
  /** A translation key, in place of the algorithm's name. */
  heading?: string;
  sentence?: string | null;
  reading?: Reading;
  /** A translation key. */
  idealLabel?: string;
  loading?: boolean;
}

/** What all algorithms show of a result; nothing of one that has no time. */
export function AlgorithmCard({
  algorithm,
  result,
  heading,
  sentence,
  reading,
  idealLabel = 'ideal range',
  loading,
  displayName,
}: Props) {
  const { t } = useTranslation();
  const vehicleId = useCurrentVehicleId();
  if (!result?.time) return null;

  const name = getAlgorithmName(algorithm);
  // The result travels under the algorithm's own key, and algo_name tells which key that is: for
  // "bat" the parameters hold bat: result and algo_name: "bat".
  const openDetails = () =>
    navigate('VehicleHealthDetailsScreen', {
      [algorithm]: result,
      vehicleId,
      name,
      notificationId: null,
      displayName,
      algo_name: algorithm,
    });

  // A given heading wins over the algorithm's name, and an empty text covers an algorithm without
  // one. The ideal line needs reading.ideal; with it, the translated label comes first, as in
  // "Ideal Range: " and then the ideal.
  return (
    <Card heading={heading ?? name ?? ''} onPress={openDetails}>
      <Statistics
        title={sentence}
        value={reading?.value}
        health={result.algos?.health_status}
        trendString={reading?.ideal && `${capitalizeWords(t(idealLabel))}: ${reading.ideal}`}
        loading={loading}
      />
      <ConfigText.Date size={12} color="muted_text" style={styles.time}>
        {readResultTime(result.time)}
      </ConfigText.Date>
    </Card>
  );
}

const styles = StyleSheet.create({ time: { textAlign: 'right' } });
