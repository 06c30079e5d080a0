/*
 * Shows the result of the last vehicle search as cards in a sheet, each with a plate, a status and
 * a distance. The entries come from the store through useNearbyVehicles, and NearbyVehicles mounts
 * the list only while the visibility flag is set. Closing the sheet turns that flag off and leaves
 * the search result as it is.
 */
import { StyleSheet } from 'react-native';
import { getTimeSince } from '@/core/format/duration';
import { getShowableString } from '@/core/format/text';
import { translateAndFormatString } from '@/core/format/translateAndFormatString';
import type { NearbyVehicleEntry } from '@/features/data/vehicle/types/nearby';
import { useNearbyVehicles } from '@/features/maps/nearby/hooks/useNearbyVehicles';
import { useNearbyVehiclesVisibility } from '@/features/maps/nearby/hooks/useNearbyVehiclesVisibility';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getVehicleStatusColor } from '@/ui/theme/vehicleStatusColor';
import { MapLayoutBottomSheetList } from '../frame/MapLayoutBottomSheetList';
import { NearbyCard } from '../frame/NearbyCard';

/**
 * The status is a text nested in a smaller one, so both run on in a single line while the status
 * keeps its own size and colour. Without timeSince the line ends after the status.
 */
function NearbyVehicleStatus({ status, timeSince }: Pick<NearbyVehicleEntry, 'status' | 'timeSince'>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <Typography size={12} color="text">
      <Typography semiBold size={16} style={[styles.state, { color: getVehicleStatusColor(status, colors) }]}>
        {translateAndFormatString(getShowableString(status), t, {
          lowerBeforeTranslate: true,
          toUpperCase: true,
        })}
      </Typography>
      {timeSince && `  ${withOneCapital(t('since'))} ${getTimeSince(timeSince)}`}
    </Typography>
  );
}

/**
 * An empty or absent plate shows as "--" on the plate itself, while the card's label gets the
 * value as it came. The card also receives the location and the distance, so the children hold
 * just what is particular to a vehicle.
 */
function NearbyVehicle({ vehicle }: { vehicle: NearbyVehicleEntry }) {
  const { plate, status, timeSince, location, distanceFromVehicle } = vehicle;
  return (
    <NearbyCard testID="nearby-vehicle" place={location} label={plate} distance={distanceFromVehicle}>
      <Plate plate={plate || '--'} />
      <NearbyVehicleStatus status={status} timeSince={timeSince} />
    </NearbyCard>
  );
}

export function NearbyVehiclesList() {
  const { t } = useTranslation();
  // A search made around another vehicle reads as an empty list here, so a change of focus brings
  // up the warning below and no stale cards.
  const { nearbyVehicles } = useNearbyVehicles();
  // NearbyVehiclesMarkers depends on the same flag in the store, so closing the sheet also removes
  // the markers of the found vehicles.
  const { setNearbyVehiclesVisible } = useNearbyVehiclesVisibility();
  return (
    <MapLayoutBottomSheetList
      title={withOneCapital(t('nearby vehicles'))}
      onCloseBottomSheet={() => setNearbyVehiclesVisible(false)}
    >
      {nearbyVehicles.map((vehicle) => (
        <NearbyVehicle key={vehicle.id} vehicle={vehicle} />
      ))}
      {nearbyVehicles.length === 0 && <AlertBox type="warning" text="no nearby vehicles" />}
    </MapLayoutBottomSheetList>
  );
}

const styles = StyleSheet.create({ state: { letterSpacing: 0.5 } });
