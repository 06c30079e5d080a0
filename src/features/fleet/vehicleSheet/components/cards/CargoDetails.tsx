import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useUnits } from '@/core/units/UnitsProvider';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { ReadingAge, SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useTranslation } from '@/i18n';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const CARGO_FIELDS = ['cargo_humidity', 'cargo_temperature', 'cargo_temp_sensor_battery_percent'];

/** A sensor that tells no value is a sensor all the same. */
export const useCanAccessCargoDetails = (vehicleId = '') =>
  useSelector(({ vehicle }: AppState) => {
    const record = vehicle?.vehicleList.hashedVehicles[vehicleId] ?? {};
    return CARGO_FIELDS.some((field) => field in record);
  });

interface UnitCargoViewProps {
  iconName: GlyphName;
  title: string;
  value: number | string | undefined;
  unit: string;
  /** Of the icon. */
  style?: StyleProp<TextStyle>;
}

function UnitCargoView({ iconName, title, value, unit, style }: UnitCargoViewProps) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.block}>
      <AppIcon name={iconName} size={24} color={colors.primary} style={style} />
      <View>
        <Typography>
          <Typography semiBold size={16}>
            {value ?? '--'}
          </Typography>
          {` ${unit}`}
        </Typography>
        <Typography size={12} color="muted_text">
          {title}
        </Typography>
      </View>
    </View>
  );
}

export function CargoDetails() {
  const { t } = useTranslation();
  const { Temperature } = useUnits();
  const celsius = useCurrentVehicleField('cargo_temperature');
  const humidity = useCurrentVehicleField('cargo_humidity');
  const battery = useCurrentVehicleField('cargo_temp_sensor_battery_percent');
  const time = useCurrentVehicleField('cargoLastUpdatedTime');
  return (
    <SheetCard testID="cargo-card" title={t('Cargo Details')} beside={<ReadingAge time={time} />}>
      <View style={styles.row}>
        <UnitCargoView
          iconName="cargo_temprature"
          title="Temperature"
          value={Number.isFinite(celsius) ? Temperature(celsius, { decimalPlaces: 2 }) : undefined}
          unit={Temperature.unit.symbol}
        />
        <UnitCargoView iconName="cargo_humidity" title="Humidity" value={humidity} unit="%" />
        <UnitCargoView
          iconName="cargo_battery_sensor"
          title="Sensor Battery"
          value={battery}
          unit="%"
          style={styles.upright}
        />
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  block: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  upright: { transform: [{ rotate: '270deg' }] },
});
