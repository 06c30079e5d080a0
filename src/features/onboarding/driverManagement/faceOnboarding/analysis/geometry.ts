import { Dimensions } from 'react-native';
import type { Bounds, Box, Face } from '@/platform/camera/types';
import { Rect } from '@/ui/media/Rect';

export interface Size {
  width: number;
  height: number;
}

// The capture is upright, but this may load before the phone has turned.
const windowSize = Dimensions.get('window');
const previewWidth = Math.min(windowSize.width, windowSize.height);

export const PreviewSize: Size = { width: previewWidth, height: previewWidth * (16 / 9) };

/** A box in the middle of the preview, which leaves this part of the width free on either side. */
const boundsWithin = (margin: number): Bounds => ({
  left: margin * PreviewSize.width,
  top: 0.325 * PreviewSize.height,
  right: (1 - margin) * PreviewSize.width,
  bottom: 0.675 * PreviewSize.height,
});

export const CIRCLE_BOUNDS = boundsWithin(0.18);
/** What the ring test allows: more than the ring shows. */
export const CIRCLE_BOUNDS_LARGE = boundsWithin(0.02);
export const CIRCLE_BOUNDS_RECT = new Rect(
  CIRCLE_BOUNDS.left,
  CIRCLE_BOUNDS.top,
  CIRCLE_BOUNDS.right,
  CIRCLE_BOUNDS.bottom,
);

/** The ring as the mask takes it, and a radius that rounds it fully. */
export const RING: Box = {
  x: CIRCLE_BOUNDS_RECT.left,
  y: CIRCLE_BOUNDS_RECT.top,
  width: CIRCLE_BOUNDS_RECT.getWidth(),
  height: CIRCLE_BOUNDS_RECT.getHeight(),
};
export const RING_RADIUS = 1000;

/** The resolution is that of a frame on its side. The box comes out mirrored: its `left` is the larger x. */
export function convertCoordinatesToScreenRelative(
  face: Face,
  targetWidth: number,
  targetHeight: number,
  cameraResolution: Size,
): Face & { relativeBoundingBoxScaled: Bounds } {
  'worklet';
  const { left, top, right, bottom } = face.relativeBounds;
  const scaleX = targetWidth / cameraResolution.height;
  const scaleY = targetHeight / cameraResolution.width;
  return {
    ...face,
    relativeBoundingBoxScaled: {
      left: targetWidth - left * scaleX,
      top: top * scaleY,
      right: targetWidth - right * scaleX,
      bottom: bottom * scaleY,
    },
  };
}

/** Since the box is mirrored, it need only overlap sideways; from top to bottom it must lie inside. */
export function isInCheckBounds({ left, top, right, bottom }: Bounds): boolean {
  'worklet';
  const bounds = CIRCLE_BOUNDS_LARGE;
  return left >= bounds.left && right <= bounds.right && top >= bounds.top && bottom <= bounds.bottom;
}

/** The largest face; the first of equals. */
export function getDominantFaceByAreaWorklet(faces: readonly Face[]): Face | undefined {
  'worklet';
  let dominant = faces[0];
  let largestArea = 0;
  for (const face of faces) {
    const area = face.boundingBox.width * face.boundingBox.height;
    if (area > largestArea) {
      dominant = face;
      largestArea = area;
    }
  }
  return dominant;
}
