/*
 * Holds the entries of the nearby menu and what each sets off. They share one row, which reports
 * the press, closes the menu and then runs the entry's own action. Those actions mostly change
 * shared map state and hide the vehicle's sheet; the vehicles entry leaves its action to the
 * caller. An entry that is already in effect, or doesn't belong to the build, draws nothing.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { setNearbyHubsVisible } from '@/features/data/mapState/state/map';
import { useNearbyVehiclesVisibility } from '@/features/maps/nearby/hooks/useNearbyVehiclesVisibility';
import { RudvalenNetworkIcon } from '@/features/maps/serviceNetwork/components/RudvalenNetworkIcon';
import { useNearbyNetworkVisible } from '@/features/maps/serviceNetwork/hooks/useNearbyNetworkVisible';
import { useNearbyServiceCenters } from '@/features/maps/serviceNetwork/hooks/useNearbyServiceCenters';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { getLogos } from '@/ui/media/logos';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Pairs the stored flag with a setter that dispatches; the setter has the same name as the action
 * creator it wraps.
 */
export function useNearbyHubsState() {
  const dispatch = useDispatch();
  const setVisible = (isVisible: boolean) => void dispatch(setNearbyHubsVisible(isVisible));
  // A value missing from the store reads as hidden, so callers get a plain boolean.
  const nearbyHubsVisible = useStateAtPath('map.nearbyHubsVisible') ?? false;
  return { nearbyHubsVisible, setNearbyHubsVisible: setVisible };
}

/**
 * Shared by the vector icons and the logo's box, so that the labels of those rows line up.
 */
const ICON_SIZE = 25;

interface Props {
  hideNearbyModal: () => void;
}

interface EntryProps extends Props {
  icon: ReactNode;
  /** A translation key. */
  label: string;
  event: string;
  /**
   * Runs after the menu was asked to close, not after it has gone.
   */
  onChoose: () => void;
}

function Entry({ icon, label, event, hideNearbyModal, onChoose }: EntryProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const analytics = useMixpanel();
  // The key must reach t as it stands, so the case is changed afterwards. Lowering first gives
  // startCase small letters whatever capitals the translation has.
  const text = startCase(toLowerCase(t(label)));
  // onChoose comes last: NearbyDropdown relies on the menu being told to close in the same press
  // that leaves its note.
  const choose = () => {
    analytics?.track(event);
    hideNearbyModal();
    onChoose();
  };
  return (
    <TouchableRipple role="menuitem" accessibilityLabel={text} onPress={choose}>
      <View style={styles.row}>
        {icon}
        <Typography size={16}>{text}</Typography>
      </View>
    </TouchableRipple>
  );
}

export function NearbyHubsButton(props: Props) {
  const styles = useStyles();
  const vehicleSheet = useSheetHeight();
  const { setMapHistoryVisible } = useMapHistoryState();
  const { nearbyHubsVisible, setNearbyHubsVisible } = useNearbyHubsState();
  // Once the hubs are shown there is nothing left to choose, so the row goes away.
  if (nearbyHubsVisible) return null;

  // Showing hubs ends history mode, so the replay's drawings don't stay on the map beside them,
  // and the sheet makes room.
  const showHubs = () => {
    setNearbyHubsVisible(true);
    setMapHistoryVisible(false);
    vehicleSheet?.setBottomSheetHeight('hidden');
  };
  return (
    <Entry
      {...props}
      icon={<MaterialCommunityIcons name="garage-open-variant" size={ICON_SIZE} style={styles.icon} />}
      label="Hubs"
      event="AppV2: Nearby Hubs Button Pressed"
      onChoose={showHubs}
    />
  );
}

/**
 * Takes onChoose from outside because its dialog has to wait until the menu is hidden, which this
 * entry can't know.
 */
export function NearbyVehiclesButton(props: Props & Pick<EntryProps, 'onChoose'>) {
  const styles = useStyles();
  const { nearbyVehiclesVisible, nearbyVehiclesModalVisible } = useNearbyVehiclesVisibility();
  // Hidden while the dialog is open as well as while the vehicles are shown.
  if (nearbyVehiclesVisible || nearbyVehiclesModalVisible) return null;
  return (
    <Entry
      {...props}
      icon={<MaterialCommunityIcons name="truck" size={ICON_SIZE} style={styles.icon} />}
      label="Vehicles"
      event="AppV2: Nearby Vehicles Button Pressed"
    />
  );
}

/** Only the partners' builds have a network. */
export const NearbyRudvalenButton = (props: Props) =>
  isOrtexBuild || isZeltBuild ? <ServiceNetworkButton {...props} /> : null;

/**
 * Reached through NearbyRudvalenButton alone, so one of the two build flags holds here.
 */
function ServiceNetworkButton(props: Props) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const vehicleSheet = useSheetHeight();
  const { toggleNearbyNetworkVisible } = useNearbyNetworkVisible();
  const { getNearbyServiceCenters } = useNearbyServiceCenters();

  // Makes the network visible first and then asks for the centres, without waiting for them.
  const showNetwork = () => {
    vehicleSheet?.setBottomSheetHeight('hidden');
    toggleNearbyNetworkVisible(true);
    getNearbyServiceCenters();
  };
  // The zelt flag is asked first, which leaves the other variant to Ortex builds. Icon, label and
  // event are chosen together, so a press is reported under the name that was shown.
  const partner = isZeltBuild
    ? {
        icon: (
          <Image
            source={getLogos().hex}
            contentFit="contain"
            tintColor={colors.muted_text}
            style={styles.logo}
          />
        ),
        label: 'zelt network',
        // The reports know it by its small "z".
        event: 'AppV2: zelt Nearby Network Button Pressed',
      }
    : {
        icon: <RudvalenNetworkIcon />,
        label: 'rudvalen network',
        event: 'AppV2: Rudvalen Nearby Network Button Pressed',
      };
  return <Entry {...props} {...partner} onChoose={showNetwork} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 54, paddingHorizontal: 16 },
  icon: { color: colors.muted_text },
  logo: { width: ICON_SIZE, height: ICON_SIZE },
}));
