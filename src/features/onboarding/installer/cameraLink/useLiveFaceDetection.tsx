/*
 * Keeps the last face the camera reported, the size of its frame and the size of the view, and
 * derives the rest from these on each render: the box in view coordinates, whether it lies in the
 * accepted region, and whether angles and eyes pass too. Messages come from the shared link
 * client, which the hook listens to but neither opens nor closes.
 */
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Rect } from '@/ui/media/Rect';
import { FaceBox } from '../components/video/FaceBox';
import { convertCoordinates } from './convertCoordinates';
import { ACCEPTABLE_REGION, isEyeOpenAcceptable, isFaceOriented } from './faceChecks';
import { type Face, parseFaceDetect, type Size } from './parseFaceDetect';
import { type MessageListener, tcpClient } from './tcpClient';

/**
 * Holds until a message names a frame size of its own.
 */
const FIRST_FRAME_SIZE: Size = { width: 1280, height: 960 };
/** Milliseconds for which a face outlasts the camera's last message of any kind. */
const FACE_LIFETIME = 2000;

export function useAcceptableBounds(width: number, height: number): Rect {
  const { left, top, right, bottom } = ACCEPTABLE_REGION;
  // For a view of 320 by 240 this gives 64 to 256 across and 24 to 216 down.
  return new Rect(left * width, top * height, right * width, bottom * height);
}

/** Follows the driver whom the camera sees, and tells whether it is aimed well. */
export function useLiveFaceDetection() {
  const [face, setFace] = useState<Face>();
  const [frameSize, setFrameSize] = useState(FIRST_FRAME_SIZE);
  const [view, setView] = useState<Size>();
  const bounds = useAcceptableBounds(view?.width ?? 0, view?.height ?? 0);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listener: MessageListener = ({ data }) => {
      const message = parseFaceDetect(data);
      // A face message without a usable face removes the old one at once. Any other message leaves
      // it alone.
      if (message) setFace(message.face);
      if (message?.frameSize) setFrameSize(message.frameSize);
      // Runs for unreadable messages too: they show that the camera is still there, so the face
      // gets its full time again.
      clearTimeout(timer);
      timer = setTimeout(() => setFace(undefined), FACE_LIFETIME);
    };
    tcpClient.setOnMessageListener(listener);
    // The client outlives the screen, so a listener left behind would go on setting state here.
    return () => {
      tcpClient.removeOnMessageListener(listener);
      clearTimeout(timer);
    };
  }, []);

  // Undefined until the first layout, so the empty bounds of an unmeasured view are never compared
  // with a face.
  const transformedFace = face && view && convertCoordinates(face, view.width, view.height, frameSize);
  const isFaceInside = transformedFace !== undefined && bounds.contains(transformedFace);
  const isDriverFaceOriented =
    isFaceInside && isFaceOriented(transformedFace) && isEyeOpenAcceptable(transformedFace);

  return {
    transformedFace,
    isFaceInside,
    isDriverFaceOriented,
    renderBoundingBoxes: () =>
      transformedFace ? <FaceBox face={transformedFace} passes={isDriverFaceOriented} /> : null,
    onLayoutVideoContainer: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A size of zero would collapse the box and the region, so the last real size is kept.
      if (layout.width && layout.height) setView({ width: layout.width, height: layout.height });
    },
  };
}
