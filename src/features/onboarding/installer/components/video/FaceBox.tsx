/*
 * Draws a coloured frame with the face's name over the video: lime when the caller says the face
 * passes, red otherwise. The edges go into the style unscaled, and the mirroring of the driver's
 * stream doesn't reach this box, so both must be settled before the face comes in.
 */
import { StyleSheet, View } from 'react-native';
import type { Face } from '@/features/onboarding/installer/cameraLink/parseFaceDetect';
import { Rect } from '@/ui/media/Rect';
import { Typography } from '@/ui/text/Typography';
import { LIME, OVER_VIDEO, RED } from './overlay';

/** The face is in the coordinates of the view that holds the video. */
export function FaceBox({
  face: { left, top, right, bottom, name },
  passes,
}: {
  face: Face;
  passes: boolean;
}) {
  const box = new Rect(left, top, right, bottom);
  const color = passes ? LIME : RED;
  return (
    <View
      testID="face-box"
      style={[styles.box, { left, top, width: box.getWidth(), height: box.getHeight(), borderColor: color }]}
    >
      <Typography semiBold size={12} style={[styles.name, { color }]}>
        {name}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...OVER_VIDEO, borderWidth: 2 },
  name: { marginHorizontal: 4, lineHeight: 16 },
});
