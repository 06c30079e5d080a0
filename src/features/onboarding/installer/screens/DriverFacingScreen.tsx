import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tcpClient } from '../cameraLink/tcpClient';
import { CurrentStreamType, useCurrentStream } from '../cameraLink/useCurrentStream';
import { useLiveFaceDetection } from '../cameraLink/useLiveFaceDetection';
import { AimedAction } from '../components/calibration/AimedAction';
import { OrientationInstruction } from '../components/video/OrientationInstruction';
import { VideoBox } from '../components/video/VideoBox';
import { VideoPlayer } from '../components/video/VideoPlayer';
import { useStackNavigation } from '../hooks/useStackNavigation';

/** The fitter aims the camera at the driver. It is here that the link to the camera opens. */
export function DriverFacingScreen() {
  const navigation = useStackNavigation();
  useCurrentStream(CurrentStreamType.DRIVER);
  useEffect(() => tcpClient.init(), []);
  const { renderBoundingBoxes, onLayoutVideoContainer, isDriverFaceOriented } = useLiveFaceDetection();

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <VideoBox onLayout={onLayoutVideoContainer}>
          {renderBoundingBoxes()}
          <VideoPlayer facing="driver" />
        </VideoBox>
        <OrientationInstruction visible={!isDriverFaceOriented} />
      </ScrollView>
      <AimedAction
        label="Configure Road Facing."
        isAimed={isDriverFaceOriented}
        onPress={() => navigation.navigate('RoadFacingCalibrationInstructions')}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
