import { StyleSheet, View, type ViewProps } from 'react-native';
import { FRAME_ASPECT_RATIO } from './VideoPlayer';

/** Holds a player and what is drawn over it. */
export const VideoBox = (props: Pick<ViewProps, 'children' | 'onLayout'>) => (
  <View {...props} style={styles.box} />
);

const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: FRAME_ASPECT_RATIO, overflow: 'hidden' },
});
