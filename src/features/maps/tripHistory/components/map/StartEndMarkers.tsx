import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { Marker } from '@/platform/map';
import type { Coordinate, MarkerHandle } from '@/platform/map/types';
import { REGENERATION_HISTORY_MAP_ICONS } from '@/ui/theme/chartConstants';

const PINS = {
  Start: REGENERATION_HISTORY_MAP_ICONS.START_TRIP,
  End: REGENERATION_HISTORY_MAP_ICONS.END_TRIP,
};
const TIP = { x: 0.5, y: 1 };

function TripPin({ kind, at: { latitude, longitude } }: { kind: keyof typeof PINS; at: Coordinate }) {
  const { t } = useTranslation();
  const marker = useRef<MarkerHandle>(null);
  return (
    <Marker
      ref={marker}
      coordinate={{ latitude, longitude }}
      anchor={TIP}
      zIndex={20}
      accessibilityLabel={t(kind)}
    >
      <Image
        source={PINS[kind]}
        contentFit="contain"
        style={styles.pin}
        onLoad={() => marker.current?.redraw()}
      />
    </Marker>
  );
}

/** The end shows only once all of the track has arrived. */
export function StartEndMarkers() {
  const path = useStateAtPath('locationHistory.path') ?? [];
  const isWhole = useStateAtPath('locationHistory.buffering') === false;
  const [first, last] = [path[0], path.at(-1)];
  return (
    <>
      {first && <TripPin kind="Start" at={first} />}
      {last && isWhole && <TripPin kind="End" at={last} />}
    </>
  );
}

const styles = StyleSheet.create({ pin: { width: 28, height: 36 } });
