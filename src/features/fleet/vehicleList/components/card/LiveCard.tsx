/*
 * Draws the full card of one vehicle and opens its screens. The card gathers access rights and the
 * selected tab, then hands vehicleId to small pieces that read the store for themselves. Pressing
 * the card leads to the map, while the two counts in the foot lead to the fault code and health
 * screens, all through the one openVehicle function.
 */
import { Pressable, View } from 'react-native';
import { useCanAccessChildAccounts, useCanAccessTripDetails } from '@/core/access/accountFlags';
import { useCanAccessPage } from '@/core/access/pages';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { InGeofenceData } from '@/features/data/vehicle/components/InGeofenceData';
import { ConnectedLastUpdated } from '@/features/data/vehicle/components/LastUpdated';
import { Spec } from '@/features/data/vehicle/components/Spec';
import { ConnectedvehicleStatus } from '@/features/data/vehicle/components/VehicleStatus';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { useOpenVehicle } from '@/features/fleet/vehicleMap/hooks/useOpenVehicle';
import { AppIcon } from '@/ui/icons/AppIcon';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ChildAccount } from './ChildAccount';
import { ConnectedConnectionInfo } from './ConnectionInfo';
import { ConnectedFaultCodes } from './FaultCodes';
import { OdometerAndFuel } from './OdometerAndFuel';
import { TripIcon } from './TripIcon';
import { ConnectedVehicleHealth } from './VehicleHealth';
import { ConnectedVehicleSpeed } from './VehicleSpeed';

/**
 * Both props should keep their identity between renders: VehicleCard is memoised and passes them
 * on unchanged, so a fresh payload object redraws the card even when its content is the same.
 */
export interface VehicleCardProps {
  vehicleId: string;
  /** The list's query, which the vehicle's map hands on to its share link. */
  getVehicleListpayload: VehicleListQuery;
}

/** Reads nothing of the vehicle itself: each piece selects its own fields, so a live position redraws only those. */
export function LiveCard({ vehicleId, getVehicleListpayload }: VehicleCardProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // These hooks concern the account, the page rights and the tab, not this vehicle, so a change in
  // them redraws the whole card.
  const { OTVSelected } = useOTVTabSelected();
  const { canAccessPage } = useCanAccessPage();
  const { canAccessChildAccounts } = useCanAccessChildAccounts();
  const canAccessTripDetails = useCanAccessTripDetails();
  const openVehicle = useOpenVehicle('AppV2: Vehicle Select');

  // The payload is cloned at the moment of the press. The map thus holds a copy of its own, and
  // changes to either object can't reach the other. Cloning here and not while rendering spares
  // the work for cards that nobody presses.
  const openMap = () =>
    openVehicle({
      vehicleId,
      screen: 'MapScreen',
      isOTVSelected: OTVSelected,
      params: { getVehicleListpayload: structuredClone(getVehicleListpayload) },
    });

  // The pill is a sibling before the Pressable, not a child, because the card hides its overflow
  // and would cut off the half above its edge. Inside the card the counts are Pressables of their
  // own: the innermost one takes the touch, so pressing a count doesn't open the map as well.
  return (
    <>
      <ConnectedConnectionInfo vehicleId={vehicleId} />
      <Pressable
        role="link"
        onPress={openMap}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <ConnectedVehicleHealth vehicleId={vehicleId} />
        <View style={styles.body}>
          <View style={styles.columns}>
            <View style={styles.identity}>
              <Spec keepsPlace vehicleId={vehicleId} />
              <View style={styles.plateRow}>
                <ConnectedPlate vehicleId={vehicleId} />
                {canAccessTripDetails && <TripIcon vehicleId={vehicleId} />}
                {OTVSelected && <AppIcon name="otv_vehicle" size={25} color={colors.otvIconBackground} />}
              </View>
              <OdometerAndFuel vehicleId={vehicleId} />
              {canAccessChildAccounts && <ChildAccount vehicleId={vehicleId} />}
            </View>
            <View style={styles.state}>
              <ConnectedvehicleStatus vehicleId={vehicleId} variant="card" />
              <ConnectedVehicleSpeed vehicleId={vehicleId} />
            </View>
          </View>
          <InGeofenceData keepsPlace vehicleId={vehicleId} />
          <View style={styles.foot}>
            <ConnectedLastUpdated vehicleId={vehicleId} variant="card" />
            {canAccessPage('vehicle_health') && (
              <ConnectedFaultCodes
                vehicleId={vehicleId}
                openFaults={() => openVehicle({ vehicleId, screen: 'FaultCodeScreen' })}
                openIssues={() => openVehicle({ vehicleId, screen: 'VehicleHealthScreen' })}
              />
            )}
          </View>
        </View>
      </Pressable>
    </>
  );
}

/**
 * The hidden overflow also rounds the corners of the health strip, which has no radius itself. The
 * columns share what the gap leaves in the ratio 58 to 42: of 306, the gap takes 6, identity gets
 * 174 and state 126. The foot's minimum of 23 equals the height of a count bubble, so cards
 * without counts keep the same foot. The pressed style comes after the card style in the array and
 * so replaces its background.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { flexDirection: 'row', borderRadius: 12, overflow: 'hidden', backgroundColor: colors.background },
  pressed: { backgroundColor: colors.primarySuperLight },
  body: { flex: 1, gap: 6, paddingTop: 12, paddingBottom: 10, paddingHorizontal: 12 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  identity: { flex: 58, gap: 2 },
  plateRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  state: {
    flex: 42,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 10,
    backgroundColor: colors.paleWhite,
  },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 23, rowGap: 4 },
}));
