import { ScrollView, StyleSheet } from 'react-native';
import { CurrentStreamType, useCurrentStream } from '../cameraLink/useCurrentStream';
import { useLiveFaceDetection } from '../cameraLink/useLiveFaceDetection';
import { AimedAction } from '../components/calibration/AimedAction';
import { HorizonBounds } from '../components/video/HorizonBounds';
import { OrientationInstruction } from '../components/video/OrientationInstruction';
import { VideoBox } from '../components/video/VideoBox';
import { VideoPlayer } from '../components/video/VideoPlayer';
import { useStackNavigation } from '../hooks/useStackNavigation';

/** Both pictures at once, for a last look. */
export function VisionStream() {
  const navigation = useStackNavigation();
  useCurrentStream(CurrentStreamType.COMBINED);
  const { renderBoundingBoxes, onLayoutVideoContainer, isDriverFaceOriented } = useLiveFaceDetection();

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <VideoBox onLayout={onLayoutVideoContainer}>
          {renderBoundingBoxes()}
          <VideoPlayer facing="driver" />
        </VideoBox>
        <OrientationInstruction visible={!isDriverFaceOriented} />
        <VideoBox>
          <HorizonBounds />
          <VideoPlayer facing="road" />
        </VideoBox>
      </ScrollView>
      <AimedAction
        label="Finish"
        isAimed={isDriverFaceOriented}
        onPress={() => navigation.reset({ index: 0, routes: [{ name: 'ImagePickAndUploadScreen' }] })}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
