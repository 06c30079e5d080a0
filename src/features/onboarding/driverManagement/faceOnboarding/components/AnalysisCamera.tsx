/*
 * Lays the live face camera, at the preview's fixed size, in a black box that covers the parent
 * and clips what sticks out. The device, format, frame processor and ref go straight through to
 * the camera.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import { FaceCamera } from '@/platform/camera';
import type { CameraDevice, CameraFormat, CameraHandle, FrameProcessor } from '@/platform/camera/types';
import { PreviewSize } from '../analysis/geometry';

interface Props {
  device: CameraDevice;
  cameraFormat: CameraFormat;
  frameProcessor: FrameProcessor;
  /**
   * Can only hold the camera back: on a screen that isn't active the camera stays off even when
   * this is true.
   */
  active?: boolean;
  isVideo?: boolean;
  cameraRef?: Ref<CameraHandle>;
}

/** The picture has the size that the ring's geometry presumes; a short screen cuts its lower end off. */
export function AnalysisCamera({
  device,
  cameraFormat,
  frameProcessor,
  active = true,
  isVideo = false,
  cameraRef,
}: Props) {
  const isScreenActive = useIsScreenActive();
  return (
    <View style={styles.container}>
      <FaceCamera
        ref={cameraRef}
        device={device}
        format={cameraFormat}
        frameProcessor={frameProcessor}
        isActive={isScreenActive && active}
        isVideo={isVideo}
        style={PreviewSize}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: 'black' },
});
