import type { Face, Size } from './parseFaceDetect';

/** Scales the face's box to the view and mirrors it, as the driver's video is shown mirrored. */
export function convertCoordinates(face: Face, viewWidth: number, viewHeight: number, frame: Size): Face {
  const scaleX = viewWidth / frame.width;
  const scaleY = viewHeight / frame.height;
  return {
    ...face,
    left: (frame.width - face.right) * scaleX,
    right: (frame.width - face.left) * scaleX,
    top: face.top * scaleY,
    bottom: face.bottom * scaleY,
  };
}
