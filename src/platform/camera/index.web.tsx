/*
 * Plays the camera on a canvas. A timer moves the drawn driver on by one frame, paints them and
 * hands the processor the face that belongs to that pose; no pixels are analysed. Dragging, the
 * buttons and the deliveries merely tell the driver what to do, and the timer carries it out.
 * Recordings capture the same canvas, so it must be mounted when one starts.
 */
import { type PointerEvent, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { onDelivery } from '@/platform/browser/platformDouble';
import { fromBase64 } from './base64';
import { toRelativeBounds } from './toRelativeBounds';
import type { Cameras, Clip, DriverHead, Face, FaceCameraProps, Recording, Shared } from './types';
import { DrawnDriver } from './web/DrawnDriver';
import { drawDriver, faceBoxOf, PICTURE } from './web/drawDriver';
import { HeadControls } from './web/HeadControls';

/**
 * The face at rest is 243 pixels wide and so measures 121.5 in relative bounds.
 */
export const BOUNDS_DIVISOR: Cameras['BOUNDS_DIVISOR'] = 2;

/**
 * A frame lasts 50 ms. At 3 degrees a frame the driver turns by up to 60 degrees a second, and the
 * three closed frames of a blink last 150 ms.
 */
const FRAMES_PER_SECOND = 20;
/** A detector loses a face that is turned further. */
const WIDEST_YAW = 50;
/** Degrees from edge to edge of the picture. A pointer within the ring then never turns the head too far for a pose. */
const DRAG_RANGE = { yaw: 90, pitch: 28 };

/** A browser has one thread. */
export function createShared<Value>(initial: Value): Shared<Value> {
  let value = initial;
  return {
    get: () => value,
    set(next) {
      value = next;
    },
  };
}

export const useDeviceFacing: Cameras['useDeviceFacing'] = (facing) => ({ facing });

/** What a detector would find in the drawing. */
function facesOf(head: DriverHead): Face[] {
  if (!head.isInView || Math.abs(head.yaw) > WIDEST_YAW) return [];
  const boundingBox = faceBoxOf(head);
  const openness = head.areEyesOpen ? 0.98 : 0.02;
  return [
    {
      boundingBox,
      relativeBounds: toRelativeBounds(boundingBox, BOUNDS_DIVISOR),
      yawAngle: head.yaw,
      pitchAngle: head.pitch,
      rollAngle: 0,
      leftEyeOpenProbability: openness,
      rightEyeOpenProbability: openness,
    },
  ];
}

function startRecording(canvas: HTMLCanvasElement | null): Recording {
  let stop = () => {};
  const finished = new Promise<Clip>((resolve, reject) => {
    // Thrown inside the executor, this rejects finished instead of reaching the caller, and stop
    // remains a function that does nothing.
    if (!canvas) throw new Error('The camera is closed.');
    const stream = canvas.captureStream(FRAMES_PER_SECOND);
    // The first supported type wins. If neither is, mimeType stays undefined and the browser
    // chooses.
    const mimeType = ['video/mp4', 'video/webm'].find((type) => MediaRecorder.isTypeSupported(type));
    const recorder = new MediaRecorder(stream, { mimeType, videoBitsPerSecond: 300_000 });
    recorder.onerror = () => reject(new Error('The recording failed.'));
    // Asked for no slices, the recorder hands over the whole clip at its end.
    recorder.ondataavailable = ({ data }) => {
      // Ends the capture of the canvas, which would otherwise go on after the recorder has
      // stopped. The object URL then holds the clip in memory until delete revokes it.
      for (const track of stream.getTracks()) track.stop();
      const uri = URL.createObjectURL(data);
      resolve({ uri, delete: () => URL.revokeObjectURL(uri) });
    };
    recorder.start();
    stop = () => recorder.stop();
  });
  return { finished, stop };
}

/** Films a drawn driver, who follows the buttons, a dragging pointer and the deliveries of `platformDouble`. */
export function FaceCamera({ device: { facing }, frameProcessor, isActive, ref, style }: FaceCameraProps) {
  const picture = useRef<HTMLCanvasElement>(null);
  const [driver] = useState(() => new DrawnDriver());
  // The canvas is looked up when a recording starts, so the handle needs no renewal.
  useImperativeHandle(ref, () => ({ startRecording: () => startRecording(picture.current) }), []);
  useEffect(() => onDelivery('driverHead', (change) => driver.move(change)), [driver]);
  useEffect(() => onDelivery('driverBlinks', (times) => driver.blink(times)), [driver]);

  useEffect(() => {
    const context = picture.current?.getContext('2d');
    // While inactive there is no timer: the picture freezes, and the driver's movements wait until
    // it runs again.
    if (!isActive || !context) return;
    const toJpeg = () => fromBase64(context.canvas.toDataURL('image/jpeg', 0.9).split(',')[1] ?? '');
    // The upright picture of 540 by 960 is reported as 960 by 540. One object serves all ticks,
    // because toJpeg reads the canvas as it is when called.
    const frame = { width: PICTURE.height, height: PICTURE.width, facing, toJpeg };
    const timer = setInterval(() => {
      const head = driver.advance();
      drawDriver(context, head);
      // An empty list is passed on too, which is how the processor learns that the face has gone.
      if (frameProcessor.isProcessingFaces.get()) frameProcessor.onFacesDetected(facesOf(head), frame);
    }, 1000 / FRAMES_PER_SECOND);
    return () => clearInterval(timer);
  }, [driver, facing, frameProcessor, isActive]);

  const lookAt = ({ buttons, clientX, clientY, currentTarget }: PointerEvent) => {
    if (buttons === 0) return;
    const { x, y, width, height } = currentTarget.getBoundingClientRect();
    // A pointer at three quarters of the width gives (0.75 - 0.5) × 90 = 22.5 degrees. Pitch is
    // subtracted the other way round, since y grows downwards: the top edge gives 14.
    const yaw = ((clientX - x) / width - 0.5) * DRAG_RANGE.yaw;
    const pitch = (0.5 - (clientY - y) / height) * DRAG_RANGE.pitch;
    driver.move({ isInView: true, yaw, pitch });
  };

  return (
    <View style={style}>
      <canvas
        ref={picture}
        {...PICTURE}
        aria-label="Camera picture"
        onPointerDown={lookAt}
        onPointerMove={lookAt}
        style={{ width: '100%', height: '100%', objectFit: 'cover', touchAction: 'none', cursor: 'grab' }}
      />
      <HeadControls driver={driver} />
    </View>
  );
}
