import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const NO_BREAK = '\u00a0';
/** With the marker, which makes its line a little higher. */
const HEIGHT = 19;

export function NearbyHubs({ vehicleId = '' }: { vehicleId?: string }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { getDistance } = useUnitsWithDecimals();
  const hub = useSelector(({ nearbyGeofences }: AppState) => nearbyGeofences?.geofences?.[vehicleId]?.[0]);
  const metres = hub?.distance;
  if (!hub?.hub_id || typeof metres !== 'number' || !Number.isFinite(metres)) return null;

  const relation =
    metres === 0 ? t('In') : `${getDistance(metres / 1000)}${NO_BREAK}${toLowerCase(t('from'))}`;
  return (
    <Typography size={13} color="lightBlack" numberOfLines={2} style={{ lineHeight: 18 }}>
      <MaterialCommunityIcons name="map-marker-outline" size={15} color={colors.muted_text} />
      {`${NO_BREAK}${relation} ${hub.hub_name || '--'}`}
    </Typography>
  );
}

interface Props {
  vehicleId?: string;
  /** The look-up is yet to be sent, and what lies below should not move when it is. */
  keepsPlace?: boolean;
}

/** Where a vehicle that has ever reported stands to its nearest hub. */
export function InGeofenceData({ vehicleId = '', keepsPlace = false }: Props) {
  const hasReported = useSelector(({ vehicle }: AppState) =>
    Boolean(vehicle?.vehicleList.hashedVehicles[vehicleId]?.last_state?.timestamp),
  );
  const isAwaited = useSelector(({ nearbyGeofences }: AppState) =>
    Boolean(nearbyGeofences?.loading && !nearbyGeofences.geofences?.[vehicleId]),
  );
  const wasAsked = useSelector(({ nearbyGeofences: state }: AppState) =>
    Boolean(state && (state.loading || state.loaded || state.error)),
  );
  if (!hasReported) return null;
  if (keepsPlace && !wasAsked) return <View style={{ height: HEIGHT }} />;
  if (!isAwaited) return <NearbyHubs vehicleId={vehicleId} />;
  return (
    <Placeholder>
      <PlaceholderLine width="40%" height={HEIGHT} />
    </Placeholder>
  );
}
