import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { isPlace } from '@/core/geo/toCoordinate';
import { Marker } from '@/platform/map';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useNearbyNetworkState } from '../hooks/useNearbyNetworkState';

/** The markers of the dealers and workshops that the sheet lists. */
export function NearbyRudvalenServiceHubs() {
  const styles = useStyles();
  const { nearbyServiceAccounts, visible } = useNearbyNetworkState();
  if (!visible) return null;
  return nearbyServiceAccounts.map(
    ({ id, display_name, locationCoordinates }) =>
      isPlace(locationCoordinates) && (
        <Marker key={id} coordinate={locationCoordinates} title={display_name} testID="service-marker">
          <View style={styles.badge}>
            <MaterialCommunityIcons name="hammer-wrench" size={23} style={styles.icon} />
          </View>
        </Marker>
      ),
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  badge: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.primary,
    backgroundColor: colors.background,
  },
  icon: { color: colors.primary },
}));
