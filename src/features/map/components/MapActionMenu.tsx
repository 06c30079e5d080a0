import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapAction, type MapActionProps } from '@/ui/map/MapAction';
import { useOTVTabSelected } from '../hooks/useOTVTabSelected';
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
  const [isOpen, setOpen] = useState(false);
  const { hasServiceArea } = useTerritory();
  const { dispatchFilter, ...shown } = useOTVTabSelected();
  const layers = [
    hasServiceArea && ('showServiceArea' as const),
    !isOTVTab && ('showGeofence' as const),
    hasPlates && ('showVehicleTag' as const),
  ].filter((layer) => layer !== false);

  return (
    <View style={styles.column}>
      {isOpen &&
        layers.map((layer) => (
          <MapAction
            key={layer}
            {...TOGGLES[layer]}
            showCrossIcon={!shown[layer]}
            onPress={() => dispatchFilter({ [layer]: !shown[layer] })}
          />
        ))}
      {isOpen && children}
      <MapAction
        icon={isOpen ? 'close' : 'dots-vertical'}
        size={24}
        accessibilityLabel={isOpen ? 'Close map options' : 'Map options'}
        showRedDot={!isOpen && layers.some((layer) => !shown[layer])}
        onPress={() => setOpen(!isOpen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 10, marginLeft: 'auto', pointerEvents: 'box-none' } });
