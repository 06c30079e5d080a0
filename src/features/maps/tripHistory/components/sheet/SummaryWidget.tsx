/*
 * Shows the summary of the replayed period, or a spinner or a retry line in its place.
 * `SummaryWidget` picks between these from the request's flags; `SummaryCard` collects the
 * specification, units, fuel and access of the vehicle in focus and hands them to
 * `getSummaryFigures`, which decides on the rows. Each inner list that comes back is drawn as one
 * row of `Statistic`s. The chosen distance source is local to the card and feeds into that same
 * call.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsBranchManager } from '@/core/access/users';
import { isOrtexBuild } from '@/core/env/variants';
import { useCurrentVehicleId, useIsRudvalenVehicle, useSpecValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useIsElectricVehicle } from '@/features/data/vehicle/hooks/useIsElectricVehicle';
import { useHistorySummary } from '@/features/maps/tripHistory/hooks/useHistorySummary';
import {
  DISTANCE_SOURCES,
  type DistanceSource,
  getSummaryFigures,
  type SummaryFigure,
} from '@/features/maps/tripHistory/summaryFigures';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Title } from '@/ui/controls/Title';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { LoadingCard, SheetCard } from './SheetCard';

/** Kilograms of load from which a partner's lorry offers its odometer. */
const HEAVY_LOAD = 3000;

/**
 * Each takes an equal share of its row through `flex: 1`, so two figures get half the width each
 * and three a third.
 */
function Statistic({ title, textContent }: SummaryFigure) {
  return (
    <View style={styles.statistic}>
      <Typography translatable lowerBeforeTranslate startCase size={12} color="muted_text">
        {title}
      </Typography>
      <Typography semiBold size={17}>
        {textContent}
      </Typography>
    </View>
  );
}

function SummaryCard() {
  const vehicleId = useCurrentVehicleId();
  const summary = useHistorySummary() ?? {};
  const spec = useSpecValue({ vehicleId });
  const { isElectricVehicle } = useIsElectricVehicle(vehicleId);
  const { getCalculatedEvEfficiency } = useGetCalculatedEvEfficiency(isElectricVehicle);
  // Lives only as long as the card: a new load swaps the card for the spinner, and the choice is
  // back at the odometer afterwards.
  const [source, setSource] = useState<DistanceSource>('Odometer');
  // The hook stands left of `&&` so that it's called whatever the build.
  const isPartners = useIsRudvalenVehicle({ vehicleId }) && isOrtexBuild;
  // A capacity of 3000 passes and 2999 doesn't, as number or numeric text. A missing one becomes
  // NaN, which fails the comparison.
  const hasOdometerChoice =
    isPartners && Number(spec?.max_load_capacity) >= HEAVY_LOAD && spec?.emmission_standard === 'bs6';

  // Some of the options are hooks, so this call has to run on every render, above the early
  // return. A partner's lighter vehicle still passes its `source`, though it shows no radio
  // buttons; for others it's undefined.
  const rows = getSummaryFigures(summary, {
    isElectricVehicle,
    fuel: useVehicleFuel({ vehicleId }),
    formatter: useUnitsWithDecimals(),
    isBranchManager: useIsBranchManager(),
    efficiency: getCalculatedEvEfficiency(
      summary.distance,
      summary.calibrated_kwh_consumed,
      spec?.battery_capacity,
      undefined,
    ),
    source: isPartners ? source : undefined,
    hasOdometerChoice,
  });
  // No figures means no card at all, rather than an empty white box.
  if (rows.length === 0) return null;

  return (
    <SheetCard testID="history-summary-card" style={styles.card}>
      {hasOdometerChoice && (
        <View style={[styles.row, styles.sources]}>
          {DISTANCE_SOURCES.map((name) => (
            <RadioButton key={name} label={name} checked={name === source} onPress={() => setSource(name)} />
          ))}
        </View>
      )}
      {rows.map((figures) => (
        <View key={figures[0]?.title} style={styles.row}>
          {figures.map((figure) => (
            <Statistic key={figure.title} {...figure} />
          ))}
        </View>
      ))}
    </SheetCard>
  );
}

/** The key figures of the replayed period. */
export function SummaryWidget({ onTryAgain }: { onTryAgain: () => void }) {
  // Before the store has this state neither flag is set, so the card is chosen and leaves itself
  // out if it finds no figures.
  const { loading, error } = useStateAtPath('vehicle.historySummary') ?? {};
  if (loading) return <LoadingCard height={100} />;
  if (!error) return <SummaryCard />;
  return (
    <SheetCard>
      <Title translatable>summary</Title>
      <FailureLine onTryAgain={onTryAgain} />
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  sources: { marginLeft: -10, marginVertical: -8 },
  statistic: { flex: 1 },
});
