import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionButton } from '@/ui/controls/ActionButton';
import { CurrentStreamType, useCurrentStream } from '../cameraLink/useCurrentStream';
import { useLiveFaceDetection } from '../cameraLink/useLiveFaceDetection';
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
      <View style={styles.action}>
        <ActionButton
          label="Finish"
          disabled={!isDriverFaceOriented}
          onPress={() => navigation.reset({ index: 0, routes: [{ name: 'ImagePickAndUploadScreen' }] })}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 }, action: { padding: 12 } });
