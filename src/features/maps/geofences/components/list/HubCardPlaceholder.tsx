/*
 * Draws grey bars in the layout of a geofence card, to stand in its place while there is no data
 * to show.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { useCardStyles } from './useCardStyles';

export function HubCardPlaceholder() {
  // Taken from the same hook as the real card's styles, so a change there reaches both and the
  // list doesn't jump when cards replace placeholders.
  const { card, content, facts } = useCardStyles();
  return (
    <View style={card}>
      <Placeholder style={content}>
        <View style={[facts, styles.lines]}>
          <PlaceholderLine width="50%" height={20} />
          <PlaceholderLine width="20%" height={10} />
          <View style={styles.buttons}>
            <PlaceholderLine width="15%" height={15} />
            <PlaceholderLine width="15%" height={15} />
          </View>
        </View>
        <PlaceholderLine width="14%" height={40} />
      </Placeholder>
    </View>
  );
}

/**
 * Only the spacing of the bars is set here.
 */
const styles = StyleSheet.create({
  lines: { gap: 12, paddingBottom: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
});
