/*
 * Shows how the current vehicle's time splits over its driving modes, as a chart above a table, or
 * a notice when the period is too long. `Multimodes` checks the length first, so `Breakdown` and
 * its store reads exist only for a period that passes. `Breakdown` then tries spinner, failure
 * line, data and empty text in that order. It only reads the store: a retry goes back to the
 * caller through `onTryAgain`.
 */
import { differenceInDays } from 'date-fns';
import { Image } from 'expo-image';
import { ActivityIndicator, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { useCurrentVehicleDRVImage } from '@/features/maps/tripHistory/hooks/useDRVforVehicle';
import type { ModeList } from '@/features/maps/tripHistory/modeBreakdown';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { InfoAlert, MOST_DAYS } from './InfoAlert';
import { MultimodeTable } from './MultimodeTable';
import { PieChartComponent } from './PieChartComponent';

interface Props {
  /** Of the replay; the performance report has no limit. */
  time?: TimeRange;
  /** Reads the summary that the performance report fetches. */
  fromPerformance?: boolean;
  hideLogo?: boolean;
  /** Repeats a failed request for the summary. */
  onTryAgain?: () => void;
}

function Breakdown({ fromPerformance, hideLogo, onTryAgain }: Props) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const { logoSource, DRVGraphLabels } = useCurrentVehicleDRVImage();
  const vehicleId = useCurrentVehicleId() ?? '';
  const summaries = useSelector(
    ({ vehicle }: AppState) => vehicle?.[fromPerformance ? 'drvHistorySummary' : 'historySummary'],
  );
  // The strict `false` matters: before any fetch the value may be undefined, which must not count
  // as a finished track. For the performance report this is false throughout, so there the spinner
  // lasts as long as the loading.
  const hasTrack = useStateAtPath('locationHistory.buffering') === false && !fromPerformance;
  if (summaries?.loading && !hasTrack) {
    return <ActivityIndicator size="large" color={colors.primary} style={styles.spaced} />;
  }

  // Without `onTryAgain` an error falls through to the data, or to the empty text if there is
  // none.
  if (summaries?.error && onTryAgain) return <FailureLine onTryAgain={onTryAgain} style={styles.spaced} />;

  const modes: ModeList | undefined = summaries?.data?.[vehicleId]?.rdv_multi_mode;
  return (
    <>
      {!hideLogo && <Image source={logoSource} contentFit="contain" style={styles.logo} />}
      {modes?.length ? (
        <>
          <PieChartComponent modes={modes} labels={DRVGraphLabels} />
          <MultimodeTable modes={modes} labels={DRVGraphLabels} />
        </>
      ) : (
        <Typography translatable lowerBeforeTranslate capitalize style={[styles.spaced, styles.empty]}>
          No data available
        </Typography>
      )}
    </>
  );
}

/** How the vehicle in focus used its driving modes. */
export function Multimodes({ time, ...props }: Props) {
  const styles = useStyles();
  // Only full days count, so a period of `MOST_DAYS` days and 23 hours still passes. Without a
  // `time` there is no limit.
  const isTooLong =
    !props.fromPerformance && time && differenceInDays(time.endTime, time.startTime) > MOST_DAYS;
  return (
    <View testID="multimodes-tab" style={styles.page}>
      {isTooLong ? <InfoAlert /> : <Breakdown {...props} />}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.white },
  logo: { position: 'absolute', top: 12, right: 10, width: 100, height: 30 },
  spaced: { marginVertical: 50 },
  empty: { textAlign: 'center' },
}));
