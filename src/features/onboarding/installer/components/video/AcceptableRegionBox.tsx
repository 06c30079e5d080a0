import { StyleSheet, View } from 'react-native';
import { ACCEPTABLE_REGION } from '@/features/onboarding/installer/cameraLink/faceChecks';
import { OVER_VIDEO } from './overlay';

/** The white box, in which the driver's face must be. It takes its size from the view that holds the video. */
export const AcceptableRegionBox = () => <View style={styles.box} />;

const percent = (part: number) => `${part * 100}%` as const;

const styles = StyleSheet.create({
  box: {
    ...OVER_VIDEO,
    left: percent(ACCEPTABLE_REGION.left),
    top: percent(ACCEPTABLE_REGION.top),
    width: percent(ACCEPTABLE_REGION.getWidth()),
    height: percent(ACCEPTABLE_REGION.getHeight()),
    borderWidth: 2,
    borderColor: 'white',
  },
});
