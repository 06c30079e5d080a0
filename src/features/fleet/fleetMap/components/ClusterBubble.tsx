/*
 * Draws one cluster as a round marker with its count, and leaves it to the owner what a press
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Marker } from '@/platform/map';
import type { Cluster } from '@/ui/map/clusters';
import { Typography } from '@/ui/text/Typography';

/** Vehicles that stand too close to be told apart, by their number. */
export function ClusterBubble({ cluster, onPress }: { cluster: Cluster; onPress: () => void }) {
  // The count is also spoken, as a translated sentence, since a bare number says little to a
  // screen reader.
  const { t } = useTranslation();
  return (
    <Marker
      coordinate={cluster.coordinate}
      // Over the dealer's pin, which would hide the count.
      zIndex={3}
      accessibilityLabel={t('{{count}} vehicles', { count: cluster.pointCount })}
      testID="cluster"
      onPress={onPress}
    >
      <View style={styles.halo}>
        <View style={styles.bubble}>
          <Typography semiBold size={16} color="white">
            {cluster.pointCount}
          </Typography>
        </View>
      </View>
    </Marker>
  );
}

/**
 * The bubble of 40 with a padding of 4 on both sides makes 48, so the radii of 20 and 24 are half
 * the widths and give circles. Change them together. The last two digits of the halo's colour are
 * its opacity, about a quarter.
 */
const styles = StyleSheet.create({
  halo: { padding: 4, borderRadius: 24, backgroundColor: '#00B38640' },
  bubble: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#00B386',
  },
});
