/*
 * Runs a phone's camera: each frame passes through a native face detector on the frame thread and
 * on to the processor's callback, while a second output can record video without sound. Shared
 * values let the logic thread switch the detection on and off. A recording is started through the
 * component's ref and needs isVideo, since the video output is attached only then.
 */
import { File } from 'expo-file-system';
import { useImperativeHandle, useMemo } from 'react';
import { Platform } from 'react-native';
import {
  Camera,
  type CameraVideoOutput,
  type Frame,
  HybridFrameConverter,
  useCameraDevice,
  useFrameOutput,
  useVideoOutput,
} from 'react-native-vision-camera';
import { createFaceDetector } from 'react-native-vision-camera-face-detector';
import { createSynchronizable } from 'react-native-worklets';
import { reportError } from '@/platform/crashReporting';
import { toRelativeBounds } from './toRelativeBounds';
import type { Cameras, Clip, FaceCameraProps, Facing, FrameProcessor, Recording, Shared } from './types';

/**
 * On Android a box from x 100 to 300 has relative bounds from 50 to 150; elsewhere the two are
 * equal.
 */
export const BOUNDS_DIVISOR: Cameras['BOUNDS_DIVISOR'] = Platform.OS === 'android' ? 2 : 1;

const JPEG_QUALITY = 90;
/**
 * In bits per second: a clip of ten seconds takes about 1.25 MB.
 */
const EXTRA_LOW_BIT_RATE = 1_000_000;

/**
 * Both accessors are worklets, so either thread may call them. The blocking calls wait for a write
 * that is under way instead of reading an outdated value.
 */
export function createShared<Value>(initial: Value): Shared<Value> {
  const value = createSynchronizable(initial);
  return {
    get: () => {
      'worklet';
      return value.getBlocking();
    },
    set: (next) => {
      'worklet';
      value.setBlocking(next);
    },
  };
}

export const useDeviceFacing: Cameras['useDeviceFacing'] = (facing) => useCameraDevice(facing) && { facing };

/** The frames arrive upright, so the detector's boxes and the saved picture need no turning. */
function createFrameHandler(processor: FrameProcessor, facing: Facing) {
  const { performanceMode, isProcessingFaces, onFacesDetected } = processor;
  const converter = HybridFrameConverter;
  const detector = createFaceDetector({
    // The library compares its name wrongly as of 2.1.0, so the fast detection serves both.
    performanceMode,
    cameraFacing: facing,
    mirrorMode: 'off',
    runClassifications: true,
    runContours: false,
    runLandmarks: false,
  });

  return (frame: Frame) => {
    'worklet';
    try {
      // Asked before the detector runs, so that unwanted frames cost little. The early return
      // still passes through the finally block, which gives the frame back.
      if (!isProcessingFaces.get()) return;
      const faces = detector.detectFaces(frame).map((face) => ({
        boundingBox: face.bounds,
        relativeBounds: toRelativeBounds(face.bounds, BOUNDS_DIVISOR),
        yawAngle: face.yawAngle,
        pitchAngle: face.pitchAngle,
        rollAngle: face.rollAngle,
        leftEyeOpenProbability: face.leftEyeOpenProbability,
        rightEyeOpenProbability: face.rightEyeOpenProbability,
      }));
      // Encodes only when called. That must happen before onFacesDetected returns, because the
      // frame is disposed of right afterwards.
      const toJpeg = () =>
        new Uint8Array(converter.convertFrameToImage(frame).toEncodedImageData('jpg', JPEG_QUALITY).buffer);
      // Width and height change places, as CameraFrame describes the sensor on its side: an
      // upright frame of 720 by 1280 is reported as 1280 by 720.
      onFacesDetected(faces, { width: frame.height, height: frame.width, facing, toJpeg });
    } finally {
      // The camera has few buffers, and stalls when one isn't given back.
      frame.dispose();
    }
  };
}

async function createRecorder(video: CameraVideoOutput) {
  // Android lists no codecs: it chooses by itself.
  if (video.getSupportedVideoCodecs().includes('h265')) await video.setOutputSettings({ codec: 'h265' });
  return video.createRecorder({});
}

/**
 * Takes a bare path and turns it into a file URI. A second delete does nothing, since the file is
 * looked for first.
 */
function createClip(path: string): Clip {
  const file = new File(`file://${path}`);
  return {
    uri: file.uri,
    delete() {
      if (file.exists) file.delete();
    },
  };
}

/**
 * Returns before the recorder exists. Calling stop only resolves a promise that the recording
 * waits for, so a stop that comes too early is remembered and takes effect once the recorder has
 * started. The clip arrives through the recorder's own callback.
 */
function startRecording(video: CameraVideoOutput): Recording {
  let askToStop = () => {};
  const stopAsked = new Promise<void>((resolve) => {
    askToStop = resolve;
  });
  const finished = new Promise<Clip>((resolve, reject) => {
    const record = async () => {
      const recorder = await createRecorder(video);
      const clip = createClip(recorder.filePath);
      const fail = (error: Error) => {
        reject(error);
        clip.delete();
      };
      // A start that rejects and a failure during the recording end in the same place: finished
      // rejects and the partial file is deleted.
      await recorder.startRecording(() => resolve(clip), fail).catch(fail);
      await stopAsked;
      // After a failure the recorder is no longer running, and there is nothing to stop.
      if (recorder.isRecording) await recorder.stopRecording();
    };
    // Covers what fails before the start, such as creating the recorder. Once finished has
    // settled, another reject changes nothing.
    record().catch(reject);
  });
  return { finished, stop: askToStop };
}

/** While a frame is analysed the next ones are dropped, as they should be; the library would warn of each. */
const ignoreDroppedFrame = () => {};

export function FaceCamera({
  device,
  format,
  frameProcessor,
  isActive,
  isVideo,
  ref,
  style,
}: FaceCameraProps) {
  const { facing } = device;
  const { videoWidth: width, videoHeight: height, fps } = format;
  // By hand, because each new value builds a native detector or output.
  const onFrame = useMemo(() => createFrameHandler(frameProcessor, facing), [frameProcessor, facing]);
  const targetResolution = useMemo(() => ({ width, height }), [width, height]);

  const frames = useFrameOutput({
    pixelFormat: 'yuv',
    enablePhysicalBufferRotation: true,
    onFrame,
    onFrameDropped: ignoreDroppedFrame,
  });
  const video = useVideoOutput({
    targetResolution,
    targetBitRate: EXTRA_LOW_BIT_RATE,
    enableAudio: false,
    fileType: 'mp4',
  });
  useImperativeHandle(ref, () => ({ startRecording: () => startRecording(video) }), [video]);

  return (
    <Camera
      device={facing}
      isActive={isActive}
      outputs={isVideo ? [frames, video] : [frames]}
      constraints={[{ fps }]}
      mirrorMode="off"
      orientationSource="interface"
      resizeMode="cover"
      onError={reportError}
      style={style}
    />
  );
}
