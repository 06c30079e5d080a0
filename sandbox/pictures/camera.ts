import { box, disc, label, line, shape, svg } from './svg';

const [WIDTH, HEIGHT] = [480, 300];
const HORIZON = 130;

const SKINS = ['#c68642', '#8d5524', '#e0ac69', '#a86b3c', '#f1c27d'];
const SHIRTS = ['#2f6690', '#6a994e', '#9c6644', '#5e548e', '#bc4749', '#3d405b'];

const moved = (transform: string, ...shapes: string[]) =>
  `<g transform="${transform}">${shapes.join('')}</g>`;

/** Head and shoulders around the middle of the face. `looks`, from 0 to 1, chooses the colours. */
function person(looks: number, turn = 0, eyesOpen = true): string {
  const skin = SKINS[Math.floor(looks * 97) % SKINS.length] ?? '';
  const shirt = SHIRTS[Math.floor(looks * 31) % SHIRTS.length] ?? '';
  const eye = (x: number) => (eyesOpen ? disc(x, -2, 3.5, '#222') : line(`M${x - 4} -1h8`, '#222', 2));
  return [
    shape('M-95 170q0-108 95-108t95 108Z', shirt),
    box(-15, 30, 30, 44, skin, 12),
    moved(
      `rotate(${turn * 10} 0 45)`,
      disc(0, -10, 45, '#2b2118'),
      box(-38, -34, 76, 86, skin, 36),
      moved(
        `translate(${turn * 12} 0)`,
        eye(-15),
        eye(15),
        line('M-22-13h13m18 0h13', '#2b2118', 3),
        line('M-11 29q11 6 22 0', '#6b2f26', 3),
      ),
    ),
  ].join('');
}

/** A photo for a badge. */
export const portrait = (looks: number) =>
  svg(160, 160, box(0, 0, 160, 160, '#dfe7ee'), moved('translate(80 72)', person(looks)));

const caption = (camera: string, seconds: number) =>
  [
    box(0, 0, WIDTH, 26, '#0008'),
    disc(14, 13, 5, '#e63946'),
    label(26, 18, 14, '#fff', camera),
    label(WIDTH - 58, 18, 14, '#fff', `00:${String(Math.floor(seconds)).padStart(2, '0')}`),
  ].join('');

export interface DriverPose {
  /** How far to the picture's right of the seat. */
  shift: number;
  /** From 0, straight ahead, to 1. */
  turn: number;
  eyesOpen: boolean;
}

const [SEAT_X, FACE_Y] = [225, 128];

function cab(seconds: number, looks: number, pose?: DriverPose): string {
  const trees = [0, 1, 2].map((tree) => disc(((tree * 70 + seconds * 160) % 210) + 290, 150, 34, '#5a8f4e'));
  return [
    box(0, 0, WIDTH, HEIGHT, '#bfe0f5'),
    ...trees,
    shape('M0 0h480v45H345l-8 115h143v140H0Z', '#3a3f47'),
    box(150, 70, 150, 240, '#23262b', 30),
    pose &&
      moved(
        `translate(${SEAT_X + pose.shift} ${FACE_Y + Math.sin(seconds * 5) * 1.5})`,
        person(looks, pose.turn, pose.eyesOpen),
        line('M-62 78 55 170', '#15171a', 13),
      ),
    moved(`rotate(${Math.sin(seconds) * 7} 225 335)`, line('M115 320a115 70 0 0 1 220 0', '#0e0f11', 18)),
  ].join('');
}

/** What the camera over the dashboard sees of the cab, some seconds into a clip. The driver looks away for a while. */
export function cabView(seconds: number, looks = 0.3): string {
  const turn = Math.max(0, Math.min(1, seconds - 3, 8 - seconds));
  const pose = { shift: 0, turn, eyesOpen: seconds % 2.5 < 2.3 };
  return svg(WIDTH, HEIGHT, cab(seconds, looks, pose), caption('CAB', seconds));
}

function road(seconds: number): string {
  // Things at these depths come out of the horizon, from 0 there to 1 at the windscreen.
  const depths = [0, 1, 2, 3, 4, 5]
    .map((place) => ((place / 6 + seconds * 0.35) % 1) ** 2.5)
    .sort((far, near) => far - near);
  const at = (depth: number, side: number) =>
    `translate(${240 + side * depth} ${HORIZON + depth * 170}) scale(${depth})`;
  const tree = `${box(-7, -70, 14, 70, '#6b4f35')}${disc(0, -110, 56, '#3f7d3a')}`;
  const nearness = 0.22 + 0.45 * Math.exp(-((seconds - 6) ** 2) / 7);
  const lights = seconds > 3.5 && seconds < 6.5 ? '#ff2d2d' : '#7a1f1f';
  return [
    box(0, 0, WIDTH, HORIZON, '#bfe0f5'),
    shape('M0 130 70 88l70 30 80-42 100 44 70-26 90 36Z', '#93b1a7'),
    box(0, HORIZON, WIDTH, HEIGHT, '#a7b86c'),
    shape('M236 130h8l330 170H-94Z', '#55595f'),
    ...depths.flatMap((depth) => [
      ...[-130, 130].map((side) =>
        moved(at(depth, side), shape(`M-6 0h12l${side * -0.12} -20h-11Z`, '#f2f2f2')),
      ),
      ...[-430, 430].map((side) => moved(at(depth, side), tree)),
    ]),
    moved(
      at(nearness, 0),
      box(-78, -28, 36, 30, '#111', 5),
      box(42, -28, 36, 30, '#111', 5),
      box(-85, -200, 170, 176, '#e9a23b', 6),
      line('M0-192v150', '#b97a1f', 4),
      box(-78, -48, 26, 14, lights, 3),
      box(52, -48, 26, 14, lights, 3),
    ),
    shape('M0 300v-14q240-22 480 0v14Z', '#23262b'),
  ].join('');
}

/** What it sees of the road: a lorry ahead comes near and draws away again. */
export const roadView = (seconds: number) => svg(WIDTH, HEIGHT, road(seconds), caption('ROAD', seconds));

/** A camera that is being installed sends 4:3: the middle of the same scenes, enlarged. */
export const [LIVE_WIDTH, LIVE_HEIGHT] = [640, 480];
const LIVE_SCALE = LIVE_HEIGHT / HEIGHT;

/** A live picture with this point of a scene in its middle. */
const liveView = (x: number, y: number, scene: string) =>
  svg(
    LIVE_WIDTH,
    LIVE_HEIGHT,
    box(0, 0, LIVE_WIDTH, LIVE_HEIGHT, '#bfe0f5'),
    moved(
      `translate(${LIVE_WIDTH / 2} ${LIVE_HEIGHT / 2}) scale(${LIVE_SCALE}) translate(${-x} ${-y})`,
      scene,
    ),
  );

/** `part` runs from 0 to 1 through a loop in which the driver sways a little. Without a pose the seat is empty. */
export const liveCabView = (part: number, pose?: DriverPose) =>
  liveView(SEAT_X, HEIGHT / 2, cab(Math.sin(part * 2 * Math.PI) / 40, 0.3, pose));

/** After this time each tree stands where the one before it stood. */
export const ROAD_LOOP_SECONDS = 1 / 6 / 0.35;

export const liveRoadView = (seconds: number) => liveView(WIDTH / 2, HORIZON, road(seconds));

export const standbyView = () => svg(LIVE_WIDTH, LIVE_HEIGHT, box(0, 0, LIVE_WIDTH, LIVE_HEIGHT, '#808080'));

/** Where the head is in the live picture, in its pixels. */
export function faceBoundsOf({ shift, turn }: DriverPose) {
  const x = (offset: number) => Math.round(LIVE_WIDTH / 2 + (shift + turn * 8 + offset) * LIVE_SCALE);
  const y = (offset: number) => Math.round((FACE_Y + offset) * LIVE_SCALE);
  return { left: x(-46), right: x(46), top: y(-56), bottom: y(54) };
}

export const cameraSigns = {
  // Beside the face, which it must not hide.
  'quelmar/face-orientations/arrow-right.gif': svg(
    250,
    250,
    '<g><animateTransform attributeName="transform" type="translate" values="-12;6;-12" dur="1s" repeatCount="indefinite"/>',
    line('M180 125h50m-22-24 24 24-24 24', '#fff', 16),
    line('M180 125h50m-22-24 24 24-24 24', '#29b765', 9),
    '</g>',
  ),
  'misc/no-videos.svg': svg(
    96,
    96,
    box(10, 27, 54, 42, '#c5ccd3', 8),
    shape('M67 44 86 32v32L67 52Z', '#c5ccd3'),
    line('M14 14 78 82', '#fff', 12),
    line('M14 14 78 82', '#8a949e', 5),
  ),
};
