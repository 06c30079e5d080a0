/*
 * Renders the fixed instruction for the driver's view as an error box while `visible` is true, and
 * nothing otherwise, so it takes no room when hidden.
 */
import { StyleSheet } from 'react-native';
import { AlertBox } from '@/ui/controls/AlertBox';

export const OrientationInstruction = ({ visible }: { visible: boolean }) =>
  visible ? (
    <AlertBox
      type="error"
      text="Ensure that the driver remains inside the white box, facing forward and eyes open. Wait for the driver bounding box to turn green"
      containerStyle={styles.box}
    />
  ) : null;

const styles = StyleSheet.create({ box: { marginHorizontal: 12 } });
