/*
 * Floats a button over the vehicle list that opens either the fleet map or the list of hubs,
 * depending on the fleet's size. An OEM account without a chosen dealer first gets a dealer
 * picker, and goes on to the map from there. The button's icon, label and route all come from one
 * target, so they change together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useOTV } from '@/core/access/territory';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { navigate } from '@/core/navigation/navigation';
import { setSelectedAccount } from '@/features/customers/accounts/state/accountSearch';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { AccountListModal } from '@/features/fleet/fleetMap/components/AccountListModal';
import { useSelectDealer } from '@/features/fleet/fleetMap/hooks/useSelectDealer';
import { useVehicleCount } from '@/features/fleet/vehicleList/hooks/useVehicleCount';
import { useVehicleListFilters } from '@/features/fleet/vehicleList/hooks/useVehicleListFilters';
import { useTranslation } from '@/i18n';
import { AnimatedFAB } from '@/ui/controls/AnimatedFAB';
import { withOneCapital } from '@/ui/text/textCase';

/** A larger fleet is too much for one map, and is looked at hub by hub. */
const LARGEST_FLEET_ON_MAP = 5000;

const FLEET_MAP = { route: 'ClusterMapScreen', icon: 'map-outline', label: 'map view' } as const;
const HUBS = { route: 'HubsListScreen', icon: 'map-marker-radius-outline', label: 'geofence' } as const;

/** Leads from the list to the fleet's map. A maker sees one dealer's vehicles there, and picks the dealer first. */
export function ClusterMapButton() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const isFocused = useIsFocused();
  const { isOemAccount, makeOnlyOtvVisible } = useOTV();
  const { dispatchFilter } = useOTVTabSelected();
  const { filtersAvailable, dealer_name_ids } = useVehicleListFilters();
  const selectDealer = useSelectDealer();
  const [isPickingDealer, setPickingDealer] = useState(false);
  // Exactly 5000 vehicles still open the map, 5001 lead to the hubs. OEM accounts are exempt
  // whatever their count.
  const isLargeFleet = useVehicleCount() > LARGEST_FLEET_ON_MAP && !isOemAccount;
  const target = isLargeFleet ? HUBS : FLEET_MAP;
  const needsDealer = isOemAccount && dealer_name_ids.length === 0;
  const label = withOneCapital(t(target.label));

  // Runs again each time the screen regains focus, so an account selected elsewhere is cleared as
  // long as no dealer is in the filters.
  useEffect(() => {
    if (isFocused && needsDealer) dispatch(setSelectedAccount([]));
  }, [dispatch, isFocused, needsDealer]);

  const open = () => {
    analytics?.track('AppV2: All Vehicles Map Screen Opened');
    // Returning here holds back the navigation until a dealer has been picked.
    if (needsDealer) return setPickingDealer(true);
    // Comparing by identity works because `target` is one of the two constants above. The filter
    // is set before navigating, so the map doesn't start without it.
    if (target === FLEET_MAP && makeOnlyOtvVisible) dispatchFilter({ otv: true });
    navigate(target.route);
  };

  return (
    <>
      <AnimatedFAB
        icon={target.icon}
        label={label}
        accessibilityLabel={label}
        uppercase={false}
        onPress={open}
        // The soot load's filter doesn't raise it, so it must lie over that filter's bar.
        style={{ right: 12, bottom: filtersAvailable ? 65 : 15, zIndex: 1 }}
      />
      {isPickingDealer && (
        <AccountListModal
          onSelectItem={(dealer) => {
            selectDealer(dealer);
            // The route can be fixed here: the picker opens only for OEM accounts, and for these
            // `isLargeFleet` is false, so the target is the map.
            navigate('ClusterMapScreen');
            setPickingDealer(false);
          }}
          onUnmount={() => setPickingDealer(false)}
        />
      )}
    </>
  );
}
