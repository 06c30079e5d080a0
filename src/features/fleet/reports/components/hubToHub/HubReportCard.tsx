import { View } from 'react-native';
import { getShowableString } from '@/core/format/text';
import { navigate } from '@/core/navigation/navigation';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import { getHubToHubReportAverageSpeed } from '@/features/fleet/reports/averageSpeed';
import { useEVmileageModifyHook } from '@/features/fleet/reports/hooks/useEVmileageModifyHook';
import { showDuration, totalsOfTrip } from '@/features/fleet/reports/totals';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CardPlaceholder } from '../CardPlaceholder';
import { ExceptionsButton } from '../ExceptionsButton';
import { PlateOrDashes } from '../PlateOrDashes';
import { ReportCard } from '../ReportCard';
import { StatRow } from '../StatRow';

const AMBER = '#E8BD0D';

function HubBox({ name, time }: { name?: string; time?: number }) {
  const styles = useStyles();
  return (
    <View style={styles.hub}>
      <Typography semiBold size={15} numberOfLines={2}>
        {getShowableString(name)}
      </Typography>
      {time ? (
        <ConfigText.Date size={11.5} color="muted_text">
          {time}
        </ConfigText.Date>
      ) : null}
    </View>
  );
}

/** A trip from one hub to another, or back to the same; it opens the trip's details. */
export function HubReportCard({ data }: { data: HubReportRow }) {
  const styles = useStyles();
  const { getDistance, getSpeed } = useUnitsWithDecimals();
  const { getFuel, getMileage } = useVehicleFuel({ vehicleId: data.vehicle_id, specId: data.spec_id });
  const { modifiedData: totals, FUELLABEL, MILEAGELABEL } = useEVmileageModifyHook(totalsOfTrip(data));
  const open = (bottomSheetOpen: boolean) => navigate('ReportDetailsScreen', { data, bottomSheetOpen });

  return (
    <ReportCard
      testID="hub-report-card"
      onPress={() => open(false)}
      action={
        data.exceptions ? <ExceptionsButton count={data.exceptions} onPress={() => open(true)} /> : null
      }
    >
      <PlateOrDashes plate={data.vehicle_plate} />
      <View style={styles.way}>
        <HubBox name={data.start_hub} time={data.start_time} />
        <View style={styles.between}>
          <Typography size={12}>{showDuration(data.total_time)}</Typography>
          <AppIcon name="right-arrow-2" size={18} color={AMBER} />
          <Typography size={12} semiBold>
            {getDistance(totals.distance)}
          </Typography>
        </View>
        <HubBox name={data.end_hub} time={data.end_time} />
      </View>
      <StatRow
        stats={[
          [FUELLABEL, getFuel(totals.fuel_consumed)],
          [MILEAGELABEL, getMileage(totals.mileage)],
          ['average speed', getSpeed(getHubToHubReportAverageSpeed(data))],
        ]}
      />
    </ReportCard>
  );
}

export const HubReportCardPlaceholder = () => (
  <CardPlaceholder
    outline={[
      [18, 35],
      [54, 39, 14, 39],
      [34, 32, 32, 32],
    ]}
  />
);

const useStyles = makeThemedStyles(({ colors }) => ({
  way: { flexDirection: 'row', gap: 4 },
  hub: {
    flex: 1,
    justifyContent: 'center',
    gap: 2,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.lavenderBlush,
  },
  between: { minWidth: 62, alignItems: 'center', justifyContent: 'center' },
}));
