import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity, View } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useOpenAlertOfVehicle } from '@/features/data/alertLogs/hooks/useOpenAlertOfVehicle';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { RefillText } from '../RefillText';
import { AlertIcon } from './AlertIcon';
import { AlertTags } from './AlertTags';
import { EventFigures } from './EventFigures';

const ACCENTS: Partial<Record<string, ColorRole>> = { fuel_chori: 'danger', venting: 'venting' };

interface AlertCardProps {
  data: TankEvent;
  showFillingLogModal?: (alertId: string, previousValue: number | null | undefined) => void;
}

/** One fuel event. */
export function AlertCard({ data, showFillingLogModal }: AlertCardProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const fuel = useVehicleFuel({ vehicleId: useCurrentVehicleId() });
  const openAlert = useOpenAlertOfVehicle();
  const { id, type, amount, address } = data;
  const logged = data.actual_filling?.value;
  const takesLog = type === 'fuel_bhara' || type === 'fuel_chori';

  return (
    <View testID="tank-event" style={styles.card}>
      <TouchableOpacity role="button" onPress={() => openAlert(data)} style={styles.content}>
        <View style={[styles.top, takesLog && styles.besideButton]}>
          <AlertIcon data={data} iconSize={15} />
          {type !== 'fuel_sensor_open' && (
            <Typography semiBold size={17} color={ACCENTS[type ?? ''] ?? 'primary'}>
              {fuel.getVolume(amount)}
            </Typography>
          )}
          <AlertTags data={data} />
        </View>
        <Typography>{address || '--'}</Typography>
        <EventFigures data={data} fuel={fuel} />
        <RefillText data={data} />
      </TouchableOpacity>
      {/* Beside the card and not in it, where screen readers couldn't reach it. */}
      {takesLog && (
        <TouchableOpacity
          role="button"
          aria-label={t('Add Filling Log')}
          onPress={() => showFillingLogModal?.(id, logged)}
          style={styles.button}
        >
          <MaterialCommunityIcons
            name={logged === null || logged === undefined ? 'plus-circle' : 'pencil-circle'}
            size={20}
            style={styles.buttonIcon}
          />
        </TouchableOpacity>
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { borderBottomWidth: 1, borderColor: colors.border },
  content: { gap: 2, paddingTop: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  besideButton: { marginRight: 26 },
  button: { position: 'absolute', top: 0, right: -12, padding: 12 },
  buttonIcon: { color: colors.primary },
}));
