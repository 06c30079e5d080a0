/*
 * Lays out a vehicle's running figures as labels over values, two to a row. The values are read
 * from the store by the given id and formatted here, so Figure gets finished strings. A missing
 * figure takes no space, and those after it move up.
 */
import { StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { groupDigits } from '@/core/format/numbers';
import { useIsAmericanApi, useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { useUnits } from '@/core/units/UnitsProvider';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <Typography size={12} color="muted_text" numberOfLines={1}>
      {label}
    </Typography>
    <Typography semiBold size={15}>
      {value}
    </Typography>
  </View>
);

/** How far and how long a vehicle has run; in the first partner's build also its dataset. */
export function SummaryFigures({ vehicleId }: { vehicleId?: string }) {
  const { t } = useTranslation();
  const { Distance } = useUnits();
  const isAmerican = useIsAmericanApi();
  // The record is tested, not the reading in it: an odometer at 0 km still shows, whereas 0 engine
  // hours are left out.
  const odometer = useVehicleValue('odom', vehicleId);
  const hours = useVehicleValue('engine_info.total_engine_hours.value', vehicleId);
  // Typed loosely enough that it need not be a string, hence the type check before it is shown.
  const dataset = useSpecValue({ vehicleId, key: 'spec_config_id' });

  return (
    <View style={styles.row}>
      {odometer ? (
        <Figure
          label={startCase(t('odometer'))}
          value={Distance(odometer.vehicle_odo_km, { stringFormat: '<value> <unit>', withCommas: true })}
        />
      ) : null}
      {hours ? (
        <Figure
          label={startCase(t('engine hours'))}
          value={`${groupDigits(Math.round(hours), isAmerican ? 'american' : 'indian')} ${t('hours')}`}
        />
      ) : null}
      {isOrtexBuild && typeof dataset === 'string' && dataset ? (
        <Figure label="Dataset ID" value={dataset} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, marginTop: 4 },
  figure: { width: '50%' },
});
