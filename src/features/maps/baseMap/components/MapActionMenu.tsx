import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { useTranslation } from '@/i18n';
import { MapAction, type MapActionProps } from '@/ui/map/MapAction';
import { useTerritory } from '../hooks/useTerritory';

const TOGGLES = {
  showServiceArea: { marsolvIcon: 'otv_vehicle', size: 30, accessibilityLabel: 'Service area' },
  showGeofence: { marsolvIcon: 'geofence-round', size: 24, accessibilityLabel: 'Geofences' },
  showVehicleTag: { icon: 'tag-outline', size: 24, accessibilityLabel: 'Plates' },
} satisfies Record<string, MapActionProps>;

interface Props {
  isOTVTab: boolean;
  /** The map draws plates, which can be switched off. */
  hasPlates?: boolean;
  /** Further buttons, under the switches. */
  children?: ReactNode;
}

/** The column of buttons that folds out at a map's right edge. A red dot tells that something is hidden. */
export function MapActionMenu({ isOTVTab, hasPlates = false, children }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { hasServiceArea } = useTerritory();
  const { dispatchFilter, ...shown } = useOTVTabSelected();
  const layers = [
    hasServiceArea && ('showServiceArea' as const),
    !isOTVTab && ('showGeofence' as const),
    hasPlates && ('showVehicleTag' as const),
  ].filter((layer) => layer !== false);

  const switches = layers.map((layer) => (
    <MapAction
      key={layer}
      {...TOGGLES[layer]}
      accessibilityLabel={t(TOGGLES[layer].accessibilityLabel)}
      showCrossIcon={!shown[layer]}
      onPress={() => dispatchFilter({ [layer]: !shown[layer] })}
    />
  ));

  return (
    <View style={styles.column}>
      <MapAction
        icon={isOpen ? 'close' : 'dots-vertical'}
        size={24}
        accessibilityLabel={t(isOpen ? 'Close map options' : 'Map options')}
        showRedDot={!isOpen && layers.some((layer) => !shown[layer])}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && [...switches, ...Children.toArray(children)].reverse()}
    </View>
  );
}

const styles = StyleSheet.create({
  // It fills from the corner upwards, and on a short map goes on in a second column.
  column: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'column-reverse',
    flexWrap: 'wrap-reverse',
    alignContent: 'flex-start',
    gap: 10,
    pointerEvents: 'box-none',
  },
});
