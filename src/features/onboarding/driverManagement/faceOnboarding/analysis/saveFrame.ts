import { toBase64 } from '@/platform/camera/base64';
import type { CameraFrame, Face } from '@/platform/camera/types';

function getHalfFacePerimeter({ boundingBox }: Face): number {
  'worklet';
  return boundingBox.width + boundingBox.height;
}

export function getFaceMetadata(face: Face) {
  'worklet';
  return {
    yaw: face.yawAngle,
    pitch: face.pitchAngle,
    roll: face.rollAngle,
    leftEyeOpenProbability: face.leftEyeOpenProbability,
    rightEyeOpenProbability: face.rightEyeOpenProbability,
    halfFacePerimeter: getHalfFacePerimeter(face),
    faceBoundingBoxX: face.boundingBox.x,
    faceBoundingBoxY: face.boundingBox.y,
    faceBoundingBoxWidth: face.boundingBox.width,
    faceBoundingBoxHeight: face.boundingBox.height,
  };
}

/** The comment, in ASCII, goes behind the segments that name the format: readers expect those first. */
function withComment(jpeg: Uint8Array, comment: string): Uint8Array {
  'worklet';
  const view = new DataView(jpeg.buffer, jpeg.byteOffset, jpeg.byteLength);
  let place = 2;
  while (view.getUint16(place) >> 4 === 0xffe) place += 2 + view.getUint16(place + 2);

  const length = comment.length + 2;
  const segment = [
    0xff,
    0xfe,
    length >> 8,
    length & 0xff,
    ...Array.from(comment, (letter) => letter.charCodeAt(0)),
  ];
  const joined = new Uint8Array(jpeg.length + segment.length);
  joined.set(jpeg.subarray(0, place));
  joined.set(segment, place);
  joined.set(jpeg.subarray(place), place + segment.length);
  return joined;
}

/** The frame as a JPEG in base64, with what was measured of the face as its comment. */
export function saveFrame(frame: CameraFrame, metadata: ReturnType<typeof getFaceMetadata>): string {
  'worklet';
  return toBase64(withComment(frame.toJpeg(), JSON.stringify({ cameraFacing: frame.facing, ...metadata })));
}
