import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { getTimeSince } from '@/core/format/duration';
import { replaceUnderScore } from '@/core/format/text';
import {
  useCurrentVehicleId,
  useOwnAccountValue,
  useSpecValue,
  useVehicleValue,
} from '@/core/store/selectors';
import { ChargingTime } from '@/features/data/vehicle/components/ChargingTime';
import {
  DREVANT_URL,
  getFuelSavingModes,
  ORTEX_DREVANT_URL,
} from '@/features/fleet/vehicleSheet/drivingModes';
import { ReadingAge, SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useShowTab } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getVehicleStatusColor } from '@/ui/theme/vehicleStatusColor';

function DrivingMode({ vehicleId }: { vehicleId: string | undefined }) {
  const isShown = useOwnAccountValue('config.ui.showLiveDrv');
  const mode = useVehicleValue('state_params.drevant_mode_meta.mode_msg', vehicleId);
  const manufacturer = useSpecValue({ vehicleId })?.manufacturer;
  const label = mode && getFuelSavingModes(manufacturer)[mode];
  if (!isShown || !label) return null;
  const isPartner = isOrtexBuild || manufacturer === 'rudvalen';
  return (
    <View style={styles.row}>
      <Image
        source={isPartner ? ORTEX_DREVANT_URL : DREVANT_URL}
        contentFit="contain"
        style={{ width: isPartner ? 40 : 20, height: 20 }}
      />
      <Typography semiBold>{`${label} Mode`}</Typography>
    </View>
  );
}

export function MovingStatusCard() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const vehicleId = useCurrentVehicleId();
  const state = useVehicleValue('status_object.state', vehicleId);
  const { sp, timestamp } = useVehicleValue('last_state', vehicleId) || {};
  const timeSince = useVehicleValue('timeSince', vehicleId);
  const showMap = useShowTab('MapScreen');
  const stateKey = state === 'NO_FIX' ? 'no_gps' : state?.toLowerCase();

  return (
    <SheetCard
      testID="moving-status-card"
      title={t('moving status')}
      beside={<ReadingAge time={timestamp} />}
      onPress={showMap}
    >
      <View>
        <ConfigText.Speed semiBold size={18}>
          {state === 'MOVING' || state === 'ON' ? sp : '-'}
        </ConfigText.Speed>
        <Typography color="muted_text">
          <Typography
            semiBold
            size={16}
            style={{ color: state ? getVehicleStatusColor(state, colors) : colors.text }}
          >
            {stateKey ? replaceUnderScore(toUpperCase(t(stateKey))) : '--'}
          </Typography>{' '}
          {state === 'CHARGING' ? (
            <ChargingTime vehicleId={vehicleId} />
          ) : (
            timeSince && `${withOneCapital(t('since'))} ${getTimeSince(timeSince)}`
          )}
        </Typography>
      </View>
      {(state === 'MOVING' || state === 'IDLING') && <DrivingMode vehicleId={vehicleId} />}
    </SheetCard>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
