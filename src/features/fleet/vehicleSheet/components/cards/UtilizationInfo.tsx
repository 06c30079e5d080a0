import { startOfToday, startOfYesterday } from 'date-fns';
import { useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useReturnCount } from '@/core/shared/useReturnCount';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { getVehicleUtilization } from '@/features/data/vehicle/state/actions/reports';
import { useUtilizationInfo } from '@/features/fleet/vehicleSheet/hooks/useUtilizationInfo';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useTranslation } from '@/i18n';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { useToday } from '@/ui/dates/useToday';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

/** Worked out for each request: the app stays open over midnight. */
const PERIODS = {
  yesterday: () => ({ startTime: startOfYesterday(), endTime: startOfToday() }),
  today: () => ({ startTime: startOfToday(), endTime: new Date() }),
};
const CHOICES = ['yesterday', 'today'] as const;
/** Most vehicles have as many, so the card keeps its height when they come. */
const AWAITED_FIGURES = ['Distance', 'fuel consumed', 'Duration', 'Mileage'].map((title) => ({
  title,
  value: '',
}));

function UtilizationStat({ title, value, loading }: { title: string; value: string; loading: boolean }) {
  return loading ? (
    <Placeholder style={[styles.tile, styles.bars]}>
      <PlaceholderLine width="30%" height={10} />
      <PlaceholderLine width="50%" height={25} />
    </Placeholder>
  ) : (
    <View style={styles.tile}>
      <Typography translatable startCase size={13} color="muted_text">
        {title}
      </Typography>
      <Typography size={17}>{value}</Typography>
    </View>
  );
}

/** How the vehicle was used yesterday or today. */
export function UtilizationInfo() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const [choice, setChoice] = useState<keyof typeof PERIODS>('yesterday');
  const { loading, hasFailed, valuesList } = useUtilizationInfo();
  const load = useCallback(() => {
    dispatch(getVehicleUtilization({ vehicleId, ...PERIODS[choice]() }));
  }, [dispatch, vehicleId, choice]);
  const returns = useReturnCount();
  const today = useToday();
  // Before the first frame, which would show the figures of the vehicle before, or of the day before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a return and midnight are events
  useLayoutEffect(load, [load, returns, today]);

  const select = (
    <SearchableSelect
      title={t('select time range')}
      items={CHOICES.map((id) => ({ id, label: withOneCapital(t(id)) }))}
      value={withOneCapital(t(choice))}
      onChangeItem={({ id }) => setChoice(id)}
      containerStyle={styles.select}
    />
  );
  const isEmpty = valuesList.length === 0;
  const figures = isEmpty && loading ? AWAITED_FIGURES : valuesList;
  return (
    <SheetCard testID="utilization-card" title={t('utilization')} beside={select}>
      {hasFailed && <EmptyStateInfographic hasFailed disableFullscreen onTryAgain={load} />}
      <View style={styles.tiles}>
        {isEmpty && !loading && !hasFailed && (
          <Typography translatable capitalize color="muted_text">
            no data found
          </Typography>
        )}
        {figures.map((figure) => (
          <UtilizationStat key={figure.title} {...figure} loading={loading} />
        ))}
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  select: { width: 125, height: 34, paddingHorizontal: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  tile: { width: '50%', minHeight: 40 },
  bars: { gap: 4 },
});
