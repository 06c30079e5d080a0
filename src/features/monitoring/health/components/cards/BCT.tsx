/*
 * Shows the battery's context and forecast ranges side by side on a card that opens the graph
 * screen, with the ideal range and last update below. useBatteryTemperature drives it: its flags
 * choose between placeholder, failure line, a message about insufficient data and the card itself.
 * A retry after a failure goes through useHealthAlgosRefresh.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { showRange } from '@/features/monitoring/health/batteryTemperature/texts';
import { useBatteryTemperature } from '@/features/monitoring/health/hooks/useBatteryTemperature';
import { useHealthAlgosRefresh } from '@/features/monitoring/health/hooks/useHealthAlgosRefresh';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BctPlaceholder } from './BctPlaceholder';
import { Card } from './Card';
import { EvStatistics } from './EvStatistics';

/**
 * The label takes a fixed 27% of the width and the text the remainder, so the texts of facts in a
 * column start at the same place.
 */
function Fact({ label, text }: { label: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography translatable startCase size={12} color="darkGrey" style={styles.label}>
        {label}
      </Typography>
      <Typography size={12} color="colorBlack" style={styles.rest}>
        {text}
      </Typography>
    </View>
  );
}

/** The coolant temperature of an electric vehicle's battery: what it has been, and what it will be. */
export function BCT() {
  const styles = useStyles();
  const refresh = useHealthAlgosRefresh();
  const { loader, hasFailed, hasContext, context, forecast, idealRange, unit, lastUpdate } =
    useBatteryTemperature();
  // The order matters: loading hides an earlier failure, and a failure is told before the data is
  // judged insufficient.
  if (loader) return <BctPlaceholder />;
  if (hasFailed) return <FailureLine onTryAgain={refresh} />;
  // Guards the card below, which reads context.alert and context.range without a check of its own.
  if (!hasContext) {
    return (
      <Typography translatable startCase semiBold style={styles.message}>
        BCT.insufficient_message
      </Typography>
    );
  }

  // A missing forecast leaves an empty view with flex 1 in its place, so the context block keeps
  // its half of the width. The arrow has no press handler of its own, since the whole card is the
  // button.
  return (
    <Card heading="BCT.battery_temparature_forecasting" onPress={() => navigate('BctGraphScreen')}>
      <View style={styles.halves}>
        <EvStatistics
          title={context.alert}
          sectitle="BCT.context_range"
          value={showRange(context.range, unit)}
          health={context.health}
        />
        {forecast ? (
          <EvStatistics
            title={forecast.alert}
            sectitle="BCT.forecast_range"
            value={showRange(forecast.range, unit)}
            health={forecast.health}
          />
        ) : (
          <View style={styles.rest} />
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.facts}>
          <Fact label="BCT.ideal_range" text={`${idealRange.join(' - ')} ${unit}`} />
          <Fact label="BCT.last_updated" text={lastUpdate} />
        </View>
        <MaterialCommunityIcons name="chevron-right-circle" size={25} style={styles.arrow} />
      </View>
    </Card>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  message: { textAlign: 'center' },
  halves: { flexDirection: 'row', gap: 10 },
  row: { flexDirection: 'row' },
  facts: { flex: 1, gap: 4 },
  label: { width: '27%' },
  rest: { flex: 1 },
  arrow: { alignSelf: 'flex-end', color: colors.primary },
}));
