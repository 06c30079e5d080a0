import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Facing = 'back' | 'front';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Bounds {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Face {
  /** In pixels of the upright picture. */
  boundingBox: Box;
  /** The same box divided by `BOUNDS_DIVISOR`. */
  relativeBounds: Bounds;
  /** In degrees; positive when the face looks to the right of the picture. */
  yawAngle: number;
  /** Positive when it looks up. */
  pitchAngle: number;
  rollAngle: number;
  leftEyeOpenProbability?: number;
  rightEyeOpenProbability?: number;
}

/** Valid only during the callback that gets it. */
export interface CameraFrame {
  /** As the sensor lies, on its side: the width is the height of the upright picture. */
  width: number;
  height: number;
  facing: Facing;
  /** Upright and not mirrored. */
  toJpeg(): Uint8Array;
}

/** A value that the frame thread and the logic thread both read and write. */
export interface Shared<Value> {
  get(): Value;
  set(value: Value): void;
}

export interface FrameProcessor {
  performanceMode: 'fast' | 'accurate';
  /** Frames are looked at only while this is true. */
  isProcessingFaces: Shared<boolean>;
  /** A worklet: on phones it runs on the frame thread, for one frame after the other. */
  onFacesDetected(faces: Face[], frame: CameraFrame): void;
}

export interface CameraDevice {
  facing: Facing;
}

/** A wish: the camera takes what it has that comes nearest. */
export interface CameraFormat {
  videoWidth: number;
  videoHeight: number;
  fps: number;
}

/** It shows a face, so whoever gets it deletes it as soon as it has served. */
export interface Clip {
  /** Of a file in the app's private cache. */
  uri: string;
  delete(): void;
}

export interface Recording {
  stop(): void;
  /** Rejects when the camera fails, which leaves no clip. */
  finished: Promise<Clip>;
}

export interface CameraHandle {
  /** Silent, and as small as the camera can make it. */
  startRecording(): Recording;
}

export interface FaceCameraProps {
  device: CameraDevice;
  format: CameraFormat;
  frameProcessor: FrameProcessor;
  isActive: boolean;
  /** Only then can it record. */
  isVideo: boolean;
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
}

export interface Cameras {
  /** How much smaller than the frame the space of `relativeBounds` is. */
  BOUNDS_DIVISOR: number;
  /** Nothing while the cameras are being listed, or when the phone has none on that side. */
  useDeviceFacing(facing: Facing): CameraDevice | undefined;
  FaceCamera: ComponentType<FaceCameraProps>;
  createShared<Value>(initial: Value): Shared<Value>;
}

/** The drawn driver who stands before the browser's camera. */
export interface DriverHead {
  isInView: boolean;
  /** In degrees, as a face's angles. */
  yaw: number;
  pitch: number;
  areEyesOpen: boolean;
  /** The middle of the face, as parts of the picture's width and height. */
  x: number;
  y: number;
  /** The side of the face's box, as a part of the picture's width. */
  size: number;
}
