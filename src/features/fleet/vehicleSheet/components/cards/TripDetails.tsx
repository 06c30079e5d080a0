import { View } from 'react-native';
import { useUnits } from '@/core/units/UnitsProvider';
import { useTripValues } from '@/features/fleet/vehicleSheet/hooks/useTripValues';
import { describeTrip, NO_DISTANCE, ON_GOING, ONGOING } from '@/features/fleet/vehicleSheet/tripValues';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

function PointText({ text, colorVariant = 'muted_text' }: { text: string; colorVariant?: ColorRole }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={[styles.point, { borderColor: colors[colorVariant] }]}>
      <Typography semiBold color={colorVariant}>
        {text || '-'}
      </Typography>
    </View>
  );
}

/** How far the vehicle has come on the trip that was planned for it. */
export function TripDetails() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const trip = useTripValues();
  const { distanceText, percentageText } = describeTrip(trip, useUnits().Distance);
  const share = (trip.schCoveredPercentage ?? 0) / 100;

  if (trip.tripStatus !== ON_GOING) {
    return (
      <SheetCard testID="trip-card" title={t('trip details')}>
        <Typography translatable capitalize color="lightBlack" style={styles.status}>
          {distanceText}
        </Typography>
      </SheetCard>
    );
  }
  return (
    <SheetCard testID="trip-card" title={t('trip details')}>
      <View>
        {distanceText !== NO_DISTANCE && (
          <Typography semiBold size={16} style={styles.centred}>
            {distanceText}
          </Typography>
        )}
        <View style={styles.way}>
          <PointText text="S" colorVariant="primary" />
          <ProgressBar progress={share} color={share ? colors.good : colors.text_muted} style={styles.bar} />
          <PointText text="D" />
        </View>
        {percentageText === ONGOING ? (
          <Typography translatable toUpper semiBold color="good" style={styles.centred}>
            {percentageText}
          </Typography>
        ) : (
          <Typography style={styles.centred}>{percentageText}</Typography>
        )}
        <View style={styles.ends}>
          <Typography color="muted_text" style={styles.source}>
            {trip.routeSource}
          </Typography>
          <Typography color="muted_text" style={styles.destination}>
            {trip.routeDestination}
          </Typography>
        </View>
      </View>
      {distanceText === NO_DISTANCE && <AlertBox type="error" text={NO_DISTANCE} />}
    </SheetCard>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  status: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.lightBackground,
  },
  centred: { textAlign: 'center' },
  way: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bar: { flex: 1, height: 8, borderRadius: 4 },
  point: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 14,
  },
  ends: { flexDirection: 'row', gap: 100 },
  source: { flex: 1 },
  destination: { flex: 1, textAlign: 'right' },
}));
