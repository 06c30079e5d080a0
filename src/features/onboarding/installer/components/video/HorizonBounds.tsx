/*
 * Measures its overlay and draws a red line at half the height, with a lime line a tenth of the
 * height above and below it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LIME, OVER_VIDEO, RED } from './overlay';
import { FRAME_ASPECT_RATIO } from './VideoPlayer';

/** The road's horizon is to lie between the two lime lines. */
export function HorizonBounds() {
  const [height, setHeight] = useState(0);
  // For a height of 295 the middle is 147 and the tolerance 29, so the lime lines start at 118 and
  // 176.
  const middle = Math.floor(height / 2);
  const tolerance = Math.floor(0.1 * height);
  return (
    <View
      style={styles.overlay}
      onLayout={({ nativeEvent: { layout } }) => {
        // An empty layout is passed over, so the last real height stays.
        if (layout.width && layout.height) setHeight(layout.height);
      }}
    >
      <View style={[styles.line, styles.centre]} />
      <View style={[styles.line, { top: middle - tolerance }]} />
      <View style={[styles.line, { top: middle + tolerance }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...OVER_VIDEO, width: '100%', aspectRatio: FRAME_ASPECT_RATIO },
  line: { position: 'absolute', left: '5%', width: '90%', height: 2.5, backgroundColor: LIME },
  centre: { top: '50%', backgroundColor: RED },
});
