import { StyleSheet } from 'react-native';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { getLevelColor } from '@/features/monitoring/fuel/getLevelColor';
import { useFuelTank } from '@/features/monitoring/fuel/hooks/useFuelTank';
import { ReadingAge, SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useShowTab } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { useTranslation } from '@/i18n';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LevelRow } from './LevelRow';

export function FuelCard() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const vehicleId = useCurrentVehicleId();
  const tags = useVehicleValue('tags', vehicleId) || [];
  const { ratio, amountText, capacityText, time } = useFuelTank(vehicleId);
  const showTab = useShowTab('FuelDetailsScreen');

  if (tags.some((tag) => tag.toLowerCase() === 'bad_fuel_sensor')) {
    return (
      <SheetCard style={styles.notice}>
        <AppIcon name="GF-fuel-station" size={35} color={colors.primary} />
        <Typography translate semiBold size={16} color="parked">
          Bad Fuel Sensor
        </Typography>
      </SheetCard>
    );
  }
  return (
    <SheetCard testID="fuel-card" title={t('fuel')} beside={<ReadingAge time={time} />} onPress={showTab}>
      <LevelRow
        ratio={ratio}
        color={getLevelColor(ratio, { high: colors.accent, middle: colors.minor, low: colors.danger })}
        percentText={Number.isFinite(ratio) ? `${Math.round(ratio * 100)} %` : '--'}
        levelText={amountText}
        capacityText={capacityText}
      />
    </SheetCard>
  );
}

const styles = StyleSheet.create({ notice: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
