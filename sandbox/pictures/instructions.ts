import { type DriverPose, faceBoundsOf, LIVE_HEIGHT, LIVE_WIDTH, liveCabView } from './camera';
import { box, disc, label, line, shape, svg } from './svg';

const SEATED: DriverPose = { shift: 0, turn: 0, eyesOpen: true };

const picture = (...shapes: string[]) => svg(LIVE_WIDTH, LIVE_HEIGHT, ...shapes);
const outline = (left: number, top: number, right: number, bottom: number, colour: string) =>
  line(`M${left} ${top}H${right}V${bottom}H${left}Z`, colour, 5);

/** A spirit level with its bubble between the marks, lying on what has its top edge at `y`. */
const level = (x: number, y: number) =>
  [
    box(x - 80, y - 38, 160, 38, '#f4b400', 6),
    box(x - 46, y - 30, 92, 22, '#b7f34d', 11),
    disc(x, y - 19, 8, '#fff'),
    line(`M${x - 14} ${y - 30}v22m28 0v-22`, '#222', 2),
  ].join('');

const lens = (x: number, y: number, radius: number) =>
  [
    disc(x, y, radius, '#111'),
    disc(x, y, radius * 0.6, '#27496d'),
    disc(x - radius * 0.2, y - radius * 0.2, radius * 0.15, '#cfe8ff'),
  ].join('');

/** A part of the camera before the windscreen, above a line that is level. */
const mounted = (caption: string, ...shapes: string[]) =>
  picture(
    box(0, 0, LIVE_WIDTH, LIVE_HEIGHT, '#3a3f47'),
    shape('M70 30h500l60 360H10Z', '#bfe0f5'),
    ...shapes,
    line('M90 345h460', '#2e7d32', 4),
    label(30, 446, 28, '#fff', caption),
  );

const face = faceBoundsOf(SEATED);
const cab = liveCabView(0, SEATED);
const faceBox = outline(face.left, face.top, face.right, face.bottom, '#84cc16');

const PICTURES = {
  driver_facing_bubble_indicator: mounted(
    'Bubble between the marks',
    box(405, 30, 34, 170, '#55595f'),
    box(180, 190, 280, 125, '#23262b', 20),
    lens(250, 252, 40),
    level(290, 190),
  ),
  'dms-camera-bubble-level': mounted(
    'DMS camera parallel to the ground',
    line('M470 40v150l-50 60', '#55595f', 22),
    box(200, 215, 230, 84, '#23262b', 18),
    lens(315, 257, 28),
    ...[240, 390].map((x) => disc(x, 257, 9, '#a11')),
    level(305, 215),
  ),
  road_calibration_indicator: mounted(
    'Level sensor on the ADAS camera',
    box(410, 30, 34, 170, '#55595f'),
    box(220, 190, 240, 125, '#23262b', 20),
    shape('M220 222 160 205v95l60-17Z', '#111'),
    disc(420, 252, 16, '#8a949e'),
    line('M420 252h90v46', '#d9dde1', 9),
    level(315, 190),
  ),
  driver_cabin_snapshot: cab,
  driver_cabin_snapshot_face_bounds: picture(cab, faceBox),
  'driver-cabin-unoccupied': liveCabView(0),
  'driver-roi-bounds': picture(cab, outline(128, 48, 512, 432, '#fff'), faceBox),
};

/** How a fitter mounts and levels a dash camera. */
export const instructions = Object.fromEntries(
  Object.entries(PICTURES).map(([name, drawing]) => [`quelmar/instructions/${name}.png`, drawing]),
);
